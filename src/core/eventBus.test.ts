import { MAIN_TOPIC, publish, subscribe } from './eventBus';

it('reaches the listeners of a topic and of those above it', () => {
  const heard: unknown[][] = [];
  const listen = (name: string) => (topic: string, data?: unknown) =>
    heard.push([name, topic, data]);
  subscribe(MAIN_TOPIC, () => {
    throw new Error('A listener that fails keeps nobody else from hearing');
  });
  const unsubscribe = subscribe(MAIN_TOPIC, listen('all'));
  subscribe('rovanta.fitMap', listen('fit'));
  subscribe('rovanta.fit', listen('other'));

  publish('rovanta.fitMap', [1, 2]);
  unsubscribe();
  publish('rovanta.fitMap.now');

  expect(heard).toEqual([
    ['fit', 'rovanta.fitMap', [1, 2]],
    ['all', 'rovanta.fitMap', [1, 2]],
    ['fit', 'rovanta.fitMap.now', undefined],
  ]);
});
