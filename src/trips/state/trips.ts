import { selectHasViewTripsControlFlag } from '@/account/state/permissions';
import type { State } from '@/core/types';
import { selectedTab } from '@/map/state/detailsSelection';
import { selectIsMapOpen, selectMapModuleSelectedObjectId } from '@/map/state/mapModule';
import { ROUTES } from '@/server/model/routes';
import { defineResource } from '@/server/state/defineResource';
import { tripPropType } from '@/vocabulary/trips';
import { includesPresent } from '../model/trips';
import { isRequestedTrip, parseTripsRequest } from '../model/tripsRequest';

/** Only trips that are on screen are polled, and only while new ones can join them. */
function selectShouldPoll(state: State): boolean {
  const { interval, objectId } = parseTripsRequest(tripsResource.select(state).lastRequest);
  return (
    selectedTab.select(state) === 'trips' &&
    (!selectIsMapOpen(state) || selectMapModuleSelectedObjectId(state) === objectId) &&
    includesPresent(interval)
  );
}

/** The response to one `getTripsRequest`. */
export const tripsResource = defineResource({
  name: 'trips',
  key: 'tripId',
  schema: tripPropType,
  route: ROUTES.TRIPS,
  parameterized: true,
  unconditional: true,
  permission: selectHasViewTripsControlFlag,
  cache: true,
  live: { modules: ['map', 'objects'], accepts: isRequestedTrip },
  poll: {
    interval: 60_000,
    modules: ['map'],
    routes: ['objects/details', 'objects/details/tripmap'],
    when: selectShouldPoll,
  },
});
