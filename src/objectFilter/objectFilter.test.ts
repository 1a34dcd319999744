import { controlFlagsResource } from '@/account/state/controlFlags';
import { createActions } from '@/core/resource/actions';
import { selectMapModuleShowFilterActive } from '@/map/state/mapFilter';
import { changeMapModuleSearchTerm, mapModuleSlice } from '@/map/state/mapModule';
import { selectMapModuleObjectsIdsFiltered } from '@/map/state/mapObjects';
import { changeMapViewShowAddresses, mapViewSlice } from '@/map/state/mapView';
import { moduleNameChanged, navigationSlice } from '@/navigation/state/navigation';
import { OBJECT_SMART_FILTER_TYPES as TYPES } from '@/objects/model/filterChoices';
import {
  UNASSIGNED_ASSETS_OBJECT_GROUP_ID,
  UNASSIGNED_VEHICLES_OBJECT_GROUP_ID,
} from '@/objects/model/objectGroups';
import { activeCouplingsResource } from '@/objects/state/activeCouplings';
import { selectObjectsData } from '@/objects/state/enrichedObjects';
import { selectObjectsModuleListSorted } from '@/objects/state/filteredObjects';
import { selectObjectsModuleHeader } from '@/objects/state/filteredObjectsCounts';
import { objectAvailabilitiesResource } from '@/objects/state/objectAvailabilities';
import { objectGroupObjectsResource } from '@/objects/state/objectGroupObjects';
import { objectGroupsResource } from '@/objects/state/objectGroups';
import {
  changeObjectGroupIds,
  changeObjectSmartFilterFilters,
  changeSearchTerm,
  changeSectionAssets,
  changeSelectedSorting,
  objectSmartFilterSlice,
  resetObjectSmartFilter,
  selectIsNoObjectSmartFilterActive,
  selectObjectSmartFilterAssetGroupSearchTerm,
  selectObjectSmartFilterFilters,
  selectObjectSmartFilterSection,
  selectObjectSmartFilterSelectedSorting,
  selectObjectSmartFilterVehicleGroupSearchTerm,
  toggleShowAssets,
  toggleShowVehicles,
} from '@/objects/state/objectSmartFilter';
import { objectsResource } from '@/objects/state/objects';
import { selectFilteredObjectsLoadStatus } from '@/objects/state/objectsLoadStatus';
import { changeObjectsModuleSearchTerm, objectsModuleSlice } from '@/objects/state/objectsModule';
import { createFeatureStore } from '@/testing/testFeature';
import {
  selectObjectSmartFilterApplyButtonCount,
  selectObjectSmartFilterObjectClassCount,
  selectObjectSmartFilterTypeCounts,
} from './state/objectFilterCounts';
import {
  selectObjectSmartFilterHeaderCounter,
  selectObjectSmartFilterObjectGroups,
} from './state/objectSmartFilterGroups';
import { selectObjectSmartFilterIsResetButtonActive } from './state/objectSmartFilterReset';

const NOW = new Date().toISOString();
const DRIVES = { ignitionOn: true, standStill: false, standstillMsgTime: NOW };
const IDLES = { ignitionOn: true, standStill: true, standstillMsgTime: NOW };
const STANDS = { ignitionOn: false, standStill: true, standstillMsgTime: NOW };

const fleet = {
  driving: { objectClass: 'VEHICLE', logbookMode: 'BUSINESS', ...DRIVES },
  idling: { objectClass: 'VEHICLE', logbookMode: 'PRIVATE', ...IDLES },
  parked: { ...STANDS },
  silent: { ...DRIVES, standstillMsgTime: '2020-01-01T00:00:00Z' },
  machine: { objectClass: 'MACHINERY', ...STANDS },
  tool: { objectClass: 'EQUIPMENT', ...DRIVES, standstillMsgTime: undefined },
  trailer: { objectClass: 'TRAILER', ...DRIVES },
  generic: { objectClass: 'GENERIC', ...DRIVES },
  submarine: { objectClass: 'SUBMARINE', ...DRIVES },
};
const ASSETS = ['machine', 'tool', 'trailer'];
const OTHERS = ['generic', 'submarine'];
const VEHICLES = ['driving', 'idling', 'parked', 'silent'];

