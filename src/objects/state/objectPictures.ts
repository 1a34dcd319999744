import { isNumber } from '@/core/numbers';
import type { SliceReducer } from '@/core/reducers';
import type { Records } from '@/core/resource/resourceState';
import type { State } from '@/core/types';
import { selectObjectImagesData } from './objectImages';

/** The uploaded pictures themselves, by the id of their image. */
export const OBJECT_PICTURES_RESOURCE_NAME = 'objectPictures';

export interface ObjectPicture {
  /** The picture as a data URL. */
  readonly base64: string;
  /** Which version of the image it is, as the list of images dates it; empty if that had not come. */
  readonly modifyTime: string;
}

export interface ObjectPictureState extends Partial<ObjectPicture> {
  readonly isFetching: boolean;
}

const INITIAL_STATE: Records<ObjectPictureState> = {};

export const OBJECT_IMAGES_FETCH_START_BASE_64 = 'objectPictures/FETCH_START_BASE_64';
export const OBJECT_IMAGES_FETCH_SUCCESS_BASE_64 = 'objectPictures/FETCH_SUCCESS_BASE_64';
export const OBJECT_IMAGES_FETCH_ERROR_BASE_64 = 'objectPictures/FETCH_ERROR_BASE_64';

export const requestObjectImagesBase64 = (imageId: number) => ({
  type: OBJECT_IMAGES_FETCH_START_BASE_64,
  imageId,
});
export const receiveObjectImagesBase64 = (imageId: number, picture: ObjectPicture) => ({
  type: OBJECT_IMAGES_FETCH_SUCCESS_BASE_64,
  imageId,
  picture,
});
export const errorObjectImagesBase64 = (imageId: number) => ({
  type: OBJECT_IMAGES_FETCH_ERROR_BASE_64,
  imageId,
});

export const handleObjectPictures: SliceReducer<Records<ObjectPictureState>> = (
  state = INITIAL_STATE,
  action,
) => {
  const imageId = action.imageId as number;
  switch (action.type) {
    case OBJECT_IMAGES_FETCH_START_BASE_64:
      return { ...state, [imageId]: { ...state[imageId], isFetching: true } };
    case OBJECT_IMAGES_FETCH_SUCCESS_BASE_64:
      return { ...state, [imageId]: { ...(action.picture as ObjectPicture), isFetching: false } };
    case OBJECT_IMAGES_FETCH_ERROR_BASE_64:
      return { ...state, [imageId]: { ...state[imageId], isFetching: false } };
    default:
      return state;
  }
};
export const objectPicturesReducer = { [OBJECT_PICTURES_RESOURCE_NAME]: handleObjectPictures };

const selectPicture = (state: State, imageId: unknown): ObjectPictureState | undefined =>
  isNumber(imageId)
    ? (state[OBJECT_PICTURES_RESOURCE_NAME] as Records<ObjectPictureState> | undefined)?.[imageId]
    : undefined;

/** When the image was changed last; empty while its list has not come. */
export const selectObjectImageModifyTime = (state: State, imageId: number): string =>
  selectObjectImagesData(state)[imageId]?.modifyTime ?? '';

/** Until both are dated nothing speaks against a picture. */
export const isCurrentPicture = ({ modifyTime }: ObjectPicture, imageTime: string): boolean =>
  !modifyTime || !imageTime || modifyTime === imageTime;

/** The picture as a data URL; empty until it is there, and again once the image has changed. */
export const createSelectObjectImageBase64ByImageId =
  (imageId: unknown) =>
  (state: State): string => {
    const { base64 = '', modifyTime = '' } = selectPicture(state, imageId) ?? {};
    const imageTime = selectObjectImageModifyTime(state, Number(imageId));
    return isCurrentPicture({ base64, modifyTime }, imageTime) ? base64 : '';
  };

export const createSelectObjectImageIsFetchingByImageId =
  (imageId: unknown) =>
  (state: State): boolean =>
    selectPicture(state, imageId)?.isFetching ?? false;
