import type { AnyAction } from '../types';
import { createActions } from './actions';
import { createReducer } from './createReducer';
import { INITIAL_STATE, type ResourceState } from './resourceState';
import { createSelectors } from './selectors';

const resource = { resourceName: 'things' };
const actions = createActions(resource);
const options = { ...resource, resourceKey: 'id' };
const reduce = createReducer(options);
const loaded = reduce(
  INITIAL_STATE,
  actions.receiveAction([{ id: '1', a: 1, b: 1 }, { a: 2 }], 'tag'),
);

test('an answer replaces the records and keys them by their id', () => {
  expect(loaded).toMatchObject({
    data: { '1': { a: 1 } },
    etag: 'tag',
    fetchState: 'resolved',
    isInitialState: false,
  });
  expect(Object.keys(loaded.data)).toEqual(['1']);
  expect(reduce(loaded, actions.receiveAction(null)).data).toEqual({});
  expect(reduce(loaded, actions.receiveAction({ error: null })).data).toEqual({});
});

test('a diff replaces whole records, a patch single fields, and the others stay the same', () => {
  const diffed = reduce(loaded, actions.diffAction({ things: [{ id: '2', a: 2 }] }, '2026-01-01'));
  expect(diffed.data).toEqual({ '1': loaded.data['1'], '2': { id: '2', a: 2 } });
  expect(diffed.data['1']).toBe(loaded.data['1']);
  const patched = reduce(
    diffed,
    actions.patchAction({ things: { '1': { a: 5 }, '2': null, '3': { a: 3 } } }),
  );
  expect(patched.data).toEqual({ '1': { id: '1', a: 5, b: 1 }, '3': { a: 3 } });
  const strict = createReducer({ ...options, preventPatchAdd: true });
  expect(strict(loaded, actions.patchAction({ things: { '3': { a: 3 } } })).data).toEqual(
    loaded.data,
  );
});

test('only the data that a tag came with is compared by it', () => {
  const getTag = (...changes: AnyAction[]) => changes.reduce(reduce, loaded).etag;
  expect(getTag(actions.diffAction([loaded.data['1']]))).toBe('tag');
  expect(getTag(actions.diffAction([{ id: '1', a: 2 }]))).toBeNull();
  expect(getTag(actions.patchAction({ things: { '1': null } }))).toBeNull();
});

test('an action that is none of its business leaves the very same slice', () => {
  for (const action of [actions.scheduleAction(), { type: 'others/FETCH_RECEIVE', body: [] }]) {
    expect(reduce(loaded, action)).toBe(loaded);
  }
});

test('the form for the device never shows a fetch under way', () => {
  const { selectorForCache, selectorForResourceData } = createSelectors(resource);
  const state = { things: reduce(loaded, actions.requestAction()) };
  expect(selectorForCache(state)).toEqual({ ...(loaded as ResourceState), fetchState: 'idle' });
  expect(selectorForResourceData({})).toBe(INITIAL_STATE.data);
});
