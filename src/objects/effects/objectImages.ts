import {
  call,
  put,
  race,
  type SagaGenerator,
  select,
  take,
  takeEvery,
  takeLeading,
} from 'typed-redux-saga';
import { matchAny } from '@/core/defineAction';
import { logger } from '@/core/logger';
import { isNumber } from '@/core/numbers';
import { readAsDataUrl } from '@/platform/readAsDataUrl';
import { saveInSession } from '@/platform/sharedSession';
import { getAccountStorageKey, loadState, removeState, saveState } from '@/platform/storage';
import { apiAction, fetchApiAction } from '@/server/effects/apiCall';
import { createSagas } from '@/server/effects/createSagas';
import { FETCH_HEADER_CONTENT_TYPES, FETCH_HEADERS } from '@/server/model/fetchConstants';
import { ROUTES } from '@/server/model/routes';
import { invalidateToken, selectAuthIsSigningOut, selectUserStorageKey } from '@/server/state/auth';
import { objectImagesResource, selectObjectImagesData } from '../state/objectImages';
import {
  errorObjectImagesBase64,
  isCurrentPicture,
  type ObjectPicture,
  objectPicturesSlice,
  receiveObjectImagesBase64,
  requestObjectImagesBase64,
  selectObjectImageVersion,
} from '../state/objectPictures';
import { objectsResource } from '../state/objects';

const { requestSaga } = createSagas(objectImagesResource);

/** Each picture has its own storage key, because a few of them can outweigh the whole fleet. */
const getStorageKey = (userKey: string, imageId: number | string): string =>
  `${getAccountStorageKey(userKey)}/picture-${imageId}`;

function* forgetPicturesSaga(imageIds: readonly string[]) {
  // Read once: sign-out clears the key while the pictures are being removed.
  const userKey = yield* select(selectUserStorageKey);
  for (const imageId of imageIds) yield* call(removeState, getStorageKey(userKey, imageId));
}

/** Caches only listed images: the version of any other is unknown. */
function* cachePictureSaga(imageId: number, base64: string): SagaGenerator<ObjectPicture> {
  const state = yield* select();
  const picture = { base64, version: selectObjectImageVersion(state, imageId) };
  if (imageId in selectObjectImagesData(state) && !selectAuthIsSigningOut(state)) {
    const key = getStorageKey(selectUserStorageKey(state), imageId);
    yield* call(saveInSession, () => saveState(picture, key));
  }
  return picture;
}

function* requestObjectImagesSaga() {
  const former = yield* select(selectObjectImagesData);
  yield* requestSaga();
  const images = yield* select(selectObjectImagesData);
  yield* forgetPicturesSaga(Object.keys(former).filter((imageId) => !(imageId in images)));
  // Pictures that were downloaded before they were listed can be cached now.
  for (const imageId of Object.keys(images).map(Number)) {
    const picture = (yield* select(objectPicturesSlice.select))[imageId];
    if (picture?.base64 && !picture.version && !(imageId in former)) {
      yield* call(cachePictureSaga, imageId, picture.base64);
    }
  }
}

/** Not every server sends a picture's content type. */
const PICTURE = /^data:(?:image\/|application\/octet-stream;base64,)/;

function* loadPictureSaga(imageId: number): SagaGenerator<ObjectPicture> {
  const userKey = yield* select(selectUserStorageKey);
  const key = getStorageKey(userKey, imageId);
  const cached = (yield* call(loadState, key)) as ObjectPicture | undefined;
  const imageVersion = yield* select(selectObjectImageVersion, imageId);
  if (cached && isCurrentPicture(cached, imageVersion)) return cached;

  const request = apiAction.get(ROUTES.OBJECT_IMAGES, {
    headers: { [FETCH_HEADERS.ACCEPT]: FETCH_HEADER_CONTENT_TYPES.IMAGE_PNG },
    routeSuffix: [`${imageId}`],
  });
  const { body } = yield* call(fetchApiAction, request);
  const base64 = yield* call(readAsDataUrl, body as Blob);
  if (!PICTURE.test(base64)) throw new Error(`Image ${imageId} is no picture`);
  // The next user's images may have the same ids.
  if (userKey !== (yield* select(selectUserStorageKey))) throw new Error('The user has signed out');
  return yield* cachePictureSaga(imageId, base64);
}

/** The pictures go together with the vehicles that they show. */
function* forgetWithObjectsSaga({ isForbidden }: ReturnType<typeof objectsResource.error>) {
  if (!isForbidden) return;
  const imageIds = Object.keys(yield* select(selectObjectImagesData));
  yield* put(objectImagesResource.error(undefined, true));
  yield* forgetPicturesSaga(imageIds);
}

function* imageListSaga() {
  const { refresh, request, schedule } = objectImagesResource;
  yield* takeLeading(matchAny(request, refresh, schedule), requestObjectImagesSaga);
}

export function* objectImagesSaga() {
  const loading = new Set<number>();
  yield* takeEvery(objectsResource.error.match, forgetWithObjectsSaga);
  yield* takeEvery(
    requestObjectImagesBase64.match,
    function* requestObjectImagesBase64Saga({
      imageId,
    }: ReturnType<typeof requestObjectImagesBase64>) {
      // A list can show one picture in many rows.
      if (loading.has(imageId)) return;
      loading.add(imageId);
      try {
        if (!isNumber(imageId)) throw new Error('Not the id of an image');
        yield* put(receiveObjectImagesBase64(imageId, yield* loadPictureSaga(imageId)));
      } catch (error) {
        logger.warn(error);
        yield* put(errorObjectImagesBase64(imageId));
      } finally {
        loading.delete(imageId);
      }
    },
  );
  // Restarted at sign-out, or a slow response would block the next session's request.
  while (true) yield* race([call(imageListSaga), take(invalidateToken.match)]);
}
