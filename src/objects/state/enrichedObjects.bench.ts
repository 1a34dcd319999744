import { CONTROL_FLAGS_RESOURCE_NAME, handleControlFlags } from '@/account/state/controlFlags';
import { ADDRESSES_RESOURCE_NAME, handleAddresses } from '@/addresses/state/addresses';
import type { BenchmarkFile } from '@/core/benchmark';
import { createSorter } from '@/core/ranking';
import { createActions } from '@/core/resource/actions';
import type { AnyAction, State } from '@/core/types';
import { DRIVERS_RESOURCE_NAME, handleDrivers } from '@/drivers/state/drivers';
import type { VehicleObject } from '@/vocabulary/vehicleObject';
import type { EnrichedObject } from '../model/enrichedObject';
import { createObjectSortKeys } from '../model/objectSorting';
import { selectObjectsDataValues } from './enrichedObjects';
import {
  handleObjectAvailabilities,
  OBJECT_AVAILABILITIES_RESOURCE_NAME,
} from './objectAvailabilities';
import { handleObjects, OBJECTS_RESOURCE_NAME } from './objects';

const CHANGED_VEHICLES = 100;

const receive = (resourceName: string, body: unknown): AnyAction =>
  createActions({ resourceName }).receiveAction(body);

/** Builds the related records typical of a fleet of this size. */
const createState = (objects: readonly VehicleObject[]): State => ({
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
  [CONTROL_FLAGS_RESOURCE_NAME]: handleControlFlags(
    undefined,
    receive(CONTROL_FLAGS_RESOURCE_NAME, { controlFlags: ['assets'] }),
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

const measureObjects: BenchmarkFile = async ({ response, compare }) => {
  const objects: VehicleObject[] = JSON.parse(response);
  const sort = createSorter<EnrichedObject>();
  // The fleet arrives sorted by name, so sort by licence plate to measure real work.
  const sortKeys = createObjectSortKeys(['licensePlate', 'label', 'status'], {});
  let state = createState(objects);

  const getListAfter = (action: AnyAction): readonly string[] => {
    const slice = handleObjects(state[OBJECTS_RESOURCE_NAME] as never, action);
    state = { ...state, [OBJECTS_RESOURCE_NAME]: slice };
    return sort(selectObjectsDataValues(state), sortKeys).map(({ objectId }) => objectId);
  };

  let speed = 0;
  return [
    await compare('First response received until the sorted list is ready', 1, getListAfter, () => {
      getListAfter(receive(OBJECTS_RESOURCE_NAME, []));
      return receive(OBJECTS_RESOURCE_NAME, JSON.parse(response));
    }),
    await compare(
      `Change of ${CHANGED_VEHICLES} vehicles until the list is ready`,
      0.1,
      getListAfter,
      () => {
        speed += 1;
        const changes = objects
          .filter((_, index) => index % (objects.length / CHANGED_VEHICLES) === 0)
          .map(({ objectId }) => [objectId, { speed, standStill: speed % 2 === 0 }]);
        const { patchAction } = createActions({ resourceName: OBJECTS_RESOURCE_NAME });
        return patchAction({ [OBJECTS_RESOURCE_NAME]: Object.fromEntries(changes) });
      },
    ),
  ];
};

export default measureObjects;
