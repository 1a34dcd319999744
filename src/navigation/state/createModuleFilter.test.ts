/*
 * Runs createModuleFilter in a store together with the intl and navigation slices, since its
 * selectors depend on the open module and the locale. The cases cover separate and shared choices,
 * the return to the initial state, what survives the cache, and how a period turns into dates when
 * the day changes. Each test gets its own store from setUp.
 */
import { getDatesIntervalObject, getLast7Days, getToday } from '@/intl/model/intervals';
import { PERIODS, type Period } from '@/intl/model/periods';
import { intlSlice, setLocale } from '@/intl/state/intl';
import { createFeatureStore } from '@/testing/testFeature';
import type { ModuleName } from '../model/names';
import { createModuleFilter } from './createModuleFilter';
import { inModule } from './currentModule';
import { moduleNameChanged, navigationSlice } from './navigation';

/**
 * Each field is driven by another kind of action: flags by the flag toggle, ids by the list
 * toggle, searchTerm by a plain change and selectedInterval by the interval change.
 */
interface Choices {
  readonly flags: { readonly late?: boolean };
  readonly ids: readonly string[];
  readonly searchTerm: string;
  readonly selectedInterval: Period | null;
}

function setUp(moduleNames?: readonly ModuleName[]) {
  const filter = createModuleFilter<Choices>({
    name: 'filter',
    moduleNames,
    initialChoices: { flags: {}, ids: [], searchTerm: '', selectedInterval: null },
    cache: { scope: 'user', omit: ['selectedInterval'] },
  });
  const store = createFeatureStore([intlSlice, navigationSlice, filter.slice]);
  // Until a module is open, its stored name is empty, and a filter with moduleNames has no entry
  // under that key to change.
  store.dispatch(moduleNameChanged('map'));
  return { filter, ...store };
}

test.each([
  ['per module', ['map', 'objects'], ['a', 'b'], ['c']],
  ['shared', undefined, ['a', 'b', 'c'], ['a', 'b', 'c']],
] as const)('choices are %s', (_, moduleNames, inMap, inObjects) => {
  const { dispatch, filter, getState } = setUp(moduleNames);
  const toggleId = filter.createListToggle('ids');
  // The second x removes the first, and b and a end up sorted as a, b.
  for (const id of ['b', 'x', 'a', 'x']) dispatch(toggleId(id));
  // Sent while map is open: c lands in the entry of objects, or in the single common entry when
  // moduleNames is undefined.
  dispatch(inModule('objects', toggleId('c')));
  expect(filter.selectChoices(getState()).ids).toEqual(inMap);
  dispatch(moduleNameChanged('objects'));
  expect(filter.selectChoices(getState()).ids).toEqual(inObjects);
});

test('a filter is initial again once its changes are undone, whatever the ignored fields hold', () => {
  const { dispatch, filter, getState } = setUp(['map']);
  const selectIsInitial = filter.createSelectIsInitial({ ignore: ['searchTerm'] });
  const toggleFlag = filter.createFlagToggle('flags', 'CHANGE_FILTER');
  const changeInterval = filter.createIntervalChange();
  // The steps build on each other in one store. Switching late on and off leaves it false instead
  // of missing, which still has to count as initial.
  for (const [action, isInitial] of [
    [filter.createChange('searchTerm')('van'), true],
    [toggleFlag('late'), false],
    [toggleFlag('late'), true],
    [changeInterval(getToday()), false],
    [changeInterval(getLast7Days()), true],
    [changeInterval(PERIODS.PERIOD_TODAY), false],
    [changeInterval(PERIODS.PERIOD_LAST_7_DAYS), true],
  ] as const) {
    dispatch(action);
    expect([action, selectIsInitial(getState())]).toEqual([action, isInitial]);
  }
});

test('omitted fields come back from the cache with their initial value', () => {
  const { dispatch, filter, getState } = setUp(['map']);
  dispatch(filter.createChange('searchTerm')('van'));
  dispatch(filter.createIntervalChange()(PERIODS.PERIOD_TODAY));
  const stored = filter.slice.cache?.toStored?.(filter.slice.select(getState()));
  expect(filter.selectChoices({ ...getState(), filter: stored })).toMatchObject({
    searchTerm: 'van',
    selectedInterval: null,
  });
});

/**
 * Month 11 is December. This is a minute before midnight on the last day of a week that starts on
 * Sunday, so the next day begins a new week too.
 */
const SATURDAY = new Date(2026, 11, 19, 23, 59);

test.each([
  ['the default', [12, 19], [13, 20], PERIODS.PERIOD_LAST_7_DAYS],
  ['today', [19, 19], [20, 20], PERIODS.PERIOD_TODAY],
  ['an American week', [13, 19], [20, 26], PERIODS.PERIOD_THIS_WEEK],
  ['a day from the calendar', [19, 19], [19, 19], getToday(SATURDAY)],
] as const)('%s covers %j December, and %j after midnight', (_, before, after, period) => {
  const { dispatch, filter, getState } = setUp(['map']);
  // The spread makes a new state object. Midnight changes nothing in the store, and for the same
  // reference reselect would return its memoized dates.
  const expectDays = ([first, last]: readonly [number, number]) =>
    expect(filter.selectInterval({ ...getState() })).toEqual(
      getDatesIntervalObject(new Date(2026, 11, first), new Date(2026, 11, last)),
    );
  jest.useFakeTimers({ now: SATURDAY });
  dispatch(setLocale('en-US'));
  dispatch(filter.createIntervalChange()(period));
  expectDays(before);
  jest.setSystemTime(new Date(2026, 11, 20));
  expectDays(after);
  jest.useRealTimers();
});
