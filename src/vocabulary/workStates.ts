import type { ValueOf } from '@/core/types';
import {
  locationDescriptionPropType,
  positionDescriptionPropType,
  positionPropType,
} from './basics';
import { DeviceTypes } from './devices';
import * as s from './schema';

export const WorkStates = {
  UNKNOWN: 'UNKNOWN',
  FREETIME: 'FREETIME',
  PAUSE: 'PAUSE',
  AVAILABLE: 'AVAILABLE',
  WORKING: 'WORKING',
  DRIVING: 'DRIVING',
  OTHER_WORK: 'OTHER_WORK',
  SLEEPER_BERTH: 'SLEEPER_BERTH',
  ON_DUTY: 'ON_DUTY',
  OFF_DUTY: 'OFF_DUTY',
} as const;
export type WorkStates = ValueOf<typeof WorkStates>;

/** The device that reports each work state. Unlisted states can come from any device. */
export const WorkStateDevices: Readonly<Partial<Record<WorkStates, DeviceTypes>>> = {
  [WorkStates.FREETIME]: DeviceTypes.PND,
  [WorkStates.WORKING]: DeviceTypes.PND,
  [WorkStates.AVAILABLE]: DeviceTypes.TACHOGRAPH,
  [WorkStates.OTHER_WORK]: DeviceTypes.TACHOGRAPH,
  [WorkStates.DRIVING]: DeviceTypes.TACHOGRAPH,
};

/** A driver's current activity. `isWorkStateValid` is false when it may be out of date. */
export const currentWorkStatePropType = s.record({
  dailyDrivingTime: s.text,
  isDailyDrivingTimeValid: s.boolean,
  isWorkStateValid: s.boolean,
  workState: s.required(s.oneOf(WorkStates)),
  workStateEventSource: s.text,
  workStateEventTime: s.time,
});
export type CurrentWorkState = s.RecordOf<typeof currentWorkStatePropType>;

export const workingTimePropType = s.record({
  driverId: s.id,
  endAddressId: s.id,
  endLocationDescription: locationDescriptionPropType,
  endOdometer: s.number,
  endPosition: positionPropType,
  endPositionDescription: positionDescriptionPropType,
  endTime: s.time,
  objectId: s.id,
  startAddressId: s.id,
  startLocationDescription: locationDescriptionPropType,
  startOdometer: s.number,
  startPosition: positionPropType,
  startPositionDescription: positionDescriptionPropType,
  startTime: s.time,
  workState: s.oneOf(WorkStates),
  workingTimeIntervalId: s.id,
});
export type WorkingTime = s.RecordOf<typeof workingTimePropType>;
