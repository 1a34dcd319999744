import { locks } from 'node:worker_threads';

const mockSecrets = new Map<string, string>();

jest.mock('./secureStore', () => ({
  getSecret: async (key: string) => mockSecrets.get(key),
  removeSecret: async (key: string) => void mockSecrets.delete(key),
  setSecret: async (key: string, secret: string) => void mockSecrets.set(key, secret),
}));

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

function openTab(): typeof import('./sharedSession.web') & typeof import('./tokenRenewal.web') {
  jest.resetModules();
  return { ...require('./sharedSession.web'), ...require('./tokenRenewal.web') };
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

test('a tab that has missed any number of renewals continues with the latest token', async () => {
  const [tab, sleepingTab] = [openTab(), openTab()];
  let latest = 'first';
  for (let count = 1; count <= 400; count += 1) {
    const renewal = await tab.beginTokenRenewal(latest);
    latest = `renewed ${count}`;
    await renewal.end(latest);
  }
  const renewal = await sleepingTab.beginTokenRenewal('first');
  await renewal.end();
  expect(renewal.token).toBe(latest);
});

test('a sign-out revokes the latest token, which the next session never gets', async () => {
  const tab = openTab();
  await tab.changeSession(async () => undefined);
  const busyTab = openTab();
  const renewal = await busyTab.beginTokenRenewal('first');
  const latest = tab.endTokenRenewals('first');
  await tab.changeSession(async () => undefined);
  await renewal.end('second');
  expect(await latest).toBe('second');

  // The other tab has not reloaded yet.
  await (await busyTab.beginTokenRenewal('second')).end('third');
  expect((await tab.beginTokenRenewal('next session')).token).toBe('next session');
});
