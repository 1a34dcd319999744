import { controlFlagsResource } from '@/account/state/controlFlags';
import type { Benchmark } from '@/core/benchmark';
import type { State } from '@/core/types';
import { objectsResource } from '@/objects/state/objects';
import type { VehicleObject } from '@/vocabulary/vehicleObject';
import { driverKpisResource } from './driverKpis';
import { driversResource } from './drivers';
import { selectDriversModuleListSorted } from './driversList';
import { driversSmartFilterSlice } from './driversSmartFilter';
import { rdtResource } from './rdt';

let state: State = {};

/** One driver for each vehicle, all with an activity, a score and driving times. */
function prepareList(response: string): void {
  const objects: VehicleObject[] = JSON.parse(response);
  const ago = (index: number) => new Date(Date.now() - index * 3001).toISOString();
  const left = (index: number) => ({ duration: `PT${index % 600}M`, referenceTime: ago(0) });
  const receive = (
    resource: typeof driverKpisResource | typeof driversResource | typeof rdtResource,
    getFields: (index: number) => object,
  ) =>
    resource.reducer(
      undefined,
      resource.receive(objects.map((_, index) => ({ driverId: `d${index}`, ...getFields(index) }))),
    );
  state = {
    controlFlags: controlFlagsResource.reducer(
      undefined,
      controlFlagsResource.receive({ controlFlags: ['drivingTimes', 'driversTrimoScore'] }),
    ),
    driverKpis: receive(driverKpisResource, (index) => ({
      kpis: { trimoscore_indicator: (index % 1000) / 1000 },
    })),
    drivers: receive(driversResource, (index) => ({
      active: true,
      name: `Driver ${index}`,
      objectAssignment: { driverRole: 'DRIVER', objectId: objects[index]?.objectId },
      workState: { workState: 'DRIVING', workStateEventTime: ago(index) },
    })),
    objects: objectsResource.reducer(undefined, objectsResource.receive(objects)),
    rdt: receive(rdtResource, (index) => ({
      remainingDailyDrivingTime: left(index),
      timeToNextBreakPeriod: left(index * 3),
      timeToNextRestPeriod: left(index * 7),
    })),
  };
  selectDriversModuleListSorted(state);
}

function search(searchTerm: string) {
  state = { ...state, [driversSmartFilterSlice.name]: { data: { shared: { searchTerm } } } };
  return selectDriversModuleListSorted(state);
}

export default [
  {
    name: 'Drivers: first keystroke of a search',
    goals: { warm: 0.1, jitless: 0.1 },
    prepare(response) {
      prepareList(response);
      return () => search('k');
    },
  },
  {
    name: 'Drivers: first digit, which searches the driving times too',
    goals: { warm: 0.1, jitless: 0.1 },
    prepare(response) {
      prepareList(response);
      return () => search('7');
    },
  },
  {
    name: 'Drivers: second keystroke',
    goals: { warm: 0.1, jitless: 0.1 },
    prepare(response) {
      prepareList(response);
      search('k');
      return () => search('ki');
    },
  },
] satisfies Benchmark[];
