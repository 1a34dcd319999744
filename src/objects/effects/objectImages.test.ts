/*
 * Checks when pictures are downloaded and when they come from storage. A call of `show` stands for
 * one run of the app: it makes a new store, requests the list, then the pictures, and gives what
 * the selectors show. The mocked storage outlives the store, so a second `show` finds what the
 * first one saved. `loads` counts the picture downloads, not the list requests.
 */
import { getAccountStorageKey, removeState } from '@/platform/storage';
import { createFeatureStore } from '@/testing/testFeature';
import { createResponse } from '@/testing/testService';
import { objectImagesResource, requestObjectImages } from '../state/objectImages';
import {
  createSelectObjectImageBase64ByImageId,
  createSelectObjectImageIsFetchingByImageId,
  objectPicturesSlice,
  requestObjectImagesBase64,
} from '../state/objectPictures';
import { objectImagesSaga } from './objectImages';

// Jest moves these mocks above the imports, so the factories have to load their modules
// themselves.
jest.mock('expo-sqlite', () => require('@/testing/mocks/expoSqlite'));
jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);
// The text of the response stays readable in the data URL: the body 'old' becomes
// 'data:image/png;base64,old'.
jest.mock('@/platform/readAsDataUrl', () => ({
  readAsDataUrl: async (bytes: Blob) => `data:${bytes.type};base64,${await bytes.text()}`,
}));

/** The account's images by their id, with the time of their last change. */
let images: Record<number, string | undefined>;
let listDelay: number;
const loads = jest.fn<void, [string]>();
let store: ReturnType<typeof createFeatureStore>;

const fetchMock = async (url: string): Promise<Response> => {
  const imageId = url.split('/vehicleImages/')[1];
  if (!imageId) {
    const body = Object.entries(images).map(([id, modifyTime]) => ({
      imageId: Number(id),
      modifyTime,
    }));
    await new Promise((resolve) => setTimeout(resolve, listDelay));
    // The etag is the list itself, so it changes exactly when an id or a time does.
    return createResponse({ body, headers: { etag: JSON.stringify(body) } });
  }
  loads(imageId);
  // Image 9 stands for a response with the wrong content type.
  const type = imageId === '9' ? 'text/plain' : 'image/png';
  return createResponse({ body: `${images[Number(imageId)]}`, headers: { 'content-type': type } });
};

const removeAccountData = () => removeState(getAccountStorageKey('anna@acct'));
const settle = () => jest.advanceTimersByTimeAsync(100);
/** A new run of the app, which shows some pictures. */
async function show(...imageIds: number[]) {
  store = createFeatureStore([objectImagesResource, objectPicturesSlice], objectImagesSaga);
  store.dispatch(requestObjectImages());
  await settle();
  for (const imageId of imageIds) store.dispatch(requestObjectImagesBase64(imageId));
  await settle();
  return imageIds.map((imageId) =>
    createSelectObjectImageBase64ByImageId(imageId)(store.getState()),
  );
}

beforeEach(async () => {
  jest.useFakeTimers();
  global.fetch = fetchMock as typeof fetch;
  await removeAccountData();
  listDelay = 0;
  images = { 1: 'old', 2: 'old' };
});

test('a picture is loaded once, for all rows and runs, until its image changes', async () => {
  const old = 'data:image/png;base64,old';
  expect(await show(1, 1, 2)).toEqual([old, old, old]);
  expect(await show(1, 2)).toEqual([old, old]);
  // Two downloads serve five pictures: the second request for image 1 finds the first still
  // loading, and the second run reads from storage.
  expect(loads).toHaveBeenCalledTimes(2);
  images = { 1: 'new' };
  expect(await show(1)).toEqual(['data:image/png;base64,new']);
  expect(loads).toHaveBeenCalledTimes(3);
});

test('a response that is not a picture is not shown and ends the loading state', async () => {
  // The data URL starts with data:text/plain, which the saga rejects before it stores anything.
  expect(await show(9)).toEqual(['']);
  expect(createSelectObjectImageIsFetchingByImageId(9)(store.getState())).toBe(false);
});

test("pictures are deleted along with the account's records", async () => {
  await show(1, 2);
  await removeAccountData();
  await show(1, 2);
  // Two pictures in two runs make four downloads, as the stored ones were gone.
  expect(loads).toHaveBeenCalledTimes(4);
});

test('an image without a modification time stays cached until the list changes', async () => {
  images = { 1: undefined };
  await show(1);
  await show(1);
  expect(loads).toHaveBeenCalledTimes(1);
  // Image 1 is the same as before, but without a time of its own it depends on the list, which has
  // changed.
  images = { 1: undefined, 2: undefined };
  await show(1);
  expect(loads).toHaveBeenCalledTimes(2);
});

test('a picture downloaded before the list is cached with its version', async () => {
  // The list needs 150 ms and `settle` waits 100, so the picture is requested at 100 ms, before
  // the list arrives.
  listDelay = 150;
  await show(1);
  listDelay = 0;
  await show(1);
  expect(loads).toHaveBeenCalledTimes(1);
  // The changed time must lead to a new download, which shows that the picture was stored with the
  // version from the list.
  images = { 1: 'new' };
  expect(await show(1)).toEqual(['data:image/png;base64,new']);
});
