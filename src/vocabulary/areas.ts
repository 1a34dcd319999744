import type { ValueOf } from '@/core/types';
import { positionPropType } from './basics';
import * as s from './schema';

export const AreaSpeedLimitVehicleTypes = { BUS: 'BUS', CAR: 'CAR', TRUCK: 'TRUCK' } as const;
export type AreaSpeedLimitVehicleTypes = ValueOf<typeof AreaSpeedLimitVehicleTypes>;

/** A circle is centred on `position`; other shapes are defined by `positionNodes`. */
export const areaDefinitionPropType = s.record({
  position: positionPropType,
  positionNodes: s.listOf(positionPropType),
  radius: s.number,
  type: s.text,
  width: s.number,
});
export type AreaDefinition = s.RecordOf<typeof areaDefinitionPropType>;

export const areaSchedulePropType = s.record({
  endTime: s.text,
  endWeekday: s.text,
  isPeriod: s.boolean,
  startTime: s.text,
  startWeekday: s.text,
  weekdays: s.listOf(s.text),
});
export type AreaSchedule = s.RecordOf<typeof areaSchedulePropType>;

export const areaSpeedProfilePropType = s.record({
  speedLimit: s.number,
  vehicleType: s.oneOf(AreaSpeedLimitVehicleTypes),
});
export type AreaSpeedProfile = s.RecordOf<typeof areaSpeedProfilePropType>;

export const areaPropType = s.record({
  activeStatus: s.text,
  areaId: s.text,
  areaDefinition: areaDefinitionPropType,
  eventLevelEnter: s.text,
  eventLevelInside: s.text,
  eventLevelLeave: s.text,
  eventLevelOutside: s.text,
  geofencingNotificationType: s.text,
  name: s.text,
  number: s.text,
  scheduledDays: s.listOf(s.text),
  schedules: s.listOf(areaSchedulePropType),
  speedProfiles: s.listOf(areaSpeedProfilePropType),
  validFrom: s.time,
  validTo: s.time,
});
export type Area = s.RecordOf<typeof areaPropType>;
