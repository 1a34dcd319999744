/*
 * Defines the resource that holds the image list by image id, and exposes the action that requests
 * the list together with the selector that reads it.
 */
import { ROUTES } from '@/server/model/routes';
import { defineResource } from '@/server/state/defineResource';
import { vehicleImagePropType } from '@/vocabulary/vehicleImages';

/** The list of uploaded pictures. `objectPictures` holds the pictures themselves. */
export const objectImagesResource = defineResource({
  name: 'objectImages',
  key: 'imageId',
  schema: vehicleImagePropType,
  route: ROUTES.OBJECT_IMAGES,
  cache: true,
  customSaga: true,
});

export const { request: requestObjectImages, selectData: selectObjectImagesData } =
  objectImagesResource;
