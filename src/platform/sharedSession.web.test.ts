import { locks } from 'node:worker_threads';

const items = new Map<string, string>();
Object.assign(globalThis, {
  BroadcastChannel: class {
    postMessage() {}
  },
  localStorage: {
    getItem: (key: string) => items.get(key) ?? null,
    setItem: items.set.bind(items),
  },
});
Object.defineProperty(globalThis, 'navigator', { value: { locks } });

function openTab(): typeof import('./sharedSession.web') {
  jest.resetModules();
  return require('./sharedSession.web');
}

test('no other tab can write its session back after a sign-out', async () => {
  const [tab, busyTab] = [openTab(), openTab()];
  let lateTab = busyTab;
  const writes: string[] = [];
  const write = (name: string, delay: number) => async () => {
    await new Promise((resolve) => setTimeout(resolve, delay));
    writes.push(name);
  };

  await Promise.all([
    busyTab.saveInSession(write('in progress', 20)),
    tab.changeSession(() => {
      lateTab = openTab();
      return write('sign-out', 0)();
    }),
    busyTab.saveInSession(write('queued', 0)),
  ]);
  await lateTab.saveInSession(write('opened during the sign-out', 0));
  await tab.saveInSession(write('own', 0));

  expect(writes).toEqual(['in progress', 'sign-out', 'own']);
});
