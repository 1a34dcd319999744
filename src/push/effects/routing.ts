import type { Action } from 'redux';
import { put, select, take, takeEvery, takeLatest } from 'typed-redux-saga';
import { type ActionOf, matchAny } from '@/core/defineAction';
import { logger } from '@/core/logger';
import { changeMessageModuleSelectedObjectId } from '@/messages/state/messagesModule';
import { requestTextMessages } from '@/messages/state/textMessages';
import { navigationService } from '@/navigation/model/navigationService';
import { inModule } from '@/navigation/state/currentModule';
import { routeNameChanged, selectAreTabsShown } from '@/navigation/state/navigation';
import { selectNavigationSelectedSorting } from '@/navigation/state/tabs';
import { requestObjectEventByEventIdSaga } from '@/notifications/effects/objectEvents';
import { changeNotificationsModuleSelectedEventId } from '@/notifications/state/notificationsModule';
import { diffObjectEvents, requestObjectEventByEventId } from '@/notifications/state/objectEvents';
import { resetObjectEventsSmartFilter } from '@/notifications/state/objectEventsSmartFilter';
import { createSelectObjectByObjectId } from '@/objects/state/enrichedObjects';
import { objectsResource } from '@/objects/state/objects';
import { requestOrderByOrderIdSaga } from '@/orders/effects/orders';
import { changeOrdersModuleSelectedOrderId } from '@/orders/state/ordersModule';
import type { GeneralizedNotification } from '../model/notifications';
import { findTopic } from '../model/topics';
import { receivePushNotification } from '../state/pushNotificationDevice';
import { hidePushNotificationWizard } from '../state/pushNotificationWizard';

function* openEvent({ eventId }: GeneralizedNotification) {
  // The list under the details has to contain the event.
  if (eventId) yield* put(inModule('notifications', resetObjectEventsSmartFilter()));
  const event = yield* requestObjectEventByEventIdSaga(requestObjectEventByEventId(eventId));
  if (event) yield* put(diffObjectEvents([event]));
  yield* put(changeNotificationsModuleSelectedEventId(event ? eventId : ''));
  if (event) navigationService.navigate('notifications/details', { eventId });
  else navigationService.navigateToMain('notifications');
}

function* openConversation({ objectId }: GeneralizedNotification) {
  const selectObject = createSelectObjectByObjectId(objectId);
  if (objectId) {
    yield* put(requestTextMessages());
    // After a cold start the fleet may be missing or out of date.
    if (!(yield* select(selectObject))) {
      const { error, notModified, receive, refresh } = objectsResource;
      yield* put(refresh());
      yield* take(matchAny(receive, notModified, error));
    }
  }
  const object = yield* select(selectObject);
  yield* put(changeMessageModuleSelectedObjectId(object ? objectId : ''));
  if (object) navigationService.navigate('messages/details', { objectId });
  else navigationService.navigateToMain('messages');
}

function* openOrder({ orderId }: GeneralizedNotification) {
  const order = yield* requestOrderByOrderIdSaga({ orderId });
  yield* put(changeOrdersModuleSelectedOrderId(order ? orderId : ''));
  if (order) navigationService.navigate('orders/details', { orderId });
  else navigationService.navigateToMain('orders');
}

const OPEN = { messages: openConversation, notifications: openEvent, orders: openOrder };

function* openNotification({ notification }: ActionOf<typeof receivePushNotification>) {
  const { opens = 'notifications' } = findTopic(notification.topic) ?? {};
  while (!(yield* select(selectAreTabsShown))) yield* take(routeNameChanged.match);
  if (!(yield* select(selectNavigationSelectedSorting)).includes(opens)) return;
  yield* put(hidePushNotificationWizard());
  yield* OPEN[opens](notification);
}

function getDefect({ notificationId, topic }: GeneralizedNotification): string | undefined {
  if (!notificationId) return 'Missing notificationId';
  return findTopic(topic) ? undefined : `Unhandled topic: ${topic}`;
}

const isValidTap = (action: Action): action is ActionOf<typeof receivePushNotification> =>
  receivePushNotification.match(action) &&
  action.notification.isTapped &&
  !getDefect(action.notification);

/** Opens what a tapped notification is about. Only another tap interrupts that. */
export function* notificationRoutingSaga() {
  yield* takeLatest(isValidTap, openNotification);
  yield* takeEvery(receivePushNotification.match, ({ notification }) => {
    const defect = getDefect(notification);
    if (defect) logger.warn(`Push Notifications: ${defect}`);
  });
}