const RESPONSES = {
  activeCouplings: [{ couplingId: 'c', assetObjectId: 'trailer', vehicleObjectId: 'idling' }],
  controlFlags: {
    controlFlags: [
      'assets',
      'currentPosition',
      'notifications',
      'viewMessage',
      'viewObject',
      'viewObjectGroup',
    ],
  },
  objectAvailabilities: [
    { objectId: 'driving', availabilityStatus: 'BUSY' },
    { objectId: 'idling', availabilityStatus: 'AVAILABLE' },
    { objectId: 'silent', availabilityStatus: 'ON_THE_MOON' },
  ],
  objectGroups: [
    { objectGroupId: 'north', name: 'North' },
    { objectGroupId: 'south', name: 'South', objectGroupType: 'VEHICLE' },
    { objectGroupId: 'hired', name: 'Hired', objectGroupType: 'ASSET' },
  ],
  objectGroupObjects: [
    { objectGroupObjectId: '1', objectGroupId: 'north', objectId: 'driving' },
    { objectGroupObjectId: '2', objectGroupId: 'south', objectId: 'idling' },
    { objectGroupObjectId: '3', objectGroupId: 'hired', objectId: 'trailer' },
  ],
  objects: Object.entries(fleet).map(([id, fields]) => ({ objectId: id, name: id, ...fields })),
};

/** "vehicleStatusDriving" and "vehicleStatusInactive". */
const isSameKind = (a: string, b: string) => getKind(a) === getKind(b);
const getKind = (type: string) => /^[a-z]+[A-Z][a-z]+(?:Mode)?/.exec(type)?.[0];

let store: ReturnType<typeof createFeatureStore>;
const get = <Value>(select: (state: never) => Value): Value => select(store.getState() as never);
const open = (moduleName: string) => store.dispatch(moduleNameChanged(moduleName));
const receive = (responses: object) => {
  for (const [resourceName, body] of Object.entries(responses)) {
    store.dispatch(createActions({ resourceName }).receive(body, null, null, 'all'));
  }
};

function start(responses: object) {
  store = createFeatureStore([
    activeCouplingsResource,
    controlFlagsResource,
    mapModuleSlice,
    mapViewSlice,
    navigationSlice,
    objectAvailabilitiesResource,
    objectGroupObjectsResource,
    objectGroupsResource,
    objectSmartFilterSlice,
    objectsModuleSlice,
    objectsResource,
  ]);
  receive(responses);
  open('objects');
}

beforeEach(() => start(RESPONSES));

const choose = changeObjectSmartFilterFilters;
const inGroup = changeObjectGroupIds;

