/*
 * Checks how registered modules, the user's rights, the stored order and the device together
 * decide which modules become tabs and which fall below "more", and what the badges show. The
 * selectors get plain state objects from createState, without a store, and the last test calls the
 * navigation reducer directly. Registration and the device mock live outside that state, so they
 * are reset before each test to a phone with all modules.
 */
import { CONTROL_FLAGS } from '@/account/model/controlFlags';
import { INITIAL_STATE } from '@/core/resource/resourceState';
import { isPad } from '@/platform/device';
import { registerModules } from '../model/modules';
import { selectModuleBadge } from './badges';
import { changeSelectedSorting, navigationSlice } from './navigation';
import { selectNavigationMoreMenuItems, selectNavigationTabBarItems } from './tabs';

jest.mock('@/platform/device', () => ({ isPad: jest.fn() }));
// Fixed counts make the badge totals predictable and spare createState the data of events and
// messages.
jest.mock('@/notifications/state/objectEventsCount', () => ({
  selectObjectEventsCountAmount: () => 3,
}));
jest.mock('@/messages/state/textMessages', () => ({ selectTextMessagesUnreadAmount: () => 2 }));

const ALL = 'map objects messages orders drivers notifications addresses settings'.split(' ');
const ALL_RIGHTS = Object.values(CONTROL_FLAGS);

/**
 * The names are what counts here, so the loaders are bare mocks. A later call replaces the earlier
 * set, which the tablet test relies on.
 */
const register = (names: readonly string[]) =>
  registerModules(Object.fromEntries(names.map((name) => [name, jest.fn()])));

/**
 * By default the user has all rights and the usual order. The rdt entries mix levels with a null
 * level, a null list and a string where a list is expected.
 */
const createState = (selectedSorting = ALL, controlFlags: readonly string[] = ALL_RIGHTS) => ({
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

/** "map objects | drivers": the tabs, and what lies below "more". */
const describeTabs = (state: ReturnType<typeof createState>) =>
  `${selectNavigationTabBarItems(state).join(' ')} | ${selectNavigationMoreMenuItems(state).join(' ')}`;

beforeEach(() => {
  jest.mocked(isPad).mockReturnValue(false);
  register(ALL);
});

// A phone has room for four tabs. In the third case reports and tyres disappear and the repeated
// map counts once, at its first place. Without the right to map, drivers moves up to become the
// fourth tab.
test.each([
  [
    'as many as fit',
    createState(),
    'map objects messages orders | drivers notifications addresses settings',
  ],
  [
    'in the order of the user, with what he has not ordered yet at its usual place',
    createState(['objects', 'map', 'messages', 'orders', 'drivers', 'settings']),
    'objects map messages orders | drivers notifications addresses settings',
  ],
  [
    'what there is now, each once, whatever an earlier build has left',
    createState('objects map reports messages map orders drivers tyres settings'.split(' ')),
    'objects map messages orders | notifications addresses drivers settings',
  ],
  [
    'only what he has a right to',
    createState(
      ALL,
      ALL_RIGHTS.filter((right) => right !== CONTROL_FLAGS.MAP),
    ),
    'objects messages orders drivers | notifications addresses settings',
  ],
  ['the settings without any right', createState(ALL, []), 'settings | '],
])('the tab bar offers %s', (_, state, expected) => {
  expect(describeTabs(state)).toBe(expected);
});

test('a tablet has room for more, and a module without screens is offered nowhere', () => {
  jest.mocked(isPad).mockReturnValue(true);
  expect(describeTabs(createState())).toBe(
    'map objects messages orders drivers notifications | addresses settings',
  );
  // The result follows the stored order, not that of registration, so objects comes first. Though
  // registered, "more" is not offered as a module.
  register(['settings', 'objects', 'more']);
  expect(describeTabs(createState())).toBe('objects settings | ');
});

test('"more" counts what waits in the modules below it, and only there', () => {
  const state = createState();
  expect(selectModuleBadge(state, 'drivers')).toBe('verySerious');
  // Messages is a tab on a phone, so its 2 is not part of the total for "more" below.
  expect(selectModuleBadge(state, 'messages')).toBe(2);
  expect(selectModuleBadge(state, 'more')).toBe(4);
  // With six tabs, only addresses and settings remain below "more", and neither adds to the total.
  jest.mocked(isPad).mockReturnValue(true);
  register(ALL);
  expect(selectModuleBadge(createState(), 'more')).toBe(0);
});

test('a move is made in the complete order, also of modules that the user does not see', () => {
  const { navigation } = createState(['objects', 'map', 'settings']);
  // The stored order lacks drivers, which is inserted at index 1 between objects and map. The four
  // other missing modules follow after settings in their default order.
  const moved = navigationSlice.reducer(navigation, changeSelectedSorting('drivers', 1));
  expect(moved.data.selectedSorting.join(' ')).toBe(
    'objects drivers map settings messages orders notifications addresses',
  );
});
