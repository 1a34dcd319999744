import { runSaga, stdChannel, type Task } from 'redux-saga';
import { rehydrateAppUserState, resetAppState } from '@/core/state/app';
import { toggleIsPrivacyPolicyAccepted } from '@/core/state/settingsModule';
import type { AnyAction } from '@/core/types';
import { analytics } from '@/platform/analytics';
import { analyticsConsentSaga } from './analyticsConsent';

let isPrivacyPolicyAccepted = false;
let channel = stdChannel<AnyAction>();
let task: Task;

beforeEach(() => {
  channel = stdChannel<AnyAction>();
  const getState = () => ({ settingsModule: { data: { isPrivacyPolicyAccepted } } });
  task = runSaga({ channel, getState }, analyticsConsentSaga);
});
afterEach(() => task.cancel());

/** The reducer runs before the saga sees the action. */
function change(type: string, isAccepted: boolean) {
  isPrivacyPolicyAccepted = isAccepted;
  channel.put({ type });
}
const settle = () => new Promise((resolve) => setTimeout(resolve, 0));

async function eventCountAfter(type: string, isAccepted: boolean) {
  change(type, isAccepted);
  await settle();
  await analytics.logEvent('event');
  return analytics.getEvents().length;
}

it('tracks each user only with their own consent', async () => {
  expect(await eventCountAfter(rehydrateAppUserState.type, true)).toBe(1);
  expect(await eventCountAfter(resetAppState.type, false)).toBe(0);
  expect(await eventCountAfter(rehydrateAppUserState.type, false)).toBe(0);
  expect(await eventCountAfter(toggleIsPrivacyPolicyAccepted.type, true)).toBe(1);
  expect(await eventCountAfter(toggleIsPrivacyPolicyAccepted.type, false)).toBe(0);
});

it('the last of several quick changes wins', async () => {
  change(toggleIsPrivacyPolicyAccepted.type, true);
  change(toggleIsPrivacyPolicyAccepted.type, false);
  change(toggleIsPrivacyPolicyAccepted.type, true);
  expect(await eventCountAfter(toggleIsPrivacyPolicyAccepted.type, false)).toBe(0);
});

it('stops tracking even if the collected data cannot be deleted', async () => {
  await eventCountAfter(rehydrateAppUserState.type, true);
  const counted = analytics.getEvents().length;
  jest.spyOn(analytics, 'reset').mockRejectedValueOnce(new Error('busy'));
  expect(await eventCountAfter(toggleIsPrivacyPolicyAccepted.type, false)).toBe(counted);
});
