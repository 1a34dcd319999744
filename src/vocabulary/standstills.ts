/*
 * Describes one stop of an object by combining the shared position, fuel and trip mode schemas
 * with the stop's own times and consumption.
 */
import {
  locationDescriptionPropType,
  positionDescriptionPropType,
  positionPropType,
} from './basics';
import { fuelTypePropType } from './fuel';
import * as s from './schema';
import { tripModePropType } from './trips';

/** A period in which an object was stationary; `duration` is in seconds. */
export const standstillPropType = s.record({
  carbonFootprint: s.number,
  driverId: s.id,
  duration: s.number,
  endTime: s.time,
  fuelConsumption: s.number,
  fuelType: fuelTypePropType,
  locationDescription: locationDescriptionPropType,
  objectId: s.id,
  position: positionPropType,
  positionAddressId: s.id,
  positionDescription: positionDescriptionPropType,
  standstillId: s.id,
  startTime: s.time,
  tripMode: tripModePropType,
});
/**
 * 'PT5M' would fail as `duration`, which takes a number such as 300, while the start and end are
 * timestamp strings.
 */
export type Standstill = s.RecordOf<typeof standstillPropType>;
