import { createReducer } from '@/core/resource/createReducer';
import type { Records } from '@/core/resource/resourceState';
import { createSelectors } from '@/core/resource/selectors';
import type { RemainingDrivingTime } from '@/vocabulary/remainingDrivingTimes';

/** The remaining driving times: how long each driver may still drive, and when he has to rest. */
export const RDT_RESOURCE_NAME = 'rdt';
export const RDT_RESOURCE_KEY = 'driverId';

export const handleRdt = createReducer<Records<RemainingDrivingTime>>({
  resourceName: RDT_RESOURCE_NAME,
  resourceKey: RDT_RESOURCE_KEY,
});
export const rdtReducer = { [RDT_RESOURCE_NAME]: handleRdt };

export const { selectorForResourceData: selectRdtData } = createSelectors<
  Records<RemainingDrivingTime>
>({ resourceName: RDT_RESOURCE_NAME });