test.each([
  ['nothing', [], [...VEHICLES, ...ASSETS, ...OTHERS]],
  ['driving', [choose(TYPES.VEHICLE_STATUS_DRIVING)], ['driving', ...ASSETS, ...OTHERS]],
  [
    'ignition on or silent',
    [choose(TYPES.VEHICLE_STATUS_STANDSTILL_IGN_ON), choose(TYPES.VEHICLE_STATUS_INACTIVE)],
    ['idling', 'silent', ...ASSETS, ...OTHERS],
  ],
  [
    'ignition off',
    [choose(TYPES.VEHICLE_STATUS_STANDSTILL_IGN_OFF)],
    ['parked', ...ASSETS, ...OTHERS],
  ],
  [
    'driving, and available',
    [choose(TYPES.VEHICLE_STATUS_DRIVING), choose(TYPES.VEHICLE_AVAILABILITY_AVAILABLE)],
    [...ASSETS, ...OTHERS],
  ],
  ['busy', [choose(TYPES.VEHICLE_AVAILABILITY_BUSY)], ['driving', ...ASSETS, ...OTHERS]],
  ['coupled', [choose(TYPES.VEHICLE_COUPLING_COUPLED)], ['idling', ...ASSETS, ...OTHERS]],
  ['private', [choose(TYPES.VEHICLE_TRIP_MODE_PRIVATE)], ['idling', ...ASSETS, ...OTHERS]],
  ['moving assets', [choose(TYPES.ASSET_STATUS_MOVING)], [...VEHICLES, 'trailer', ...OTHERS]],
  [
    'standing equipment',
    [choose(TYPES.ASSET_STATUS_STANDSTILL), choose(TYPES.ASSET_TYPE_EQUIPMENT)],
    [...VEHICLES, 'tool', ...OTHERS],
  ],
  [
    'decoupled assets',
    [choose(TYPES.ASSET_COUPLING_DECOUPLED)],
    [...VEHICLES, 'machine', 'tool', ...OTHERS],
  ],
  ['no vehicles', [toggleShowVehicles()], [...ASSETS, ...OTHERS]],
  ['no assets', [toggleShowAssets()], [...VEHICLES, ...OTHERS]],
  ['a vehicle group', [inGroup('north')], ['driving', ...ASSETS, ...OTHERS]],
  [
    'groups of both classes',
    [inGroup('north'), inGroup('south'), inGroup('hired')],
    ['driving', 'idling', 'trailer', ...OTHERS],
  ],
  ['a group that is gone', [inGroup('west')], [...VEHICLES, ...ASSETS, ...OTHERS]],
  [
    'vehicles without a group',
    [inGroup(UNASSIGNED_VEHICLES_OBJECT_GROUP_ID)],
    ['parked', 'silent', ...OTHERS],
  ],
  [
    'a vehicle group and assets without one',
    [inGroup('north'), inGroup(UNASSIGNED_ASSETS_OBJECT_GROUP_ID)],
    ['driving', 'machine', 'tool'],
  ],
  [
    'a search',
    [changeObjectsModuleSearchTerm('IN')],
    ['driving', 'idling', 'machine', 'submarine'],
  ],
])('the list after selecting %s', (_, actions, expected) => {
  for (const action of actions) store.dispatch(action);
  const list = get(selectObjectsModuleListSorted);
  expect(list).toEqual([...expected].sort());

  const assets = list.filter((id) => ASSETS.includes(id)).length;
  const counter = (shown: number, all: number) => (shown === all ? `${all}` : `${shown}/${all}`);
  expect(get(selectObjectSmartFilterApplyButtonCount)).toBe(counter(list.length, 9));
  expect(get(selectObjectSmartFilterObjectClassCount)).toEqual({
    assets: counter(assets, 3),
    vehicles: counter(list.length - assets, 6),
  });
  expect(get(selectObjectsModuleHeader)).toMatchObject({
    additionalCounter: counter(assets, 3),
    counter: counter(list.length - assets, 6),
  });
});

test.each([
  ['nothing', []],
  ['one switch', [choose(TYPES.VEHICLE_STATUS_DRIVING), choose(TYPES.ASSET_TYPE_TRAILER)]],
  ['a group and a search', [inGroup('north'), changeObjectsModuleSearchTerm('i')]],
])('with %s selected, the count of each switch predicts its effect', (_, actions) => {
  for (const action of actions) store.dispatch(action);
  const isOn = get(selectObjectSmartFilterFilters);
  for (const type of Object.values(TYPES).filter((name) => !isOn[name])) {
    const ofClass = type.startsWith('vehicle') ? VEHICLES : ASSETS;
    const count = () =>
      get(selectObjectsModuleListSorted).filter((id) => ofClass.includes(id)).length;
    const predicted = get(selectObjectSmartFilterTypeCounts)[type];
    const before = count();
    store.dispatch(choose(type));
    // The first switch of a kind narrows the list to its matches; each further one adds to it.
    const isFirst = !Object.keys(isOn).some((name) => isSameKind(name, type));
    expect([type, count()]).toEqual([type, isFirst ? predicted : before + predicted]);
    store.dispatch(choose(type));
  }
});

test.each([
  [
    objectGroupObjectsResource,
    inGroup(UNASSIGNED_VEHICLES_OBJECT_GROUP_ID),
    [...VEHICLES, ...OTHERS],
  ],
  [
    activeCouplingsResource,
    choose(TYPES.VEHICLE_COUPLING_DECOUPLED),
    [...VEHICLES, ...ASSETS, ...OTHERS],
  ],
  [objectAvailabilitiesResource, choose(TYPES.VEHICLE_AVAILABILITY_BUSY), [...ASSETS, ...OTHERS]],
] as const)(
  'a filter lists nothing until all that it tests has loaded: $name',
  (resource, filter, expected) => {
    const { [resource.name as keyof typeof RESPONSES]: response, ...others } = RESPONSES;
    start(others);
    store.dispatch(filter);
    const getResult = () => [
      get(selectFilteredObjectsLoadStatus),
      ...get(selectObjectsModuleListSorted),
    ];
    store.dispatch(resource.diff((response as object[]).slice(0, 1)));
    expect(getResult()).toEqual(['loading']);
    store.dispatch(resource.error('all'));
    expect(getResult()).toEqual(['failed']);
    receive({ [resource.name]: [] });
    expect(getResult()).toEqual(['loaded', ...[...expected].sort()]);
  },
);

