import type { RequestOptions } from '@/core/resource/actions';
import { isValidDate } from '@/intl/model/dates';
import { type Interval, intervalToString } from '@/intl/model/intervals';
import type { Position } from '@/vocabulary/basics';
import { isValidPosition } from '@/vocabulary/positions';
import type { TrackRecord } from '@/vocabulary/tracks';
import type { TripRecord } from '@/vocabulary/trips';
import { simplifyPositions } from './simplifyPositions';

const SHOW_LARGE_DATA_DIALOG_THRESHOLD = 15_000;

/** Such a trace can slow down a phone, so the user is asked before it is drawn. */
export const isLargeTrace = (points: readonly TrackRecord[]): boolean =>
  points.length >= SHOW_LARGE_DATA_DIALOG_THRESHOLD;

const getRequest = (objectId: string, interval: string): RequestOptions => ({
  query: { objectId, 'gpsTime-interval': interval },
});

export const getTraceRequest = (objectId: string, interval: Interval): RequestOptions =>
  getRequest(objectId, intervalToString(interval));

/** `undefined` for a trip without times, for which the service would return unrelated points. */
export const getTracksRequest = (
  objectId: string,
  { endTime, startTime }: TripRecord,
): RequestOptions | undefined =>
  isValidDate(startTime) && isValidDate(endTime)
    ? getRequest(objectId, `${startTime}/${endTime}`)
    : undefined;

export const hasValidPosition = (point: TrackRecord | null): boolean =>
  isValidPosition(point?.position);

/** The line through the valid positions of `points`. */
export function getLine(
  points: readonly ({ readonly position?: Position | null } | null)[],
): readonly Position[] {
  const positions: Position[] = [];
  for (const point of points) {
    const position = point?.position;
    if (isValidPosition(position)) positions.push(position);
  }
  return simplifyPositions(positions);
}

/** A trip's own ends extend its line, but are no line by themselves. */
export const getTripLine = (trip: TripRecord, points: readonly TrackRecord[]) =>
  points.length > 0
    ? getLine([{ position: trip.startPosition }, ...points, { position: trip.endPosition }])
    : [];
