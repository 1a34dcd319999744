/*
 * Feeds each case's changes one at a time to `addLiveChange` and compares the list that is left
 * waiting, which shows both what is joined and what must stay a separate step.
 */
import { addLiveChange, type LiveChange } from './liveChanges';

const patch = (things: object): LiveChange => ({
  changes: things,
  kind: 'patch',
  resourceName: 'things',
});
const data = (...things: object[]): LiveChange => ({
  changes: things,
  kind: 'data',
  resourceName: 'things',
});

// In the case of the record that comes back, `a` waits as null, so the whole later patch is kept
// apart, even its part for `b`. With other resources, the last patch skips past `others` and joins
// the first.
test.each<[string, LiveChange[], LiveChange[]]>([
  [
    'patches of the same and of other records',
    [patch({ a: { x: 1, y: 1 } }), patch({ a: { y: 2 }, b: { x: 3 } })],
    [patch({ a: { x: 1, y: 2 }, b: { x: 3 } })],
  ],
  ['a removal', [patch({ a: { x: 1 } }), patch({ a: null })], [patch({ a: null })]],
  [
    'a removed record that comes back',
    [patch({ a: null, b: { x: 1 } }), patch({ b: { x: 2 }, a: { x: 2 } })],
    [patch({ a: null, b: { x: 1 } }), patch({ b: { x: 2 }, a: { x: 2 } })],
  ],
  [
    'whole records between patches',
    [patch({ a: { x: 1 } }), data({ id: 'a' }), data({ id: 'b' }), patch({ a: { x: 2 } })],
    [patch({ a: { x: 1 } }), data({ id: 'a' }, { id: 'b' }), patch({ a: { x: 2 } })],
  ],
  [
    'other resources',
    [patch({ a: { x: 1 } }), { ...data({}), resourceName: 'others' }, patch({ a: { x: 2 } })],
    [patch({ a: { x: 2 } }), { ...data({}), resourceName: 'others' }],
  ],
])('live changes are joined where that says the same: %s', (_, changes, expected) => {
  // Joining changes the waiting objects in place, so a case's input objects cannot be reused after
  // the loop.
  const waiting: LiveChange[] = [];
  for (const change of changes) addLiveChange(waiting, change);
  expect(waiting).toEqual(expected);
});
