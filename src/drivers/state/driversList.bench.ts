import { controlFlagsResource } from '@/account/state/controlFlags';
import type { State } from '@/core/types';
import { objectsResource } from '@/objects/state/objects';
import { createSearchBenchmarks } from '@/testing/searchBenchmarks';
import type { VehicleObject } from '@/vocabulary/vehicleObject';
import { driverKpisResource } from './driverKpis';
import { driversResource } from './drivers';
import { prepareDriversSearch, selectDriversModuleListSorted } from './driversList';
import { driversSmartFilterSlice } from './driversSmartFilter';
import { rdtResource } from './rdt';

/** One driver for each vehicle, all with an activity, a score and driving times. */
function openList(response: string): State {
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
  return {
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
}

export default createSearchBenchmarks({
  name: 'Drivers',
  keystrokes: ['k', '7', 'ki'],
  openList,
  prepareSearch: prepareDriversSearch,
  search: (state, searchTerm) =>
    selectDriversModuleListSorted({
      ...state,
      [driversSmartFilterSlice.name]: { data: { shared: { searchTerm } } },
    }),
});
