import { defineSlice as mockDefineSlice } from '@/core/defineSlice';
import { defineResource as mockDefineResource } from '@/server/state/defineResource';
import { thingPropType as mockSchema } from '@/testing/testService';
import { getPreloadedState, rehydrate, selectUserRestDataToBeCached } from './cachedSlices';

jest.mock('./slices', () => {
  const common = { schema: mockSchema, route: 'objects', cache: true } as const;
  return {
    slices: [
      mockDefineResource({ ...common, name: 'things', key: 'thingId' }),
      mockDefineResource({ ...common, name: 'trace', shape: 'list' }),
      mockDefineSlice({
        name: 'filter',
        initialState: { data: { ids: [], term: '' } },
        cache: { scope: 'user' },
      }),
    ],
  };
});

const dropped = { data: {}, etag: null };

test.each([
  [
    'things',
    { data: { a: { thingId: 'a' } }, etag: 'a' },
    { data: { a: { thingId: 'a' } }, etag: 'a', fetchState: 'idle' },
  ],
  ['things', { data: null, etag: 'a' }, dropped],
  ['things', { data: { a: null }, etag: 'a' }, dropped],
  ['things', { data: { a: {} }, etag: 'a', isInitialState: 'no' }, dropped],
  ['things', 7, dropped],
  ['trace', { data: [{ speed: 1 }] }, { data: [{ speed: 1 }] }],
  ['trace', { data: { 0: { speed: 1 } } }, { data: [] }],
  ['filter', { data: { ids: 7, term: 'van' } }, { data: { ids: [], term: 'van' } }],
  ['filter', { data: { ids: ['a'] } }, { data: { ids: ['a'], term: '' } }],
  ['filter', { data: null }, { data: { ids: [], term: '' } }],
])('restores only what fits the shape of %s: %j', (name, stored, expected) => {
  expect(getPreloadedState({ [name]: stored })[name]).toEqual(expect.objectContaining(expected));
});

test('a request that changes no data causes no save, and is not restored', () => {
  const state = getPreloadedState({ things: { data: { a: {} } } });
  const cached = selectUserRestDataToBeCached(state);
  const things = { ...(state.things as object), fetchState: 'fetching', lastRequest: {} };
  expect(selectUserRestDataToBeCached({ things })).toBe(cached);
  expect(rehydrate({}, cached)).toHaveProperty('things.fetchState', 'idle');
});
