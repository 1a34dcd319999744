/*
 * Defines the driving-time records, stored by driver id and tied to the `selectRdtEnabled`
 * permission. The poll interval of 60,000 ms is one minute, for the listed modules and the object
 * details route.
 */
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

export const { request: requestRdt, selectData: selectRdtData } = rdtResource;

/**
 * Gives undefined for a driver without a record.
 */
export const createSelectRdtByDriverId = (driverId: string) => (state: State) =>
  selectRdtData(state)[driverId];
