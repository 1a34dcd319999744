/*
 * Answers a track request for one vehicle and interval by looking up the unit and handing the work
 * to the trip history.
 */
import { HttpError } from '../core/httpError.ts';
import { accepted, parseInterval } from '../core/query.ts';
import { defineResource } from '../core/resource.ts';
import { trackOf } from '../world/history.ts';

/** Computed per request from the vehicle's trips, including the one in progress. */
export const tracks = defineResource({
  name: 'tracks',
  key: 'gpsTime',
  permissions: ['track'],
  filters: { objectId: accepted, 'gpsTime-interval': accepted },
  compute({ store: { world }, query }) {
    const unit = world.units.find(({ objectId }) => objectId === query.objectId?.[0]);
    if (!unit) throw new HttpError(400, 'Tracks belong to one known "objectId".');
    const { start, end } = parseInterval(query['gpsTime-interval']?.[0]);
    // Capping the end at the present keeps positions from drives that are still ahead out of the
    // track.
    return trackOf(unit, start, Math.min(end, Date.now()), world);
  },
});
