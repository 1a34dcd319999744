/*
 * Switches the motion detection of one object against a fetch that plays a small server: GET tells
 * the value of `enabled`, and a command changes it unless `isRefused` is set. `choose` dispatches
 * a choice, checks that it is pending at once and no longer after a second, and gives the value
 * that the store then holds.
 */
import { selectToast } from '@/core/state/toast';
import { createFeatureStore } from '@/testing/testFeature';
import { createResponse } from '@/testing/testService';
import {
  changeMotionDetection,
  createSelectObjectMotionDetectionByObjectId,
  createSelectPendingMotionDetection,
  objectMotionDetectionsResource,
} from '../state/objectMotionDetections';
import { objectMotionDetectionsSaga } from './objectMotionDetections';

test('sends each choice, even after a rejected one', async () => {
  jest.useFakeTimers();
  const commands: string[] = [];
  let enabled = false;
  let isRefused = true;
  global.fetch = (async (url: string, { method }: RequestInit) => {
    if (method === 'GET') return createResponse({ body: { enabled } });
    const verb = url.split('/objects/a/motionDetection/')[1] ?? url;
    // Noted before the refusal, so `commands` holds the refused ones too.
    commands.push(verb);
    if (isRefused) return createResponse({ status: 403 });
    enabled = verb === 'enable';
    return createResponse();
  }) as typeof fetch;

  const store = createFeatureStore([objectMotionDetectionsResource], objectMotionDetectionsSaga);
  const choose = async (isOn: boolean) => {
    store.dispatch(changeMotionDetection('a', isOn));
    expect(createSelectPendingMotionDetection('a')(store.getState())).toBe(isOn);
    await jest.advanceTimersByTimeAsync(1000);
    expect(createSelectPendingMotionDetection('a')(store.getState())).toBeUndefined();
    return createSelectObjectMotionDetectionByObjectId('a')(store.getState())?.enabled;
  };

  expect(await choose(true)).toBe(false);
  expect(selectToast(store.getState()).textKey).toBe('cvl_an_error_occurred');
  isRefused = false;
  // The same choice as before must reach the server again, hence 'enable' twice in the list below.
  expect(await choose(true)).toBe(true);
  expect(await choose(false)).toBe(false);
  expect(commands).toEqual(['enable', 'enable', 'disable']);
});
