import { controlFlagsResource } from '@/account/state/controlFlags';
import type { Fields } from '@/core/records';
import { selectToast } from '@/core/state/toast';
import type { AnyAction, State } from '@/core/types';
import { objectGroupObjectsResource } from '@/objects/state/objectGroupObjects';
import { objectGroupsResource } from '@/objects/state/objectGroups';
import { objectsResource } from '@/objects/state/objects';
import { createFeatureStore } from '@/testing/testFeature';
import { createPushService } from '@/testing/testPush';
import { CATEGORIES } from '../model/topics';
import { selectCategories } from '../state/categories';
import {
  pushNotificationSettingsSlice,
  toggleIsPushNotificationsAccepted,
} from '../state/pushNotificationSettings';
import { pushNotificationStatusSlice } from '../state/pushNotificationStatus';
import {
  limitTopic,
  pushNotificationSubscriptionsResource as resource,
  selectHaveSubscriptionsFailed,
  selectIsCategoryFiltered,
  selectIsTopicEnabled,
  switchTopics,
} from '../state/pushNotificationSubscriptions';
import { selectTopicCoverage } from '../state/topicCoverage';
import { pushNotificationSubscriptionsSaga } from './subscriptions';

const AREAS = [{ title: '', topic: 'AREA_FENCING' }] as const;
const TIRES = [{ title: '', topic: 'TPMS_EVENT' }] as const;

function setUp(...subscriptions: Fields[]) {
  jest.useFakeTimers();
  const service = createPushService({
    pushNotificationSubscriptions: subscriptions.map((fields, index) => ({
      enabled: true,
      pushNotificationAppId: 'pa1',
      pushNotificationSubscriptionId: `s${index}`,
      topicType: 'AREA_FENCING',
      ...fields,
    })),
  });
  const store = createFeatureStore(
    [controlFlagsResource, pushNotificationSettingsSlice, pushNotificationStatusSlice, resource],
    pushNotificationSubscriptionsSaga,
  );
  store.dispatch(toggleIsPushNotificationsAccepted());
  const play = async (...actions: AnyAction[]) => {
    for (const action of actions) store.dispatch(action);
    await jest.advanceTimersByTimeAsync(5000);
  };
  return { play, service, store };
}

test('quick presses neither lose a write nor create a duplicate', async () => {
  const { play, service } = setUp();
  await play(resource.schedule());
  await play(
    switchTopics(AREAS, true),
    switchTopics(TIRES, true),
    switchTopics(AREAS, true),
    switchTopics(TIRES, false),
  );
  expect(service.writes).toEqual([
    ['POST', { pushNotificationAppId: 'pa1', topicType: 'AREA_FENCING' }],
    ['POST', { pushNotificationAppId: 'pa1', topicType: 'TPMS_EVENT' }],
    ['PUT', 'new1', { enabled: false }],
  ]);
});

test('switching off reaches every record of the topic, but not those of other apps', async () => {
  const { play, service } = setUp({}, { pushNotificationAppId: 'other' }, {});
  await play(switchTopics(AREAS, false));
  expect(service.writes).toEqual([
    ['PUT', 's0', { enabled: false }],
    ['PUT', 's2', { enabled: false }],
  ]);
});

test('a category leaves out the topics that the user has no permission for', async () => {
  const { play, service, store } = setUp();
  await play(...selectCategories(store.getState()).map(({ topics }) => switchTopics(topics, true)));
  expect(service.writes).toMatchObject([
    ['POST', { topicType: 'CRASH_DETECTION' }],
    ['POST', { topicType: 'POWER_DISCONNECTED' }],
  ]);
});

test.each([
  ['refused', false, 'cvl_an_error_occurred'],
  ['lost', true, ''],
] as const)(
  'after a %s write the switch shows what the service has',
  async (fault, isEnabled, toast) => {
    const { play, service, store } = setUp();
    service.writeFault = fault;
    await play(switchTopics(AREAS, true));
    expect(selectIsTopicEnabled(store.getState(), 'AREA_FENCING')).toBe(isEnabled);
    expect(selectToast(store.getState()).textKey).toBe(toast);
    expect(service.writes).toHaveLength(1);
  },
);

test('the limits of two topics are both saved, and an empty group is not "all vehicles"', async () => {
  const { play, service, store } = setUp({}, { topicType: 'TPMS_EVENT' });
  await play(
    limitTopic('AREA_FENCING', { objectGroupIds: ['g1'], objectIds: [] }),
    limitTopic('TPMS_EVENT', { objectGroupIds: [], objectIds: ['o1'] }),
  );
  expect(service.writes).toEqual([
    ['PUT', 's0', { objectGroups: [{ objectGroupId: 'g1' }], objects: [] }],
    ['PUT', 's1', { objectGroups: [], objects: [{ objectId: 'o1' }] }],
  ]);
  const fleet = [objectGroupObjectsResource, objectGroupsResource, objectsResource].map(
    ({ name, receive, reducer }) => [name, reducer(undefined, receive([], null, null, 'all'))],
  );
  const getCoverage = (state: State) => selectTopicCoverage(state, 'AREA_FENCING');
  expect(getCoverage(store.getState())).toBe('unknown');
  expect(getCoverage({ ...store.getState(), ...Object.fromEntries(fleet) })).toEqual({
    count: 0,
    total: 0,
  });
});

test('a failed lookup of the app is reported, and nothing is written', async () => {
  const { play, service, store } = setUp();
  service.records.pushNotificationApps = [];
  await play(switchTopics(AREAS, true));
  expect(selectHaveSubscriptionsFailed(store.getState())).toBe(true);
  expect(service.writes).toEqual([]);
});

test('a read that was skipped while push was off does not count as failed', async () => {
  const { play, store } = setUp();
  await play(toggleIsPushNotificationsAccepted(), resource.schedule());
  store.dispatch(toggleIsPushNotificationsAccepted());
  expect(selectHaveSubscriptionsFailed(store.getState())).toBe(false);
});

const objects = [{ objectId: 'o1' }];

test.each([
  ['areas', [{}], false],
  ['areas', [{ objects }], true],
  ['areas', [{ enabled: false, objects }], false],
  ['orders', [{ topicType: 'ORDER_STATUS' }], true],
  ['orders', [{ topicType: 'ORDER_STATUS' }, { topicType: 'ORDER_ARRIVAL' }], false],
  ['orders', [{ enabled: false, objects, topicType: 'ORDER_STATUS' }], true],
])('%s with %j is marked as filtered: %s', async (categoryId, subscriptions, isFiltered) => {
  const { play, store } = setUp(...subscriptions);
  await play(resource.schedule());
  const category = CATEGORIES.find(({ id }) => id === categoryId);
  expect(category && selectIsCategoryFiltered(store.getState(), category)).toBe(isFiltered);
});
