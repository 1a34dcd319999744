import { selectRdtEnabled } from '@/account/state/permissions';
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

export const { selectData: selectRdtData } = rdtResource;
