/*
 * Benchmarks the path from a server response to the sorted list of object ids, under an active
 * filter, live changes and search keystrokes. The tasks share one module-level state:
 * `prepareResponse` replaces it, and `dispatch` advances it through two reducers and reads the
 * sorted list from the result. Each `prepare` does the setup and returns the task to run. Because
 * the live benchmark builds on the state left behind, its round 0 has to come first.
 */
import { controlFlagsResource } from '@/account/state/controlFlags';
import { settingsResource } from '@/account/state/settings';
import { addressesResource } from '@/addresses/state/addresses';
import type { Benchmark } from '@/core/benchmark';
import type { AnyAction, State } from '@/core/types';
import { driversResource } from '@/drivers/state/drivers';
import { selectMapModuleObjectsMarkers } from '@/map/state/mapObjects';
import { createSearchBenchmarks } from '@/testing/searchBenchmarks';
import type { VehicleObject } from '@/vocabulary/vehicleObject';
import {
  OBJECT_SMART_FILTER_SORTINGS_DEFAULT_ORDER,
  OBJECT_SMART_FILTER_TYPES,
} from '../model/filterChoices';
import { prepareObjectsSearch, selectObjectsModuleListSorted } from './filteredObjects';
import { objectAvailabilitiesResource } from './objectAvailabilities';
import { objectSmartFilterSlice } from './objectSmartFilter';
import { objectsResource } from './objects';
import { changeObjectsModuleSearchTerm, objectsModuleSlice } from './objectsModule';

/**
 * The fleet size should be a multiple of this number, because their quotient is the stride that
 * picks the vehicles. With 1,050 vehicles the stride would be 10.5, and round 0 would match only
 * every 21st index, which is 50 vehicles instead of 100.
 */
const CHANGED_VEHICLES = 100;

/**
 * Splits the initial data so that `createState` can replace the choices for objects and leave
 * everything else at its defaults.
 */
const { objects: choices, ...others } = objectSmartFilterSlice.initialState.data;
/**
 * Some filter has to be on: with none active, the list selector gets no criterion, and the test of
 * each object would drop out of the measurement.
 */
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
  [controlFlagsResource.name]: controlFlagsResource.reducer(
    undefined,
    controlFlagsResource.receive({ controlFlags: ['assets', 'currentPosition'] }),
  ),
  [settingsResource.name]: settingsResource.reducer(
    undefined,
    settingsResource.receive([{ name: 'Hide.Speed', values: ['0'] }]),
  ),
  [addressesResource.name]: addressesResource.reducer(
    undefined,
    addressesResource.receive(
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
  [driversResource.name]: driversResource.reducer(
    undefined,
    driversResource.receive(
      objects.map(({ objectId }) => ({
        active: true,
        driverId: `d${objectId}`,
        name: `Driver ${objectId}`,
        objectAssignment: { driverRole: 'DRIVER', objectId },
      })),
    ),
  ),
  [objectAvailabilitiesResource.name]: objectAvailabilitiesResource.reducer(
    undefined,
    objectAvailabilitiesResource.receive(
      objects.map(({ objectId }) => ({ availabilityStatus: 'BUSY', objectId })),
    ),
  ),
});

/**
 * Replaced on each change and never mutated, because the selectors detect changes by comparing
 * references.
 */
let state: State = {};

/**
 * Runs only the two slices that the tasks change. The others keep their identity, so selectors
 * that depend on them stay cached. Reading the list here makes the recomputation part of the task,
 * not just the reducers.
 */
function dispatch(action: AnyAction) {
  state = {
    ...state,
    [objectsResource.name]: objectsResource.reducer(state[objectsResource.name] as never, action),
    [objectsModuleSlice.name]: objectsModuleSlice.reducer(objectsModuleSlice.select(state), action),
  };
  return selectObjectsModuleListSorted(state);
}

/** Starts from an empty list, which clears the selectors' caches. Returns the task that fills it. */
function prepareResponse(response: string, sorting = OBJECT_SMART_FILTER_SORTINGS_DEFAULT_ORDER) {
  // Parsed before the task is returned, so the task itself covers no JSON parsing.
  const objects: VehicleObject[] = JSON.parse(response);
  state = createState(objects, sorting);
  dispatch(objectsResource.receive([]));
  return () => dispatch(objectsResource.receive(objects));
}

export default [
  {
    name: 'Vehicles: parsed response to filtered, sorted list',
    goals: { warm: 0.8, first: 2, jitless: 1.5 },
    // Passes on the response alone, so that the default sort order applies. Handing over
    // `prepareResponse` directly would pass the round as its sorting.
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
      // Only round 0 loads the fleet. Later rounds patch the state that the round before them
      // left.
      if (round === 0) prepareResponse(response)();
      // Fills the marker selectors' caches up front, so that the task measures an update and not
      // the first build.
      selectMapModuleObjectsMarkers(state);
      const objects: VehicleObject[] = JSON.parse(response);
      // Picks evenly spread vehicles, different ones in each round. With 2,000 vehicles the stride
      // is 20, so round 3 takes the indexes 3, 23, 43 and so on up to 1983, 100 in all. As no
      // index comes up twice, flipping the ignition value from the response is a real change each
      // time. A round equal to or above the stride would match nothing.
      const changes = objects
        .filter((_, index) => index % (objects.length / CHANGED_VEHICLES) === round)
        .map(({ ignitionOn, objectId }) => [objectId, { ignitionOn: !ignitionOn, speed: 20 }]);
      const action = objectsResource.patch(Object.fromEntries(changes));
      // The order matters: `dispatch` replaces the state, and the markers are then read from the
      // new one.
      return () => [dispatch(action), selectMapModuleObjectsMarkers(state)];
    },
  },
  ...createSearchBenchmarks({
    name: 'Vehicles',
    // Every vehicle has a "k", and most have a "1". A time needs texts that are not prepared.
    keystrokes: ['k', '1', 'ki', 'kiel 1', '14:', '14:3'],
    openList(response) {
      prepareResponse(response)();
      return state;
    },
    prepareSearch: prepareObjectsSearch,
    // Ignores its first argument and works on the shared state, which `openList` has filled.
    search: (_, term) => dispatch(changeObjectsModuleSearchTerm(term)),
  }),
] satisfies Benchmark[];
