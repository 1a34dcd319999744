import { controlFlagsResource } from '@/account/state/controlFlags';
import type { AnyAction } from '@/core/types';
import { configureI18n } from '@/intl/model/dictionary';
import { navigationSlice } from '@/navigation/state/navigation';
import { objectsResource } from '@/objects/state/objects';
import { permissionsSaga } from '@/sync/effects/permissions';
import { createFeatureStore } from '@/testing/testFeature';
import { UNASSIGNED_DRIVER_GROUP_ID } from '../model/driverGroups';
import { driverGroupDriversResource } from './driverGroupDrivers';
import { driverGroupsResource } from './driverGroups';
import { driverKpisResource } from './driverKpis';
import { driversResource } from './drivers';
import {
  selectDriversCounter,
  selectDriversListStatus,
  selectDriversModuleListSorted,
} from './driversList';
import {
  changeDriverGroupIds,
  driversSmartFilterSlice,
  changeDriversSmartFilterFilter as filter,
  resetDriversSmartFilter,
  changeDriversSmartFilterSearchTerm as search,
  changeDriversSmartFilterSelectedSorting as sortBy,
} from './driversSmartFilter';
import { createSelectDriverGroupNames, selectDriverGroupsDataList } from './groupedDrivers';
import { rdtResource } from './rdt';
import { selectHighestRdtInfringementLevel } from './rdtInfringements';

const at = (hours: number, minutes = 0) => new Date(2026, 5, 10, hours, minutes).toISOString();
const grant = (...controlFlags: string[]) => controlFlagsResource.receive({ controlFlags });
const loaded = (action: AnyAction) => ({ ...action, requestKey: '' });

const BASIC_PERMISSIONS = ['viewDriver', 'viewDriverGroup', 'viewObject'];
/** Withdraws the scores and the driving times. */
const withdraw = () => grant(...BASIC_PERMISSIONS);

const RESPONSES = [
  grant('drivingTimes', 'driversTrimoScore', ...BASIC_PERMISSIONS),
  objectsResource.receive([{ objectId: 'o', name: 'Truck 77' }]),
  driversResource.receive([
    { driverId: '4', active: true, name: 'Dora' },
    {
      driverId: '1',
      active: true,
      name: 'anna',
      objectAssignment: { driverRole: 'WORKER', objectId: 'o' },
    },
    {
      driverId: '3',
      active: true,
      name: 'Carl',
      workState: { workState: 'DRIVING', workStateEventTime: at(8, 15) },
    },
    { driverId: '2', active: true, name: 'Berg', workState: { workState: 'PAUSE' } },
    { driverId: '5', name: 'Inactive' },
  ]),
  // This resource has numeric ids.
  driverKpisResource.receive([
    { driverId: 1, kpis: { trimoscore_indicator: 0 } },
    { driverId: 2, kpis: { trimoscore_indicator: 0.756 } },
    { driverId: 3, kpis: { trimoscore_indicator: '0.45' } },
  ]),
  rdtResource.receive([
    { driverId: '2', timeToNextBreakPeriod: { duration: 'PT10M', referenceTime: at(9) } },
    {
      driverId: '3',
      timeToNextRestPeriod: { duration: 'PT20M', referenceTime: at(11) },
      currentInfringements: [{ level: { level: 'minor' } }],
    },
    {
      driverId: '4',
      remainingDailyDrivingTime: { duration: '-PT29M1S' },
      currentInfringements: [{ level: { level: 'minor' } }, { level: { level: 'serious' } }],
    },
  ]),
  driverGroupsResource.receive([
    { driverGroupId: 'b', name: 'beta' },
    { driverGroupId: 'a', name: 'Alpha' },
  ]),
  driverGroupDriversResource.receive([
    { driverGroupDriverId: 'm1', driverGroupId: 'b', driverId: '1' },
    { driverGroupDriverId: 'm2', driverGroupId: 'a', driverId: '1' },
    { driverGroupDriverId: 'm3', driverGroupId: 'b', driverId: '2' },
    { driverGroupDriverId: 'm4', driverGroupId: 'deleted', driverId: '3' },
  ]),
].map(loaded);

function createStore(...actions: AnyAction[]) {
  const resources = [
    controlFlagsResource,
    driverGroupDriversResource,
    driverGroupsResource,
    driverKpisResource,
    driversResource,
    objectsResource,
    rdtResource,
  ];
  const store = createFeatureStore([driversSmartFilterSlice, navigationSlice, ...resources], () =>
    permissionsSaga(resources),
  );
  for (const action of [...RESPONSES, ...actions]) store.dispatch(action);
  return store;
}

