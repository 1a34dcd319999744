/*
 * Runs the chassis saga against a fetch that does not answer by itself: a request is parked in
 * `questions` until `answer` resolves it by its place. So the tests can settle requests in any
 * order and look at the store in between. `ask` and `answer` advance the fake timers by zero,
 * which lets the pending promise steps of the saga run before the expectations.
 */
import { createFeatureStore } from '@/testing/testFeature';
import { createResponse } from '@/testing/testService';
import {
  chassisReducer,
  createSelectChassiByObjectId,
  createSelectChassisIsAwaited,
  requestChassisByObjectId,
} from '../state/chassis';
import { chassisSaga } from './chassis';

/** The questions that wait for their answer, in their order. */
let questions: { objectId: string; answer: (response: Response) => void }[];
let store: ReturnType<typeof createFeatureStore>;

const ask = async (...objectIds: string[]) => {
  for (const objectId of objectIds) store.dispatch(requestChassisByObjectId(objectId));
  await jest.advanceTimersByTimeAsync(0);
};
const answer = async (place: number, response: Parameters<typeof createResponse>[0]) => {
  questions[place]?.answer(createResponse(response));
  await jest.advanceTimersByTimeAsync(0);
};
const getAxles = (objectId: string) =>
  createSelectChassiByObjectId(objectId)(store.getState())?.axles?.length;
const isAwaited = (objectId: string) => createSelectChassisIsAwaited(objectId)(store.getState());

beforeEach(() => {
  jest.useFakeTimers();
  questions = [];
  global.fetch = ((url: string) =>
    new Promise((resolve) => {
      // The id is cut from the URL as it was sent, still encoded.
      questions.push({ answer: resolve, objectId: url.split('/chassis/')[1] ?? url });
    })) as typeof fetch;
  store = createFeatureStore(chassisReducer, chassisSaga);
});

test('each object is awaited until it has its own answer, whatever becomes of the others', async () => {
  await ask('tractor', 'trailer', 'car', 'a/../b', '');
  // Five ids were asked for, but four requests go out: the last id is refused before the fetch.
  // The slashes in 'a/../b' are encoded, so that an id cannot change the path.
  expect(questions.map(({ objectId }) => objectId)).toEqual([
    'tractor',
    'trailer',
    'car',
    'a%2F..%2Fb',
  ]);
  await answer(1, { status: 403 });
  expect([isAwaited('tractor'), isAwaited('trailer')]).toEqual([true, false]);
  await answer(0, { body: { axles: [{}, {}], objectId: 'tractor' } });
  // A 404 counts as an answer without data, while the 403 above took the error path; both end the
  // waiting.
  await answer(2, { status: 404 });
  expect(['tractor', 'trailer', 'car'].map(isAwaited)).toEqual([false, false, false]);
  expect(['tractor', 'trailer', 'car'].map(getAxles)).toEqual([2, undefined, undefined]);
});

test('an answer that was long on its way does not replace a newer one', async () => {
  await ask('truck', 'truck');
  // Question 2 is answered first and noted as the newest. Question 1 then fails the check 1 > 2
  // and is dropped, so three axles remain.
  await answer(1, { body: { axles: [{}, {}, {}], objectId: 'truck' } });
  await answer(0, { body: { axles: [{}], objectId: 'truck' } });
  expect(getAxles('truck')).toBe(3);
});
