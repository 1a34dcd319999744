import { getTimeInMs, isValidDate } from '@/intl/model/dates';
import { getDistanceBetweenPositions } from '@/vocabulary/positions';
import type { TrackRecord } from '@/vocabulary/tracks';
import type { TripRecord } from '@/vocabulary/trips';
import { hasValidPosition } from './tracks';
import { CURRENT_TRACE_RESOURCE_ID, getLastTrip, isValidTripMode } from './trips';

/** What an object has driven since its last trip. The service reports a trip only once it ends. */
export interface CurrentTrace {
  readonly lastTrip: TripRecord | undefined;
  readonly objectId: string;
  /** The moving part of the track. */
  readonly points: readonly TrackRecord[];
  /** When the track was received. */
  readonly time: string;
  /** All trips of the last seven days, up to `lastTrip`. */
  readonly trips: readonly TripRecord[];
}

/** In metres per second. Anything slower is GPS drift. */
const MOVING_SPEED = 1;
/** In metres. */
const MIN_DISTANCE = 20;

/** The valid points from the first that was reached at driving speed to the last. */
export function getMovingPart(track: readonly TrackRecord[]): TrackRecord[] {
  const points = track.filter(hasValidPosition);
  const isMoving = ({ gpsTime, position }: TrackRecord, index: number) => {
    const previous = points[index - 1];
    const seconds = (getTimeInMs(gpsTime) - getTimeInMs(previous?.gpsTime)) / 1000;
    return getDistanceBetweenPositions(previous?.position, position) / seconds > MOVING_SPEED;
  };
  const first = points.findIndex(isMoving);
  return first < 0 ? [] : points.slice(first, points.findLastIndex(isMoving) + 1);
}

/** Cuts off what has become one of `trips` since the trace was fetched. */
export function withoutFinishedTrips(
  trace: CurrentTrace,
  trips: readonly TripRecord[],
): CurrentTrace {
  const lastTrip = getLastTrip(trips.filter(({ objectId }) => objectId === trace.objectId));
  const endTime = getTimeInMs(lastTrip?.endTime);
  if (!lastTrip || endTime <= getTimeInMs(trace.lastTrip?.endTime)) return trace;
  const rest = trace.points.filter(({ gpsTime }) => getTimeInMs(gpsTime) >= endTime);
  return { ...trace, lastTrip, points: getMovingPart(rest) };
}

/** The drive in progress as a trip, unless it is too short to count. */
export function mapCurrentTraceToTrip(
  { lastTrip, objectId, points, time }: CurrentTrace,
  logbookMode: string | undefined,
  driverId: string | null | undefined,
): TripRecord | undefined {
  const distance = points.reduce(
    (sum, { position }, index) =>
      sum + getDistanceBetweenPositions(points[index - 1]?.position, position),
    0,
  );
  if (distance <= MIN_DISTANCE) return undefined;
  return {
    distance,
    driverId,
    endTime: time,
    objectId,
    startAddressId: lastTrip?.endAddressId,
    startLocationDescription: lastTrip?.endLocationDescription,
    startPosition: lastTrip?.endPosition ?? points[0]?.position,
    startPositionDescription: lastTrip?.endPositionDescription,
    startTime: points.find(({ receiveTime }) => isValidDate(receiveTime))?.receiveTime,
    tripId: CURRENT_TRACE_RESOURCE_ID,
    tripMode: isValidTripMode(logbookMode) ? logbookMode : undefined,
  };
}
