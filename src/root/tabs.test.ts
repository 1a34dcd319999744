import { CONTROL_FLAGS } from '@/account/model/controlFlags';
import { INITIAL_STATE } from '@/core/resource/resourceState';
import { selectHighestRdtInfringementLevel } from '@/drivers/state/rdtInfringements';
import { selectModuleBadgeCount } from '@/navigation/state/badges';
import {
  changeSelectedSorting,
  NAVIGATION_SORTINGS_DEFAULT_ORDER,
  navigationSlice,
} from '@/navigation/state/navigation';
import {
  selectNavigationMoreMenuItems,
  selectNavigationTabBarItems,
} from '@/navigation/state/tabs';
import { isTablet } from '@/platform/device';
import { registerTestModules } from '@/testing/testModules';
import { TABS } from './tabs';

jest.mock('@/platform/device', () => ({
  ...jest.requireActual('@/platform/device'),
  isTablet: jest.fn(),
}));
jest.mock('@/notifications/state/objectEventsCount', () => ({
  selectObjectEventsCountAmount: () => 3,
}));
jest.mock('@/messages/state/conversations', () => ({ selectTextMessagesUnreadAmount: () => 2 }));

const ALL = 'map objects messages orders drivers notifications addresses settings'.split(' ');
const ALL_FLAGS = Object.values(CONTROL_FLAGS);

const createState = (selectedSorting = [...ALL], controlFlags: readonly string[] = ALL_FLAGS) => ({
  controlFlags: { ...INITIAL_STATE, data: { controlFlags } },
  navigation: {
    ...navigationSlice.initialState,
    data: { ...navigationSlice.initialState.data, selectedSorting },
  },
  rdt: {
    ...INITIAL_STATE,
    data: {
      1: { currentInfringements: [{ level: { level: 'minor' } }] },
      2: { currentInfringements: [{ level: { level: 'verySerious' } }, { level: null }] },
      3: { currentInfringements: null },
      4: { currentInfringements: 'none' },
    },
  },
});

/** "map objects | drivers": the tabs, then the "more" menu. */
const describeTabs = (state: ReturnType<typeof createState>) =>
  `${selectNavigationTabBarItems(state).join(' ')} | ${selectNavigationMoreMenuItems(state).join(' ')}`;

beforeEach(() => {
  jest.mocked(isTablet).mockReturnValue(false);
  registerTestModules([...ALL, 'more']);
});

test.each([
  [
    'as many modules as fit',
    createState(),
    'map objects messages orders | drivers notifications addresses settings',
  ],
  [
    "the user's order, with new modules at their default index",
    createState(['objects', 'map', 'messages', 'orders', 'drivers', 'settings']),
    'objects map messages orders | drivers notifications addresses settings',
  ],
  [
    'each existing module once, whatever an older build saved',
    createState('objects map reports messages map orders drivers tyres settings'.split(' ')),
    'objects map messages orders | notifications addresses drivers settings',
  ],
  [
    'only permitted modules',
    createState(
      ALL,
      ALL_FLAGS.filter((flag) => flag !== CONTROL_FLAGS.MAP),
    ),
    'objects messages orders drivers | notifications addresses settings',
  ],
  ['the settings without any permission', createState(ALL, []), 'settings | '],
])('the tab bar offers %s', (_, state, expected) => {
  expect(describeTabs(state)).toBe(expected);
});

test('a tablet has more tabs, and a module without a main screen is offered nowhere', () => {
  jest.mocked(isTablet).mockReturnValue(true);
  expect(describeTabs(createState())).toBe(
    'map objects messages orders drivers notifications | addresses settings',
  );
  registerTestModules(['settings', 'objects', 'more']);
  expect(describeTabs(createState())).toBe('objects settings | ');
});

test('every tab has a place in the default order', () => {
  expect(Object.keys(TABS).sort()).toEqual([...NAVIGATION_SORTINGS_DEFAULT_ORDER, 'more'].sort());
});

test('the badge of "more" adds up only the modules in its menu', () => {
  const state = createState();
  expect(selectHighestRdtInfringementLevel(state)).toBe('verySerious');
  expect(selectModuleBadgeCount(state, 'messages')).toBe(2);
  expect(selectModuleBadgeCount(state, 'more')).toBe(4);
  jest.mocked(isTablet).mockReturnValue(true);
  expect(selectModuleBadgeCount(createState(), 'more')).toBe(0);
});

test('reordering applies to the complete order, including hidden modules', () => {
  const { navigation } = createState(['objects', 'map', 'settings']);
  const moved = navigationSlice.reducer(navigation, changeSelectedSorting('drivers', 1));
  const shown = ['objects', 'drivers', 'map', 'settings'];
  const hidden = NAVIGATION_SORTINGS_DEFAULT_ORDER.filter((name) => !shown.includes(name));
  expect(moved.data.selectedSorting).toEqual([...shown, ...hidden]);
});
