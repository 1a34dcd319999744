import * as s from './schema';

export const vehicleImagePropType = s.record({
  createTime: s.time,
  fileName: s.text,
  imageId: s.required(s.id),
  isUploaded: s.boolean,
  mimeType: s.text,
  modifyTime: s.time,
});
export type VehicleImage = s.RecordOf<typeof vehicleImagePropType>;
