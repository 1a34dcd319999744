/*
 * Describes what can happen to an object on the road or at a standstill, from harsh manoeuvres and
 * crashes to speeding, idling and fuel level changes. Each kind of event has its own flat schema,
 * built from shared parts such as positions, fuel types and trip modes. Cruise control,
 * input/output and speeding events have a start and an end for both time and place. Acceleration
 * and idling events span a time but have a single place, and crash and fuel level events have one
 * time and one place.
 */
import type { ValueOf } from '@/core/types';
import {
  locationDescriptionPropType,
  positionDescriptionPropType,
  positionPropType,
} from './basics';
import { fuelTypePropType } from './fuel';
import { RoadTypes } from './roads';
import * as s from './schema';
import { tripModePropType } from './trips';

/**
 * These names differ from the camera's: a left turn is 'STEERING_LEFT' here but
 * 'DRIVING_HARSH_TURN_LEFT' in `CameraEventType`, so the two sets need a mapping before they can
 * be compared.
 */
export const AccelerationEventTypes = {
  ACCELERATION: 'ACCELERATION',
  BRAKE: 'BRAKE',
  STEERING_LEFT: 'STEERING_LEFT',
  STEERING_RIGHT: 'STEERING_RIGHT',
} as const;
export type AccelerationEventTypes = ValueOf<typeof AccelerationEventTypes>;

export const AccelerationVehicleTypes = {
  DEFAULT: 'DEFAULT',
  HEAVY_WEIGHT: 'HEAVY_WEIGHT',
  LIGHT_WEIGHT: 'LIGHT_WEIGHT',
  MEDIUM_WEIGHT: 'MEDIUM_WEIGHT',
} as const;
export type AccelerationVehicleTypes = ValueOf<typeof AccelerationVehicleTypes>;

export const CrashTypes = {
  PARKED: 'PARKED',
  DRIVING: 'DRIVING',
} as const;
export type CrashTypes = ValueOf<typeof CrashTypes>;

/**
 * Three of the values name their direction of change, but 'TRIP' and 'IDLEINTERVAL' do not, so for
 * those the direction has to come from the levels.
 */
export const FuelLevelEventTypes = {
  TRIP: 'TRIP',
  IDLEINTERVAL: 'IDLEINTERVAL',
  FUEL_DECREASED_DRIVING: 'FUEL_DECREASED_DRIVING',
  FUEL_DECREASED_LEAKAGE: 'FUEL_DECREASED_LEAKAGE',
  FUEL_INCREASED_REFUEL: 'FUEL_INCREASED_REFUEL',
} as const;
export type FuelLevelEventTypes = ValueOf<typeof FuelLevelEventTypes>;

/**
 * Built from the same constant as the field in the event schema below, so a new event type reaches
 * both.
 */
export const accelerationEventTypePropType = s.oneOf(AccelerationEventTypes);
export const accelerationVehicleTypePropType = s.oneOf(AccelerationVehicleTypes);

/**
 * Carries three speeds from different moments: at the start, at the strongest acceleration and at
 * the end. Each may be missing, so a speed change can only be worked out when both ends are
 * present.
 */
export const accelerationEventPropType = s.record({
  accelerationEventId: s.id,
  accelerationEventType: s.oneOf(AccelerationEventTypes),
  avgAcceleration: s.number,
  driverId: s.id,
  endSpeed: s.number,
  endTime: s.time,
  inCity: s.boolean,
  locationDescription: locationDescriptionPropType,
  maxAcceleration: s.number,
  objectId: s.id,
  position: positionPropType,
  positionDescription: positionDescriptionPropType,
  roadSpeedLimit: s.number,
  severityLevel: s.number,
  speedAtMaxAcceleration: s.number,
  startSpeed: s.number,
  startTime: s.time,
  tripMode: tripModePropType,
});
export type AccelerationEvent = s.RecordOf<typeof accelerationEventPropType>;

/**
 * Only the crash and object IDs are required. The address is split into flat text fields instead
 * of the `locationDescription` that the other events use, so code that displays events needs a
 * separate case for crashes.
 */
export const crashEventPropType = s.record({
  accelerationDirection: s.number,
  accelerationMagnitude: s.number,
  city: s.text,
  country: s.text,
  crashEventId: s.required(s.id),
  crashType: s.oneOf(CrashTypes),
  eventTime: s.time,
  inCity: s.boolean,
  objectId: s.required(s.id),
  odometer: s.number,
  position: positionPropType,
  roadSpeedLimit: s.number,
  roadType: s.oneOf(RoadTypes),
  speed: s.number,
  street: s.text,
  zip: s.text,
});
export type CrashEvent = s.RecordOf<typeof crashEventPropType>;

