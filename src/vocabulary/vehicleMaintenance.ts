import * as s from './schema';

export const vehicleMaintenanceTaskCompletionReasonPropType = s.record({
  defaultValue: s.boolean,
  maintenanceTaskCompletionReasonId: s.text,
  stringCode: s.text,
});
export type VehicleMaintenanceTaskCompletionReason = s.RecordOf<
  typeof vehicleMaintenanceTaskCompletionReasonPropType
>;