beforeEach(() => {
  jest.useFakeTimers({ now: new Date(at(9, 20)) });
  configureI18n({
    locale: 'en-GB',
    translations: {
      'en-GB': {
        cvl_driver_rdt_on_break: 'Resting',
        cvl_driver_work_state_driving: 'Driving',
        cvl_since: 'since',
        cvl_unassigned_drivers_group_name: 'No group',
      },
    },
  });
});
afterEach(() => jest.useRealTimers());

test.each<[string, AnyAction[], string]>([
  ['active drivers by name', [], '1234'],
  ['the worst score first, and 0 like none', [sortBy('trimoScore', 0)], '3214'],
  ['the most urgent warning first', [sortBy('rdtViolation', 0)], '4312'],
  ['the worst infringement first', [sortBy('rdtInfringement', 0)], '4321'],
  ['drivers with a vehicle, in any role', [filter('assignedToVehicle')], '1'],
  ['any selected bucket', [filter('happy'), filter('sad')], '12'],
  ['warnings', [filter('rdtViolation')], '34'],
  ['all sections at once', [filter('rdtInfringement'), filter('neutral')], '3'],
  [
    'any selected group',
    [changeDriverGroupIds('a'), changeDriverGroupIds(UNASSIGNED_DRIVER_GROUP_ID)],
    '134',
  ],
  ['everybody if the selected group is gone', [changeDriverGroupIds('deleted')], '1234'],
  ['words in different fields', [search('ANNA  77')], '1'],
  ['the activity', [search('driving 08:15 (1 5 min)')], '3'],
  ['a unit', [search('min')], '34'],
  ['the score and a break', [search('7.56 resting')], '2'],
  ['a due time and its tag', [search('11:20 20')], '3'],
  ['the remaining time as shown', [search('-30')], '4'],
  ['no due time that the row hides', [search('09:10')], ''],
  [
    'the search result after a reset',
    [search('berg'), filter('sad'), resetDriversSmartFilter()],
    '2',
  ],
  [
    'unsorted by withdrawn data',
    [sortBy('trimoScore', 0), sortBy('rdtInfringement', 0), filter('sad'), withdraw()],
    '1234',
  ],
  ['no match on a withdrawn score', [search('7.56'), withdraw()], ''],
  ['no match on withdrawn driving times', [search('-30'), withdraw()], ''],
])('lists %s', (_, actions, ids) => {
  expect(selectDriversModuleListSorted(createStore(...actions).getState()).join('')).toBe(ids);
});

test.each([
  [driverGroupDriversResource, changeDriverGroupIds(UNASSIGNED_DRIVER_GROUP_ID)],
  [driverKpisResource, filter('sad')],
  [rdtResource, filter('rdtInfringement')],
])('a filter on unreadable data does not read as "no drivers": %#', (resource, choose) => {
  const store = createStore(choose, loaded(resource.receive([])), resource.error(''));
  expect(selectDriversModuleListSorted(store.getState())).toEqual([]);
  expect(selectDriversListStatus(store.getState())).toBe('failed');
  store.dispatch(grant('viewDriver'));
  expect(selectDriversListStatus(store.getState())).toBe('loaded');
});

test('follows changes of a vehicle and the clock while searching', () => {
  const store = createStore(search('truck'));
  const before = selectDriversModuleListSorted(store.getState());
  store.dispatch(objectsResource.patch({ o: { speed: 50 } }));
  expect(selectDriversModuleListSorted(store.getState())).toBe(before);
  store.dispatch(objectsResource.patch({ o: { name: 'Van' } }));
  expect(selectDriversCounter(store.getState())).toBe('0/4');

  jest.setSystemTime(new Date(at(9, 59)));
  store.dispatch(search('44'));
  expect(selectDriversModuleListSorted(store.getState())).toEqual(['3']);
});

test('drops the infringement badge when the permission is withdrawn', () => {
  expect(selectHighestRdtInfringementLevel(createStore().getState())).toBe('serious');
  expect(selectHighestRdtInfringementLevel(createStore(withdraw()).getState())).toBeUndefined();
});

test.each<[string, AnyAction[], string[]]>([
  ['with memberships', [], ['Alpha 1', 'beta 2', 'No group 2']],
  [
    'without any membership',
    [driverGroupDriversResource.receive([])],
    ['Alpha 0', 'beta 0', 'No group 4'],
  ],
  ['without groups', [driverGroupsResource.receive([])], []],
])('counts the members of each group %s', (_, actions, rows) => {
  const groups = selectDriverGroupsDataList(createStore(...actions).getState());
  expect(groups.map(({ driverCount, name }) => `${name} ${driverCount}`)).toEqual(rows);
});

test("sorts a driver's group names", () => {
  expect(createSelectDriverGroupNames('1')(createStore().getState())).toEqual(['Alpha', 'beta']);
});
