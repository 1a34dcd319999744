/*
 * Runs the wizard's saga in a small store and checks what the user would notice: the estimates,
 * whether the wizard appears, and the toast on closing. Each test gets a fresh store from
 * `createStore`, with its permissions received and notifications accepted before the wizard's own
 * actions are dispatched.
 */
import { controlFlagsResource } from '@/account/state/controlFlags';
import { selectToast } from '@/core/state/toast';
import { writeQueued } from '@/server/state/writes';
import { createFeatureStore } from '@/testing/testFeature';
import { createPushService } from '@/testing/testPush';
import {
  pushNotificationSettingsSlice,
  toggleIsPushNotificationsAccepted,
} from '../state/pushNotificationSettings';
import { ENABLED_WRITES } from '../state/pushNotificationSubscriptions';
import {
  hidePushNotificationWizard,
  pushNotificationWizardSlice,
  requestPerDayEstimates,
  selectPushNotificationWizardIsVisible,
  selectPushNotificationWizardPerDay,
  showPushNotificationWizard,
  userChangedSettings,
} from '../state/pushNotificationWizard';
import { pushNotificationWizardSaga } from './wizard';

function createStore(controlFlags: string[] = []) {
  const store = createFeatureStore(
    [controlFlagsResource, pushNotificationSettingsSlice, pushNotificationWizardSlice],
    pushNotificationWizardSaga,
  );
  store.dispatch(controlFlagsResource.receive({ controlFlags }));
  // The setting starts as false, so a single toggle accepts.
  store.dispatch(toggleIsPushNotificationsAccepted());
  return store;
}

test('estimates cover the permitted steps, and only an empty one is requested again', async () => {
  jest.useFakeTimers({ now: new Date('2024-05-10T13:30:00Z') });
  // Eight messages over seven days make 1.14 a day, which is rounded up to the 2 expected below.
  const service = createPushService({ textMessages: Array(8).fill({}) });
  const store = createStore(['messages']);
  for (let opening = 1; opening <= 2; opening += 1) {
    store.dispatch(requestPerDayEstimates());
    await jest.advanceTimersByTimeAsync(1000);
  }
  const interval = '2024-05-02T22:00:00Z/2024-05-10T21:59:59Z';
  const events = `objectEvents?limit=10000&eventTime-interval=${interval}&messageType=80000810,80002110,51100427,61100532`;
  // The first opening reads both categories. The second skips `messages`, whose estimate is 2, but
  // repeats the events, whose estimate is 0.
  expect(service.reads).toEqual([
    `textMessages/findTextMessagesByTime?limit=10000&time-interval=${interval}&type=TEXT`,
    events,
    events,
  ]);
  expect(selectPushNotificationWizardPerDay(store.getState())).toEqual({ general: 0, messages: 2 });
});

// The first two rows differ only in `welcomeWizard`, so that permission alone decides between
// them.
test.each([
  [['welcomeWizard', 'viewObject', 'viewMessage'], true],
  [['viewObject', 'viewMessage'], false],
  // No step would be left, and the tab bar would stay hidden.
  [['welcomeWizard'], false],
])('with the permissions %j the wizard shows: %s', (controlFlags, isVisible) => {
  const store = createStore(controlFlags);
  store.dispatch(showPushNotificationWizard({ withIntro: false }));
  expect(selectPushNotificationWizardIsVisible(store.getState())).toBe(isVisible);
});

test.each([
  ['aborted', false, false, ''],
  ['aborted', true, true, 'cvl_welcome_wizard_toast'],
  ['completed', true, true, ''],
  ['completed', true, false, 'cvl_welcome_wizard_toast_no_topics_enabled'],
] as const)(
  '%s, with intro: %s, with a topic on: %s, shows "%s"',
  (outcome, withIntro, isOn, toast) => {
    // No permission is needed here: `CRASH_DETECTION` belongs to the `general` category, which
    // everyone has, and does not require the heartbeat.
    const store = createStore();
    store.dispatch(showPushNotificationWizard({ withIntro }));
    // A queued write is enough for the topic to count as on or off, so no subscriptions have to be
    // loaded.
    store.dispatch(writeQueued(ENABLED_WRITES, 'CRASH_DETECTION', isOn));
    store.dispatch(userChangedSettings());
    store.dispatch(hidePushNotificationWizard(outcome));
    expect(selectToast(store.getState()).textKey).toBe(toast);
  },
);
