/*
 * Reads the push subscriptions and writes the user's changes to them, topic by topic. Both kinds
 * of write first find the topic's subscriptions, reading them again when the store has none, then
 * send their requests and ask for a refresh. That refresh goes through the same watcher as other
 * reads, so the latest read replaces an earlier one. While notifications are not accepted, a read
 * ends as cancelled before any request is made.
 */
import {
  all,
  call,
  put,
  type SagaGenerator,
  select,
  take,
  takeEvery,
  takeLatest,
} from 'typed-redux-saga';
import { type ActionOf, matchAny } from '@/core/defineAction';
import { logger } from '@/core/logger';
import { isEqual } from '@/core/records';
import { matchReadEnd } from '@/core/resource/actions';
import { createSagas, type Outcome } from '@/server/effects/createSagas';
import { writeSaga } from '@/server/effects/writeSaga';
import { SessionEndedError } from '@/server/model/errors';
import { resolveRequest } from '@/server/state/defineResource';
import type { PushNotificationSubscription, PushTopics } from '@/vocabulary/pushNotifications';
import { getUpdatePayload, type Limit } from '../model/subscriptions';
import { selectIsPushNotificationsAccepted } from '../state/pushNotificationSettings';
import { selectPushNotificationAppId } from '../state/pushNotificationStatus';
import {
  ENABLED_WRITES,
  LIMIT_WRITES,
  limitTopic,
  pushNotificationSubscriptionsResource as resource,
  selectIsStoredEnabled,
  selectStoredLimit,
  selectSubscriptions,
  switchTopics,
} from '../state/pushNotificationSubscriptions';
import { lookUpAppId } from './lookups';

const { postSaga, putSaga, requestSaga } = createSagas(resource);

function* fetchSubscriptions() {
  // The read must still end with an action: `refetch` waits for one, and takes `cancelled` to mean
  // that the subscriptions are unknown.
  if (!(yield* select(selectIsPushNotificationsAccepted))) {
    yield* put(resource.cancelled());
    return;
  }
  try {
    yield* lookUpAppId();
    // Only a newer request cancels this one, and `refetch` must go on to wait for that.
    yield* requestSaga({}, () => true);
  } catch (error) {
    logger.warn(error);
    if (error instanceof SessionEndedError) return;
    // Also covers a failed app id lookup, so that a waiting `refetch` can return false. The key is
    // resolved from the same empty parameters that `requestSaga` gets.
    yield* put(resource.error(resolveRequest(resource, {}, yield* select()).requestKey));
  }
}

/** Returns whether the store now holds what the service has. Concurrent callers share a request. */
function* refetch(): SagaGenerator<boolean> {
  yield* put(resource.refresh());
  const outcome = yield* take(matchReadEnd(resource));
  return !matchAny(resource.cancelled, resource.error)(outcome);
}

/**
 * Turns a reported error into a thrown one, so that a write stops there and skips its closing
 * refresh.
 */
function throwOnError({ error }: Outcome): void {
  if (error) throw error;
}

/**
 * Runs one request after the other. If the second of three fails, the first stays changed and the
 * third is not sent. An empty list sends nothing.
 */
function* update(subscriptions: readonly PushNotificationSubscription[], payload: object) {
  for (const { pushNotificationSubscriptionId } of subscriptions) {
    throwOnError(yield* putSaga({ payload, routeSuffix: [pushNotificationSubscriptionId] }));
  }
}

/** A missing record may exist after all: created on another device, or by a request whose response was lost. */
function* findSubscriptions(topic: PushTopics) {
  const isKnown = (yield* select(selectSubscriptions, topic)).length > 0;
  // Throwing here keeps an unanswered read from passing for "no subscription", which would make
  // switching on create a second one.
  if (!isKnown && !(yield* refetch())) throw new Error('Push Notifications: Subscriptions unknown');
  return yield* select(selectSubscriptions, topic);
}

const switchTopic = (topic: PushTopics, value: boolean) =>
  writeSaga<boolean>({
    resourceName: ENABLED_WRITES,
    id: topic,
    value,
    *send(enabled) {
      logger.info(
        `Push Notifications: ${enabled ? 'Enable' : 'Disable'} subscription for topic: `,
        topic,
      );
      const subscriptions = yield* findSubscriptions(topic);
      // With two records, switching on updates the first only, while switching off updates both.
      // With none, switching on creates one and switching off sends nothing.
      if (enabled && subscriptions.length === 0) {
        const pushNotificationAppId = yield* select(selectPushNotificationAppId);
        throwOnError(yield* postSaga({ payload: { pushNotificationAppId, topicType: topic } }));
      } else {
        yield* update(enabled ? subscriptions.slice(0, 1) : subscriptions, { enabled });
      }
      // Also replaces a read in flight, whose response may predate the write.
      yield* put(resource.refresh());
      return yield* select(selectIsStoredEnabled, topic);
    },
    *read() {
      return (yield* refetch()) ? yield* select(selectIsStoredEnabled, topic) : undefined;
    },
  });

const limitTopicSaga = ({ limit: value, topic }: ActionOf<typeof limitTopic>) =>
  writeSaga<Limit>({
    resourceName: LIMIT_WRITES,
    id: topic,
    value,
    *send(limit) {
      const subscriptions = yield* findSubscriptions(topic);
      if (subscriptions.length === 0)
        throw new Error(`Push Notifications: No subscription to ${topic}`);
      yield* update(subscriptions, getUpdatePayload(limit));
      yield* put(resource.refresh());
      return limit;
    },
    *read(limit) {
      // A limit that differs from the requested one is reported like a failed read, as
      // `undefined`.
      const isStored =
        (yield* refetch()) && isEqual(yield* select(selectStoredLimit, topic), limit);
      return isStored ? limit : undefined;
    },
  });

export function* pushNotificationSubscriptionsSaga() {
  yield* takeLatest(
    matchAny(resource.request, resource.refresh, resource.schedule),
    fetchSubscriptions,
  );
  yield* takeEvery(switchTopics.match, function* ({ enabled, topics }) {
    // The topics are switched side by side, each as a write with its own id.
    yield* all(topics.map((topic) => call(switchTopic, topic, enabled)));
  });
  yield* takeEvery(limitTopic.match, limitTopicSaga);
}
