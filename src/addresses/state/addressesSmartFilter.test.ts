/*
 * Checks which addresses the smart filter lets through, by dispatching filter actions to a store
 * and reading the ids of the list. Each case gets a new store, so no filter reaches the next one.
 * The ids are joined into one string, so the order is checked along with the selection.
 */
import { controlFlagsResource } from '@/account/state/controlFlags';
import { inModule } from '@/navigation/state/currentModule';
import { createFeatureStore } from '@/testing/testFeature';
import { UNASSIGNED_ADDRESS_GROUP_ID } from '../model/addressGroups';
import { addressesResource } from './addresses';
import {
  addressesSmartFilterSlice,
  changeAddressSmartFilterColor as color,
  changeAddressGroupId as group,
  resetAddressesSmartFilter,
  changeAddressSmartFilterSearchTerm as search,
  selectAddressesListIds,
  toggleAddressVisibleOnMap,
} from './addressesSmartFilter';
import { addressGroupAddressesResource } from './addressGroupAddresses';

const ADDRESSES = [
  { addressId: 'none', street: 'Main Street 12' },
  { addressId: 'old', name1: 'Maintenance', zip: '12345', color: 'dark-blue', visible: true },
  { addressId: 'index', name1: 'depot', color: '140', contact: 'Main' },
  { addressId: 'red', name1: 'Bakery', color: 'darkred', visible: true },
];

function getIds(actions: readonly { type: string }[], controlFlags = ['viewAddressGroup']) {
  const store = createFeatureStore([
    addressesResource,
    addressesSmartFilterSlice,
    addressGroupAddressesResource,
    controlFlagsResource,
  ]);
  store.dispatch(controlFlagsResource.receive({ controlFlags }));
  store.dispatch(addressesResource.receive(ADDRESSES));
  // Only "old" and "red" are in a group, which leaves "index" and "none" for the unassigned entry.
  const memberships = [
    { addressGroupAddressId: '1', addressGroupId: 'g', addressId: 'old' },
    { addressGroupAddressId: '2', addressGroupId: 'h', addressId: 'red' },
  ];
  store.dispatch(addressGroupAddressesResource.receive(memberships, null, null, 'all'));
  // Filters are kept by module, so each action is marked with the module that the navigation state
  // below names as current. With different names, the selector would not see these filters.
  for (const action of actions) store.dispatch(inModule('addresses', action));
  const navigation = { data: { moduleName: 'addresses' } };
  return selectAddressesListIds({ ...store.getState(), navigation }).join(' ');
}

// Choices of one kind add up, while different kinds narrow each other: "paleblue" matches "index"
// and "old", and the map switch then leaves "old". "12 MAIN" finds "Main Street 12" and also
// "Maintenance" with 12345, as the beginning of a word is enough.
test.each([
  ['blanks', [search('  ')], 'red index old none'],
  ['words in any order', [search('12 MAIN')], 'old none'],
  ['a pasted address', [search('Maintenance, 12345')], 'old'],
  ['a colour under its older name and number', [color('paleblue')], 'index old'],
  ['the default colour', [color('brightblue'), color('darkred')], 'red none'],
  ['a group or none', [group('g'), group(UNASSIGNED_ADDRESS_GROUP_ID)], 'index old none'],
  ['all criteria at once', [color('paleblue'), toggleAddressVisibleOnMap()], 'old'],
  ['a reset', [search('x'), group('g'), resetAddressesSmartFilter()], 'red index old none'],
])('filtering by %s', (_, actions, expected) => {
  expect(getIds(actions)).toBe(expected);
});

// With the permission, this filter would leave only "old". Without it the whole list must appear,
// since the user could not see why addresses are absent.
test('a stored group filter has no effect without the permission to view groups', () => {
  expect(getIds([group('g')], [])).toBe('red index old none');
});
