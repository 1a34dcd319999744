import * as s from './schema';

export const vehicleMakePropType = s.record({ makeName: s.text });
export type VehicleMake = s.RecordOf<typeof vehicleMakePropType>;

export const vehicleModelPropType = s.record({
  connectedCarModelId: s.id,
  modelId: s.id,
  name: s.text,
  variant: s.text,
});
export type VehicleModel = s.RecordOf<typeof vehicleModelPropType>;

export const vehicleGenerationPropType = s.record({
  description: s.text,
  generationId: s.id,
  generationNo: s.text,
  make: s.text,
  version: s.text,
});
export type VehicleGeneration = s.RecordOf<typeof vehicleGenerationPropType>;
