import { thingsResource } from '@/testing/testService';
import { liveChannelSlice, subscriptionChanged } from './liveChannel';
import { addChanges, type LiveQueue, takeActions } from './liveQueue';

const STORED = [
  { at: { x: 0, y: 0 }, thingId: 'a' },
  { speed: 0, thingId: 'b' },
];

test.each<[string, object[], object]>([
  [
    'patches of the same and of other records',
    [{ a: { name: 'A', speed: 1 } }, { a: { speed: 2 }, b: { speed: 3 } }],
    { a: { ...STORED[0], name: 'A', speed: 2 }, b: { speed: 3, thingId: 'b' } },
  ],
  [
    'parts of a field',
    [{ a: { at: { x: 1, y: 1 } } }, { a: { at: { y: 2 } } }],
    { a: { at: { x: 1, y: 2 }, thingId: 'a' }, b: STORED[1] },
  ],
  [
    'removals, of which a later patch brings one back',
    [
      { a: { speed: 1 }, b: null },
      { a: null, b: { speed: 2 } },
    ],
    { b: { speed: 2, thingId: 'b' } },
  ],
  [
    'whole records between patches',
    [{ a: { speed: 1 }, b: null }, [{ thingId: 'a' }], [{ thingId: 'b' }], { a: { name: 'A' } }],
    { a: { name: 'A', thingId: 'a' }, b: { thingId: 'b' } },
  ],
])('queued live changes are merged: %s', (_, messages, expected) => {
  const queue: LiveQueue = new Map();
  for (const changes of messages) addChanges(queue, thingsResource, changes);
  const liveChannel = liveChannelSlice.reducer(undefined, subscriptionChanged(['things']));
  const actions = takeActions(queue, { liveChannel });
  const stored = thingsResource.reducer(undefined, thingsResource.receive(STORED));
  expect(actions.reduce(thingsResource.reducer, stored).data).toEqual(expected);
});
