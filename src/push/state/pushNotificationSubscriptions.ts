/*
 * Reads a user's push subscriptions from a polled resource, defines the actions that ask for a
 * change, and merges both into what the screens show. For a switch or a limit, the pending write
 * of the topic comes first and the stored record second, so the user's choice shows before its
 * write has ended. The category selectors build on the topic selectors and so follow pending
 * writes too.
 */
import { createSelector } from 'reselect';
import { defineAction } from '@/core/defineAction';
import type { State } from '@/core/types';
import { ROUTES } from '@/server/model/routes';
import { defineResource } from '@/server/state/defineResource';
import { createSelectPendingValue } from '@/server/state/writes';
import {
  type PushTopics,
  pushNotificationSubscriptionPropType,
} from '@/vocabulary/pushNotifications';
import { getLimit, isLimited, type Limit, NO_LIMIT } from '../model/subscriptions';
import type { Category, Topic } from '../model/topics';
import { selectIsPushNotificationsAccepted } from './pushNotificationSettings';
import { selectPushNotificationAppId } from './pushNotificationStatus';

export const pushNotificationSubscriptionsResource = defineResource({
  name: 'pushNotificationSubscriptions',
  key: 'pushNotificationSubscriptionId',
  schema: pushNotificationSubscriptionPropType,
  route: ROUTES.PUSH_NOTIFICATION_SUBSCRIPTIONS,
  // The request names this app's id, and `selectSubscriptions` compares the id once more, so a
  // record with another id would not count.
  query: (state) => ({ pushNotificationAppId: selectPushNotificationAppId(state) }),
  permission: selectIsPushNotificationsAccepted,
  customSaga: true,
  poll: { interval: 60_000, modules: ['settings'] },
});

const { createSelectResult, name, selectData } = pushNotificationSubscriptionsResource;

/** The write queues, by topic. */
export const ENABLED_WRITES = name;
export const LIMIT_WRITES = `${name}Limits`;

/**
 * Carries the topic identifiers only, and one value for all of them.
 */
export const switchTopics = defineAction(
  'pushNotificationSubscriptions/SWITCH_TOPICS',
  (topics: readonly Topic[], enabled: boolean) => ({
    enabled,
    topics: topics.map(({ topic }) => topic),
  }),
);
export const limitTopic = defineAction(
  'pushNotificationSubscriptions/LIMIT_TOPIC',
  (topic: PushTopics, limit: Limit) => ({ limit, topic }),
);

const selectResult = createSelectResult();
/** The switches would all read as off. */
export const selectHaveSubscriptionsFailed = (state: State) =>
  selectIsPushNotificationsAccepted(state) && selectResult(state).status === 'failed';

/** This app's records for a topic. The service allows duplicates, and each of them delivers. */
export const selectSubscriptions = createSelector(
  [selectData, selectPushNotificationAppId, (_: State, topic: PushTopics) => topic],
  (subscriptions, appId, topic) =>
    Object.values(subscriptions).filter(
      ({ pushNotificationAppId, topicType }) =>
        pushNotificationAppId === appId && topicType === topic,
    ),
);

/**
 * One enabled duplicate is enough: records with false and true read as on.
 */
export const selectIsStoredEnabled = (state: State, topic: PushTopics): boolean =>
  selectSubscriptions(state, topic).some(({ enabled }) => enabled);

/**
 * Looks at the first record; a topic without a record has no limit.
 */
export const selectStoredLimit = createSelector([selectSubscriptions], ([subscription]) =>
  subscription ? getLimit(subscription) : NO_LIMIT,
);

/**
 * Callers fall back with `??`, not `||`, so a pending false wins over a stored true.
 */
const selectPendingEnabled = createSelectPendingValue<boolean>(ENABLED_WRITES);
const selectPendingLimit = createSelectPendingValue<Limit>(LIMIT_WRITES);

/** What the user last chose, until its write has ended; then what the service has. */
export const selectIsTopicEnabled = (state: State, topic: PushTopics): boolean =>
  selectPendingEnabled(topic)(state) ?? selectIsStoredEnabled(state, topic);

export const selectTopicLimit = (state: State, topic: PushTopics): Limit =>
  selectPendingLimit(topic)(state) ?? selectStoredLimit(state, topic);

export const selectIsCategoryEnabled = (state: State, { topics }: Category): boolean =>
  topics.some(({ topic }) => selectIsTopicEnabled(state, topic));

/** Whether a category is only partly enabled, or limited to some vehicles. */
export function selectIsCategoryFiltered(state: State, category: Category): boolean {
  const isEnabled = selectIsCategoryEnabled(state, category);
  // A single topic that is off gets no mark, even if it has a limit. With two or more topics, a
  // limit still counts while all are off.
  if (!isEnabled && category.topics.length === 1) return false;
  // With two unlimited topics, one on and one off, the second test matches the one that is off.
  // With both off neither test matches.
  return category.topics.some(
    ({ topic }) =>
      isLimited(selectTopicLimit(state, topic)) ||
      (isEnabled && !selectIsTopicEnabled(state, topic)),
  );
}