test('the map and the objects tab have separate filters and searches', () => {
  store.dispatch(choose(TYPES.VEHICLE_STATUS_DRIVING));
  store.dispatch(changeObjectsModuleSearchTerm('driv'));
  expect(get(selectObjectsModuleListSorted)).toEqual(['driving']);

  open('map');
  expect(get(selectMapModuleShowFilterActive)).toBe(false);
  expect(get(selectMapModuleObjectsIdsFiltered)).toHaveLength(9);
  store.dispatch(toggleShowVehicles());
  store.dispatch(changeMapModuleSearchTerm('oo'));
  expect(get(selectMapModuleObjectsIdsFiltered)).toEqual(['tool']);
  store.dispatch(resetObjectSmartFilter());
  expect(get(selectObjectSmartFilterIsResetButtonActive)).toBe(false);
  store.dispatch(changeMapViewShowAddresses(false));
  expect(get(selectObjectSmartFilterIsResetButtonActive)).toBe(true);

  open('objects');
  expect(get(selectObjectsModuleListSorted)).toEqual(['driving']);
  // A module without this filter reads the initial choices and cannot change them.
  open('drivers');
  store.dispatch(choose(TYPES.VEHICLE_STATUS_DRIVING));
  expect(get(selectIsNoObjectSmartFilterActive)).toBe(true);
});

test('without the permission for assets, a coupling filter does nothing', () => {
  store.dispatch(choose(TYPES.VEHICLE_COUPLING_COUPLED));
  receive({ controlFlags: { controlFlags: ['viewObject'] } });
  expect(get(selectObjectsModuleListSorted)).toEqual([...VEHICLES, ...OTHERS].sort());
  expect(get(selectIsNoObjectSmartFilterActive)).toBe(true);
});

test('a moving vehicle preserves the identity of the list and of the other objects', () => {
  const list = get(selectObjectsModuleListSorted);
  const { driving, ...others } = get(selectObjectsData);
  const { patch } = createActions({ resourceName: 'objects' });
  store.dispatch(patch({ driving: { speed: 80 } }));
  expect(get(selectObjectsModuleListSorted)).toBe(list);
  expect(get(selectObjectsData).driving).not.toBe(driving);
  for (const [id, object] of Object.entries(others)) {
    expect(get(selectObjectsData)[id]).toBe(object);
  }
});

test('vehicle groups and asset groups have separate lists and searches', () => {
  store.dispatch(changeSearchTerm('NOR'));
  const getNames = () => get(selectObjectSmartFilterObjectGroups).map(({ name }) => name);
  expect(getNames()).toEqual(['North', expect.any(String)]);
  store.dispatch(changeSectionAssets());
  expect(getNames()).toEqual(['Hired', expect.any(String)]);
  store.dispatch(changeSearchTerm('x'));
  expect(getNames()).toHaveLength(1);
  expect(get(selectObjectSmartFilterVehicleGroupSearchTerm)).toBe('NOR');

  store.dispatch(resetObjectSmartFilter());
  expect(get(selectObjectSmartFilterAssetGroupSearchTerm)).toBe('');
  expect(get(selectObjectSmartFilterSection)).toBe('assetsSection');
  expect(get(selectObjectSmartFilterHeaderCounter)).toBe('');
});

test('a sort criterion moves among the visible ones', () => {
  // The user has no permission for tyres.
  const shown = ['label', 'licensePlate', 'status', 'availability', 'eta', 'events'];
  expect(get(selectObjectSmartFilterSelectedSorting)).toEqual(shown);
  store.dispatch(changeSelectedSorting('events', 0));
  receive({ controlFlags: { controlFlags: [] } });
  store.dispatch(changeSelectedSorting('status', 1, get(selectObjectSmartFilterSelectedSorting)));
  expect(get(selectObjectSmartFilterSelectedSorting).slice(0, 3)).toEqual([
    'label',
    'status',
    'licensePlate',
  ]);
  receive({ controlFlags: RESPONSES.controlFlags });
  expect(get(selectObjectSmartFilterSelectedSorting).slice(0, 3)).toEqual([
    'events',
    'label',
    'status',
  ]);
});
