/*
 * Describes recorded track points and the lighter form used for the ends of a trip. A full point
 * must have both times and a position, whereas in the lighter form every field is optional.
 * `Track` names the fields of a full point, for code that selects them by key.
 */
import type { ValueOf } from '@/core/types';
import { positionPropType } from './basics';
import { RoadTypes } from './roads';
import * as s from './schema';

export const TrackOriginTypes = { GPRS: 'TRC', SATELLITE: 'STR' } as const;
/**
 * The union is made of the codes 'TRC' and 'STR'; the keys GPRS and SATELLITE fail validation.
 */
export type TrackOriginTypes = ValueOf<typeof TrackOriginTypes>;

/** One recorded point of an object's track. */
export const trackPropType = s.record({
  accelerationRange: s.number,
  country: s.text,
  course: s.number,
  cumulatedFuelConsumption: s.number,
  energyConsumption: s.number,
  engineSpeed: s.number,
  engineState: s.boolean,
  fuelUsage: s.number,
  gear: s.number,
  gpsTime: s.required(s.time),
  greenSpeed: s.number,
  inCity: s.boolean,
  iqrAverageSpeed: s.number,
  iqrFreeflowSpeed: s.number,
  odometer: s.number,
  origin: s.oneOf(TrackOriginTypes),
  plmn: s.number,
  position: s.required(positionPropType),
  receiveTime: s.required(s.time),
  roadSpeedLimit: s.number,
  roadType: s.oneOf(RoadTypes),
  speed: s.number,
  speedRange: s.number,
  state: s.text,
});
/**
 * Required times are non-null but can still be blank, because the time check lets an empty string
 * through.
 */
export type TrackRecord = s.RecordOf<typeof trackPropType>;

/**
 * `satisfies` makes a misspelled or removed field name a compile error and keeps the literal
 * types. It does not report a schema field left out of this table.
 */
export const Track = {
  ACCELERATION_RANGE: 'accelerationRange',
  COUNTRY: 'country',
  COURSE: 'course',
  CUMULATED_FUEL_CONSUMPTION: 'cumulatedFuelConsumption',
  ENERGY_CONSUMPTION: 'energyConsumption',
  ENGINE_SPEED: 'engineSpeed',
  ENGINE_STATE: 'engineState',
  FUEL_USAGE: 'fuelUsage',
  GEAR: 'gear',
  GPS_TIME: 'gpsTime',
  GREEN_SPEED: 'greenSpeed',
  IN_CITY: 'inCity',
  IQR_AVERAGE_SPEED: 'iqrAverageSpeed',
  IQR_FREEFLOW_SPEED: 'iqrFreeflowSpeed',
  ODOMETER: 'odometer',
  ORIGIN: 'origin',
  PLMN: 'plmn',
  POSITION: 'position',
  RECEIVE_TIME: 'receiveTime',
  ROAD_SPEED_LIMIT: 'roadSpeedLimit',
  ROAD_TYPE: 'roadType',
  SPEED: 'speed',
  SPEED_RANGE: 'speedRange',
  STATE: 'state',
} as const satisfies Record<string, keyof TrackRecord>;

/** The subset of track point fields that a trip has for its start and end. */
export const trackDataPropType = s.record({
  course: s.number,
  engineSpeed: s.number,
  engineState: s.boolean,
  gear: s.number,
  gpsTime: s.time,
  odometer: s.number,
  position: positionPropType,
  receiveTime: s.time,
  speed: s.number,
});
/**
 * Not assignable to `TrackRecord`, since `gpsTime`, `receiveTime` and `position` may be null here.
 */
export type TrackData = s.RecordOf<typeof trackDataPropType>;
