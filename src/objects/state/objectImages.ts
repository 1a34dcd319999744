import { createActions } from '@/core/resource/actions';
import { createReducer } from '@/core/resource/createReducer';
import type { Records } from '@/core/resource/resourceState';
import { createSelectors } from '@/core/resource/selectors';
import type { VehicleImage } from '@/vocabulary/vehicleImages';

/** Which pictures the account has uploaded; `objectPictures` holds those that were shown. */
export const OBJECT_IMAGES_RESOURCE_NAME = 'objectImages';
export const OBJECT_IMAGES_RESOURCE_KEY = 'imageId';

export const { requestAction: requestObjectImages } = createActions({
  resourceName: OBJECT_IMAGES_RESOURCE_NAME,
});

export const handleObjectImages = createReducer<Records<VehicleImage>>({
  resourceName: OBJECT_IMAGES_RESOURCE_NAME,
  resourceKey: OBJECT_IMAGES_RESOURCE_KEY,
});
export const objectImagesReducer = { [OBJECT_IMAGES_RESOURCE_NAME]: handleObjectImages };

export const { selectorForResourceData: selectObjectImagesData } = createSelectors<
  Records<VehicleImage>
>({ resourceName: OBJECT_IMAGES_RESOURCE_NAME });