export const cruiseControlEventPropType = s.record({
  cruiseControlEventId: s.id,
  driverId: s.id,
  endAddressId: s.id,
  endLocationDescription: locationDescriptionPropType,
  endPosition: positionPropType,
  endTime: s.time,
  objectId: s.id,
  startAddressId: s.id,
  startLocationDescription: locationDescriptionPropType,
  startPosition: positionPropType,
  startTime: s.time,
});
export type CruiseControlEvent = s.RecordOf<typeof cruiseControlEventPropType>;

/**
 * `duration` is a plain number here, not the duration type used for working times. The differences
 * are sent alongside the start and end levels, and nothing checks that they agree: levels of 80
 * and 60 pass with any difference.
 */
export const fuelLevelEventPropType = s.record({
  distance: s.number,
  driverId: s.id,
  duration: s.number,
  fuelLevelDifferenceAbsolute: s.number,
  fuelLevelDifferenceRelative: s.number,
  fuelLevelEnd: s.number,
  fuelLevelEventTime: s.time,
  fuelLevelEventType: s.oneOf(FuelLevelEventTypes),
  fuelLevelStart: s.number,
  fuelType: fuelTypePropType,
  locationDescription: locationDescriptionPropType,
  objectId: s.id,
  position: positionPropType,
  positionDescription: positionDescriptionPropType,
  unitId: s.id,
});
export type FuelLevelEvent = s.RecordOf<typeof fuelLevelEventPropType>;

/**
 * The start and end times share one position. `endTime` may be missing, so check for it before
 * working out how long the idling lasted.
 */
export const idlingPropType = s.record({
  carbonFootprint: s.number,
  driverId: s.id,
  endTime: s.time,
  fuelConsumption: s.number,
  fuelType: fuelTypePropType,
  idlingId: s.id,
  locationDescription: locationDescriptionPropType,
  objectId: s.id,
  position: positionPropType,
  positionAddressId: s.id,
  positionDescription: positionDescriptionPropType,
  startTime: s.time,
});
export type Idling = s.RecordOf<typeof idlingPropType>;

/**
 * `ioType` accepts any text, so a switch over it needs a default case.
 */
export const inputOutputEventPropType = s.record({
  driverId: s.id,
  endAddressId: s.id,
  endLocationDescription: locationDescriptionPropType,
  endPosition: positionPropType,
  endPositionDescription: positionDescriptionPropType,
  endTime: s.time,
  ioId: s.id,
  ioIndex: s.number,
  ioName: s.text,
  ioType: s.text,
  objectId: s.id,
  startAddressId: s.id,
  startLocationDescription: locationDescriptionPropType,
  startPosition: positionPropType,
  startPositionDescription: positionDescriptionPropType,
  startTime: s.time,
});
export type InputOutputEvent = s.RecordOf<typeof inputOutputEventPropType>;

/**
 * There are two limits, one for the road and one for the vehicle, and either may be missing. With
 * a `maxSpeed` of 95, a road limit of 100 and a vehicle limit of 80, only the vehicle limit is
 * exceeded, so compare with both.
 */
export const speedingEventPropType = s.record({
  averageSpeed: s.number,
  distance: s.number,
  driverId: s.id,
  endLocationDescription: locationDescriptionPropType,
  endPosition: positionPropType,
  endPositionDescription: positionDescriptionPropType,
  endTime: s.time,
  inCity: s.boolean,
  maxSpeed: s.number,
  minSpeed: s.number,
  objectId: s.id,
  roadSpeedLimit: s.number,
  roadType: s.oneOf(RoadTypes),
  speedingEventId: s.id,
  startLocationDescription: locationDescriptionPropType,
  startPosition: positionPropType,
  startPositionDescription: positionDescriptionPropType,
  startTime: s.time,
  vehicleSpeedLimit: s.number,
});
export type SpeedingEvent = s.RecordOf<typeof speedingEventPropType>;

/**
 * `acceleration` must be present but its axes are optional, so `{}` passes. Check `x`, `y` and `z`
 * before calculating with them, as a missing axis would turn the result into NaN.
 */
export const crashLogPropType = s.record({
  acceleration: s.required(s.record({ x: s.number, y: s.number, z: s.number })),
  position: positionPropType,
  speed: s.number,
  timestamp: s.required(s.time),
});
export type CrashLog = s.RecordOf<typeof crashLogPropType>;
