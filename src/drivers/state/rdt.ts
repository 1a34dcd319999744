import { selectRdtEnabled } from '@/account/state/permissions';
import type { State } from '@/core/types';
import { ROUTES } from '@/server/model/routes';
import { defineResource } from '@/server/state/defineResource';
import { remainingDrivingTimePropType } from '@/vocabulary/remainingDrivingTimes';

/** Remaining driving times: how long each driver may still drive, and when they must rest. */
export const rdtResource = defineResource({
  name: 'rdt',
  key: 'driverId',
  schema: remainingDrivingTimePropType,
  route: ROUTES.RDT,
  permission: selectRdtEnabled,
  cache: true,
  refreshOnResume: true,
  poll: { interval: 60_000, modules: ['drivers', 'map'], routes: ['objects/details'] },
});

export const { request: requestRdt } = rdtResource;

/** Empty without the permission, since the cache may still hold records from before it was withdrawn. */
export const selectRdtData = (state: State) =>
  selectRdtEnabled(state) ? rdtResource.selectData(state) : rdtResource.initialState.data;

export const createSelectRdtByDriverId = (driverId: string) => (state: State) =>
  selectRdtData(state)[driverId];
