import type { AnyAction } from '../types';
import { createActions } from './actions';
import { createReducer } from './createReducer';
import { INITIAL_STATE } from './resourceState';

const resource = { resourceName: 'things' };
const actions = createActions(resource);
const options = { ...resource, resourceKey: 'id' };
const reduce = createReducer(options);
const loaded = reduce(INITIAL_STATE, actions.receive([{ id: '1', a: 1, b: 1 }, { a: 2 }], 'tag'));

test('a response replaces the records and keys them by id', () => {
  expect(loaded).toMatchObject({
    data: { '1': { a: 1 } },
    etag: 'tag',
    fetchState: 'resolved',
    isInitialState: false,
  });
  expect(Object.keys(loaded.data)).toEqual(['1']);
  expect(reduce(loaded, actions.receive(null)).data).toEqual({});
  expect(reduce(loaded, actions.receive({ error: null })).data).toEqual({});
});

test('a refusal deletes the records, except those read by their ids after an earlier one', () => {
  const refused = reduce(loaded, actions.error('key', true));
  expect(refused.data).toEqual({});
  const read = reduce(refused, actions.diff([{ id: '1' }]));
  expect(reduce(read, actions.error('key', true)).data).toEqual({ '1': { id: '1' } });
});

test('a diff replaces whole records, a patch single fields, and other records keep their identity', () => {
  const diffed = reduce(loaded, actions.diff([{ id: '2', a: 2 }], '2026-01-01'));
  expect(diffed.data).toEqual({ '1': loaded.data['1'], '2': { id: '2', a: 2 } });
  expect(diffed.data['1']).toBe(loaded.data['1']);
  const patched = reduce(diffed, actions.patch({ '1': { a: 5 }, '2': null, '3': { a: 3 } }));
  expect(patched.data).toEqual({ '1': { id: '1', a: 5, b: 1 }, '3': { a: 3 } });
  const strict = createReducer({ ...options, preventPatchAdd: true });
  expect(strict(loaded, actions.patch({ '3': { a: 3 } })).data).toEqual(loaded.data);
});

test('neither a live change nor a failed write ends a running read', () => {
  const reading = reduce(loaded, actions.refresh());
  expect(reduce(reading, actions.diff([{ id: '2' }])).fetchState).toBe('refreshing');
  expect(reduce(reading, actions.error()).fetchState).toBe('refreshing');
});

test('the ETag is dropped once the data differs from its response', () => {
  const getEtag = (...changes: AnyAction[]) => changes.reduce(reduce, loaded).etag;
  expect(getEtag(actions.diff([loaded.data['1']]))).toBe('tag');
  expect(getEtag(actions.diff([{ id: '1', a: 2 }]))).toBeNull();
  expect(getEtag(actions.patch({ '1': null }))).toBeNull();
});

test('an unrelated action returns the same slice', () => {
  for (const action of [actions.schedule(), { type: 'others/FETCH_RECEIVE', body: [] }]) {
    expect(reduce(loaded, action)).toBe(loaded);
  }
});

test('ids that name a member of every object are dropped', () => {
  const diffed = reduce(loaded, actions.diff([{ id: 'constructor' }, { id: '__proto__' }]));
  const patched = reduce(diffed, actions.patch({ constructor: { a: 1 } }));
  expect(Object.keys(patched.data)).toEqual(['1']);
});
