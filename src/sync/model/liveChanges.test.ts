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

test.each<[string, LiveChange[], LiveChange[]]>([
  [
    'patches of the same and of other records',
    [patch({ a: { x: 1, y: 1 } }), patch({ a: { y: 2 }, b: { x: 3 } })],
    [patch({ a: { x: 1, y: 2 }, b: { x: 3 } })],
  ],
  [
    'parts of a field',
    [patch({ a: { at: { x: 1, y: 1 } } }), patch({ a: { at: { y: 2 } } })],
    [patch({ a: { at: { x: 1, y: 2 } } })],
  ],
  [
    'removals, of which a later patch brings one back',
    [patch({ a: { x: 1 }, b: null }), patch({ a: null, b: { x: 2 } })],
    [patch({ a: null, b: { x: 2 } })],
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
])('queued live changes are merged: %s', (_, changes, expected) => {
  const waiting: LiveChange[] = [];
  for (const change of changes) addLiveChange(waiting, change);
  expect(waiting).toEqual(expected);
});
