import { CONTROL_FLAGS_RESOURCE_NAME, handleControlFlags } from '@/account/state/controlFlags';
import { handleSettings, SETTINGS_RESOURCE_NAME } from '@/account/state/settings';
import { ADDRESSES_RESOURCE_NAME, handleAddresses } from '@/addresses/state/addresses';
import type { Benchmark } from '@/core/benchmark';
import { createActions } from '@/core/resource/actions';
import type { AnyAction, State } from '@/core/types';
import { DRIVERS_RESOURCE_NAME, handleDrivers } from '@/drivers/state/drivers';
import { selectMapModuleObjectsMarkers } from '@/map/state/mapObjects';
import type { VehicleObject } from '@/vocabulary/vehicleObject';
import {
  OBJECT_SMART_FILTER_SORTINGS_DEFAULT_ORDER,
  OBJECT_SMART_FILTER_TYPES,
} from '../model/filterChoices';
import { selectObjectsModuleListSorted } from './filteredObjects';
import {
  handleObjectAvailabilities,
  OBJECT_AVAILABILITIES_RESOURCE_NAME,
} from './objectAvailabilities';
import { objectSmartFilterSlice } from './objectSmartFilter';
import { handleObjects, OBJECTS_RESOURCE_NAME } from './objects';
import { changeObjectsModuleSearchTerm, objectsModuleSlice } from './objectsModule';

const CHANGED_VEHICLES = 100;

const receive = (resourceName: string, body: unknown): AnyAction =>
  createActions({ resourceName }).receiveAction(body);
const { patchAction } = createActions({ resourceName: OBJECTS_RESOURCE_NAME });

const { objects: choices, ...others } = objectSmartFilterSlice.initialState.data;
const filters = {
  [OBJECT_SMART_FILTER_TYPES.VEHICLE_STATUS_DRIVING]: true,
  [OBJECT_SMART_FILTER_TYPES.VEHICLE_STATUS_STANDSTILL_IGN_OFF]: true,
};

/** An active filter, and the related records typical of a fleet of this size. */
const createState = (
  objects: readonly VehicleObject[],
  selectedSorting: readonly string[],
): State => ({
  navigation: { data: { moduleName: 'objects' } },
  [objectSmartFilterSlice.name]: {
    ...objectSmartFilterSlice.initialState,
    data: { ...others, objects: { ...choices, filters, selectedSorting } },
  },
  [CONTROL_FLAGS_RESOURCE_NAME]: handleControlFlags(
    undefined,
    receive(CONTROL_FLAGS_RESOURCE_NAME, { controlFlags: ['assets', 'currentPosition'] }),
  ),
  [SETTINGS_RESOURCE_NAME]: handleSettings(
    undefined,
    receive(SETTINGS_RESOURCE_NAME, [{ name: 'Hide.Speed', values: ['0'] }]),
  ),
  [ADDRESSES_RESOURCE_NAME]: handleAddresses(
    undefined,
    receive(
      ADDRESSES_RESOURCE_NAME,
      Array.from({ length: 1000 }, (_, index) => ({
        addressId: `a${index}`,
        name1: `Depot ${index}`,
        street: 'Hafenstraße 1',
        zip: '24103',
        city: 'Kiel',
        countryCode: 'DE',
      })),
    ),
  ),
  [DRIVERS_RESOURCE_NAME]: handleDrivers(
    undefined,
    receive(
      DRIVERS_RESOURCE_NAME,
      objects.map(({ objectId }) => ({
        active: true,
        driverId: `d${objectId}`,
        name: `Driver ${objectId}`,
        objectAssignment: { driverRole: 'DRIVER', objectId },
      })),
    ),
  ),
  [OBJECT_AVAILABILITIES_RESOURCE_NAME]: handleObjectAvailabilities(
    undefined,
    receive(
      OBJECT_AVAILABILITIES_RESOURCE_NAME,
      objects.map(({ objectId }) => ({ availabilityStatus: 'BUSY', objectId })),
    ),
  ),
});

let state: State = {};

function dispatch(action: AnyAction) {
  state = {
    ...state,
    [OBJECTS_RESOURCE_NAME]: handleObjects(state[OBJECTS_RESOURCE_NAME] as never, action),
    [objectsModuleSlice.name]: objectsModuleSlice.reducer(objectsModuleSlice.select(state), action),
  };
  return selectObjectsModuleListSorted(state);
}

/** Starts from an empty list, which clears the selectors' caches. Returns the task that fills it. */
function prepareResponse(response: string, sorting = OBJECT_SMART_FILTER_SORTINGS_DEFAULT_ORDER) {
  const objects: VehicleObject[] = JSON.parse(response);
  state = createState(objects, sorting);
  dispatch(receive(OBJECTS_RESOURCE_NAME, []));
  return () => dispatch(receive(OBJECTS_RESOURCE_NAME, objects));
}

const search = (term: string) => dispatch(changeObjectsModuleSearchTerm(term));

export default [
  {
    name: 'Vehicles: parsed response to filtered, sorted list',
    goals: { warm: 0.8, first: 2, jitless: 1.5 },
    prepare: (response) => prepareResponse(response),
  },
  {
    // The fleet arrives sorted by name, so this is the harder case.
    name: 'Vehicles: the same, sorted by licence plate',
    goals: { warm: 0.8, first: 2, jitless: 1.5 },
    prepare: (response) => prepareResponse(response, ['licensePlate']),
  },
  {
    name: `Vehicles: live change of ${CHANGED_VEHICLES}, to list and markers`,
    goals: { warm: 0.1, jitless: 0.15 },
    prepare(response, round) {
      if (round === 0) prepareResponse(response)();
      selectMapModuleObjectsMarkers(state);
      const objects: VehicleObject[] = JSON.parse(response);
      const changes = objects
        .filter((_, index) => index % (objects.length / CHANGED_VEHICLES) === round)
        .map(({ ignitionOn, objectId }) => [objectId, { ignitionOn: !ignitionOn, speed: 20 }]);
      const action = patchAction({ [OBJECTS_RESOURCE_NAME]: Object.fromEntries(changes) });
      return () => [dispatch(action), selectMapModuleObjectsMarkers(state)];
    },
  },
  {
    name: 'Vehicles: first keystroke of a search',
    goals: { warm: 0.1, jitless: 0.1 },
    prepare(response) {
      prepareResponse(response)();
      return () => search('k');
    },
  },
  {
    name: 'Vehicles: second keystroke',
    goals: { warm: 0.1, jitless: 0.1 },
    prepare(response) {
      prepareResponse(response)();
      search('k');
      return () => search('ki');
    },
  },
] satisfies Benchmark[];
