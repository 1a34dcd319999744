import { defineAction } from '@/core/defineAction';
import { defineSlice } from '@/core/defineSlice';
import { isNumber } from '@/core/numbers';
import type { Records } from '@/core/records';
import type { State } from '@/core/types';
import { objectImagesResource, selectObjectImagesData } from './objectImages';

export interface ObjectPicture {
  /** The picture as a data URL. */
  readonly base64: string;
  /** The image's version according to the image list; empty if the list had not loaded. */
  readonly version: string;
}

export interface ObjectPictureState extends Partial<ObjectPicture> {
  readonly isFetching: boolean;
}

export const requestObjectImagesBase64 = defineAction(
  'objectPictures/FETCH_START_BASE_64',
  (imageId: number) => ({ imageId }),
);
export const receiveObjectImagesBase64 = defineAction(
  'objectPictures/FETCH_SUCCESS_BASE_64',
  (imageId: number, picture: ObjectPicture) => ({ imageId, picture }),
);
export const errorObjectImagesBase64 = defineAction(
  'objectPictures/FETCH_ERROR_BASE_64',
  (imageId: number) => ({ imageId }),
);

/** The content of uploaded images, by image id. */
export const objectPicturesSlice = defineSlice<Records<ObjectPictureState>>({
  name: 'objectPictures',
  initialState: {},
  handlers: (on) => [
    on(requestObjectImagesBase64, (pictures, { imageId }) => ({
      ...pictures,
      [imageId]: { ...pictures[imageId], isFetching: true },
    })),
    on(receiveObjectImagesBase64, (pictures, { imageId, picture }) => ({
      ...pictures,
      [imageId]: { ...picture, isFetching: false },
    })),
    on(errorObjectImagesBase64, (pictures, { imageId }) => ({
      ...pictures,
      [imageId]: { ...pictures[imageId], isFetching: false },
    })),
  ],
});

const selectPicture = (state: State, imageId: unknown): ObjectPictureState | undefined =>
  isNumber(imageId) ? objectPicturesSlice.select(state)[imageId] : undefined;

/** An image without `modifyTime` changes whenever the list does. Empty until the list has loaded. */
export const selectObjectImageVersion = (state: State, imageId: number): string => {
  const image = selectObjectImagesData(state)[imageId];
  return (image && (image.modifyTime ?? objectImagesResource.select(state).etag)) ?? '';
};

/** A picture counts as current unless both versions are known and differ. */
export const isCurrentPicture = ({ version }: ObjectPicture, imageVersion: string): boolean =>
  !version || !imageVersion || version === imageVersion;

/** The picture as a data URL; empty until it has loaded, and again once the image has changed. */
export const createSelectObjectImageBase64ByImageId =
  (imageId: unknown) =>
  (state: State): string => {
    const { base64 = '', version = '' } = selectPicture(state, imageId) ?? {};
    const imageVersion = selectObjectImageVersion(state, Number(imageId));
    return isCurrentPicture({ base64, version }, imageVersion) ? base64 : '';
  };

export const createSelectObjectImageIsFetchingByImageId =
  (imageId: unknown) =>
  (state: State): boolean =>
    selectPicture(state, imageId)?.isFetching ?? false;
