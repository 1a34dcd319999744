import { getLast7Days, getToday, type Interval } from '@/intl/model/intervals';
import { createFeatureStore } from '@/testing/testFeature';
import type { ModuleName } from '../model/names';
import { createModuleFilter } from './createModuleFilter';
import { inModule } from './currentModule';
import { moduleNameChanged, navigationSlice } from './navigation';

interface Choices {
  readonly flags: { readonly late?: boolean };
  readonly ids: readonly string[];
  readonly searchTerm: string;
  readonly selectedInterval: Interval | null;
}

function setUp(moduleNames?: readonly ModuleName[]) {
  const filter = createModuleFilter<Choices>({
    name: 'filter',
    moduleNames,
    initialChoices: { flags: {}, ids: [], searchTerm: '', selectedInterval: null },
    cache: { scope: 'user', omit: ['selectedInterval'] },
  });
  const store = createFeatureStore([navigationSlice, filter.slice]);
  store.dispatch(moduleNameChanged('map'));
  return { filter, ...store };
}

test.each([
  ['per module', ['map', 'objects'], ['a', 'b'], ['c']],
  ['shared', undefined, ['a', 'b', 'c'], ['a', 'b', 'c']],
] as const)('choices are %s', (_, moduleNames, inMap, inObjects) => {
  const { dispatch, filter, getState } = setUp(moduleNames);
  const toggleId = filter.createListToggle('ids');
  for (const id of ['b', 'x', 'a', 'x']) dispatch(toggleId(id));
  dispatch(inModule('objects', toggleId('c')));
  expect(filter.selectChoices(getState()).ids).toEqual(inMap);
  dispatch(moduleNameChanged('objects'));
  expect(filter.selectChoices(getState()).ids).toEqual(inObjects);
});

test('a filter is initial again once its changes are undone, whatever the ignored fields hold', () => {
  const { dispatch, filter, getState } = setUp(['map']);
  const selectIsInitial = filter.createSelectIsInitial({ ignore: ['searchTerm'] });
  const toggleFlag = filter.createFlagToggle('flags', 'CHANGE_FILTER');
  const changeInterval = filter.createIntervalChange(getLast7Days);
  for (const [action, isInitial] of [
    [filter.createChange('searchTerm')('van'), true],
    [toggleFlag('late'), false],
    [toggleFlag('late'), true],
    [changeInterval(getToday()), false],
    [changeInterval(getLast7Days()), true],
  ] as const) {
    dispatch(action);
    expect([action, selectIsInitial(getState())]).toEqual([action, isInitial]);
  }
});

test('omitted fields come back from the cache with their initial value', () => {
  const { dispatch, filter, getState } = setUp(['map']);
  dispatch(filter.createChange('searchTerm')('van'));
  dispatch(filter.createIntervalChange(getLast7Days)(getToday()));
  const stored = filter.slice.cache?.toStored?.(filter.slice.select(getState()));
  expect(filter.selectChoices({ ...getState(), filter: stored })).toMatchObject({
    searchTerm: 'van',
    selectedInterval: null,
  });
});
