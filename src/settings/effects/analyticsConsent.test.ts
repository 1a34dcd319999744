import { runSaga, stdChannel, type Task } from 'redux-saga';
import { rehydrateAppUserState, resetAppState } from '@/core/state/app';
import type { AnyAction } from '@/core/types';
import { analytics } from '@/platform/analytics';
import { TOGGLE_IS_PRIVACY_POLICY_ACCEPTED } from '../state/settingsModule';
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

/** The reducer has changed the flag when the workflow hears of it. */
function change(type: string, isAccepted: boolean) {
  isPrivacyPolicyAccepted = isAccepted;
  channel.put({ type });
}
const settle = () => new Promise((resolve) => setTimeout(resolve, 0));

async function countedAfter(type: string, isAccepted: boolean) {
  change(type, isAccepted);
  await settle();
  await analytics.logEvent('event');
  return analytics.getEvents().length;
}

it('counts each user only on his own consent', async () => {
  expect(await countedAfter(rehydrateAppUserState.type, true)).toBe(1);
  expect(await countedAfter(resetAppState.type, false)).toBe(0);
  expect(await countedAfter(rehydrateAppUserState.type, false)).toBe(0);
  expect(await countedAfter(TOGGLE_IS_PRIVACY_POLICY_ACCEPTED, true)).toBe(1);
  expect(await countedAfter(TOGGLE_IS_PRIVACY_POLICY_ACCEPTED, false)).toBe(0);
});

it('ends as the last of several quick changes of mind says', async () => {
  change(TOGGLE_IS_PRIVACY_POLICY_ACCEPTED, true);
  change(TOGGLE_IS_PRIVACY_POLICY_ACCEPTED, false);
  change(TOGGLE_IS_PRIVACY_POLICY_ACCEPTED, true);
  expect(await countedAfter(TOGGLE_IS_PRIVACY_POLICY_ACCEPTED, false)).toBe(0);
});

it('stops counting even when what was counted cannot be deleted', async () => {
  await countedAfter(rehydrateAppUserState.type, true);
  const counted = analytics.getEvents().length;
  jest.spyOn(analytics, 'reset').mockRejectedValueOnce(new Error('busy'));
  expect(await countedAfter(TOGGLE_IS_PRIVACY_POLICY_ACCEPTED, false)).toBe(counted);
});
