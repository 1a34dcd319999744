import type { Action } from 'redux';
import {
  delay,
  fork,
  join,
  put,
  race,
  type SagaGenerator,
  select,
  take,
  takeEvery,
  takeLatest,
} from 'typed-redux-saga';
import type { ActionOf } from '@/core/defineAction';
import { logger } from '@/core/logger';
import { matchReadEnd } from '@/core/resource/actions';
import type { State } from '@/core/types';
import { changeMessageModuleSelectedObjectId } from '@/messages/state/messagesModule';
import { refreshTextMessages } from '@/messages/state/textMessages';
import { navigationService } from '@/navigation/model/navigationService';
import { inModule } from '@/navigation/state/currentModule';
import { routeNameChanged, selectAreTabsShown } from '@/navigation/state/navigation';
import { selectNavigationSelectedSorting } from '@/navigation/state/tabs';
import { requestObjectEventByEventIdSaga } from '@/notifications/effects/objectEvents';
import { changeNotificationsModuleSelectedEventId } from '@/notifications/state/notificationsModule';
import {
  createSelectObjectEventByEventId,
  diffObjectEvents,
  requestObjectEventByEventId,
} from '@/notifications/state/objectEvents';
import { resetObjectEventsSmartFilter } from '@/notifications/state/objectEventsSmartFilter';
import { createSelectObjectByObjectId } from '@/objects/state/enrichedObjects';
import { objectsResource } from '@/objects/state/objects';
import { requestOrderByOrderIdSaga } from '@/orders/effects/orders';
import { createSelectOrderByOrderId } from '@/orders/state/orders';
import { changeOrdersModuleSelectedOrderId } from '@/orders/state/ordersModule';
import type { GeneralizedNotification } from '../model/notifications';
import { findTopic } from '../model/topics';
import { receivePushNotification } from '../state/pushNotificationDevice';
import { hidePushNotificationWizard } from '../state/pushNotificationWizard';

/** How long a tap waits for an unknown record. After that, the details screen shows the progress. */
const MAX_WAIT = 1500;

/** Fetches a record. Returns whether to open its details: not if it is known to be missing. */
function* fetchToOpen(
  selectRecord: (state: State) => unknown,
  request: () => SagaGenerator<unknown>,
): SagaGenerator<boolean> {
  const task = yield* fork(request);
  if (yield* select(selectRecord)) return true;
  const { isLate = false } = yield* race({ isLate: delay(MAX_WAIT), response: join(task) });
  return isLate || Boolean(yield* select(selectRecord));
}

function* openEvent({ eventId }: GeneralizedNotification) {
  // The list under the details has to contain the event.
  if (eventId) yield* put(inModule('notifications', resetObjectEventsSmartFilter()));
  const selectEvent = createSelectObjectEventByEventId(eventId);
  const canOpen = yield* fetchToOpen(selectEvent, () =>
    requestObjectEventByEventIdSaga(requestObjectEventByEventId(eventId)),
  );
  const event = yield* select(selectEvent);
  if (event) yield* put(diffObjectEvents([event]));
  yield* put(changeNotificationsModuleSelectedEventId(canOpen ? eventId : ''));
  if (canOpen) navigationService.navigate('notifications/details', { eventId });
  else navigationService.navigateToMain('notifications');
}

function* openConversation({ notificationId, objectId }: GeneralizedNotification) {
  const selectObject = createSelectObjectByObjectId(objectId);
  if (objectId) yield* put(refreshTextMessages());
  const canOpen = yield* fetchToOpen(selectObject, function* () {
    if (!objectId || (yield* select(selectObject))) return;
    // After a cold start the fleet may be missing or out of date.
    yield* put(objectsResource.request());
    yield* take(matchReadEnd(objectsResource));
  });
  yield* put(changeMessageModuleSelectedObjectId(canOpen ? objectId : ''));
  if (canOpen) navigationService.navigate('messages/details', { notificationId, objectId });
  else navigationService.navigateToMain('messages');
}

function* openOrder({ orderId }: GeneralizedNotification) {
  const canOpen = yield* fetchToOpen(createSelectOrderByOrderId(orderId), () =>
    requestOrderByOrderIdSaga({ orderId }),
  );
  yield* put(changeOrdersModuleSelectedOrderId(canOpen ? orderId : ''));
  if (canOpen) navigationService.navigate('orders/details', { orderId });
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
