import * as Notifications from 'expo-notifications';
import { logger } from '@/core/logger';
import type { Fields } from '@/core/records';
import { isAndroid, isIos } from './device';
import type { PushListeners } from './pushTypes';

/** Also the `defaultChannel` in app.config.ts. */
const CHANNEL_ID = 'default';

export const isPushSupported = (): boolean => true;

const { AUTHORIZED } = Notifications.IosAuthorizationStatus;

function getData({
  request: { content, identifier, trigger },
}: Notifications.Notification): Fields {
  // On iOS, `content.data` holds only the payload's "body" key.
  const payload = trigger && 'payload' in trigger ? trigger.payload : undefined;
  return { notificationId: identifier, ...content.data, ...payload };
}

export async function removeAllDeliveredNotifications(): Promise<void> {
  await Notifications.dismissAllNotificationsAsync();
  // On iOS, the number on the app's icon stays otherwise.
  await Notifications.setBadgeCountAsync(0);
}

/** Also reports the tap that launched the app, once. Returns an unsubscribe function. */
export function subscribeToPush({ onNotification, onTokenChange }: PushListeners): () => void {
  const report = (notification: Notifications.Notification, isTap: boolean) => {
    if (isIos()) removeAllDeliveredNotifications().catch(logger.warn);
    onNotification({ data: getData(notification), foreground: !isTap, userInteraction: isTap });
  };
  const onResponse = (response: Notifications.NotificationResponse | null) => {
    if (response?.actionIdentifier !== Notifications.DEFAULT_ACTION_IDENTIFIER) return;
    Notifications.clearLastNotificationResponse();
    report(response.notification, true);
  };

  // The open app shows new messages and events itself.
  Notifications.setNotificationHandler({
    handleNotification: async () => ({
      shouldPlaySound: false,
      shouldSetBadge: false,
      shouldShowBanner: false,
      shouldShowList: false,
    }),
  });
  let lastToken: unknown;
  const subscriptions = [
    Notifications.addNotificationReceivedListener((notification) => report(notification, false)),
    Notifications.addNotificationResponseReceivedListener(onResponse),
    // Fires for every `registerDevice` too, not only for a new token.
    Notifications.addPushTokenListener(({ data }) => {
      if (data === lastToken) return;
      lastToken = data;
      onTokenChange();
    }),
  ];
  onResponse(Notifications.getLastNotificationResponse());
  return () => {
    for (const subscription of subscriptions) subscription.remove();
  };
}

/** Shows the system's prompt if needed. Android lists `channelName` in its settings. */
export async function requestPushPermission(
  channelName: string,
  canPrompt: boolean,
): Promise<void> {
  // Android 13 prompts only once the app has a channel.
  if (isAndroid()) {
    await Notifications.setNotificationChannelAsync(CHANNEL_ID, {
      importance: Notifications.AndroidImportance.HIGH,
      name: channelName,
    });
  }
  if (!canPrompt) return;
  await Notifications.requestPermissionsAsync({
    android: {},
    ios: { allowAlert: true, allowBadge: true, allowSound: true },
  });
}

export async function isPushPermitted(): Promise<boolean> {
  const { granted, ios } = await Notifications.getPermissionsAsync();
  // The higher statuses are provisional and ephemeral, which also allow delivery.
  return ios ? ios.status >= AUTHORIZED : granted;
}

/** Resolves with the APNs or FCM token. Rejects in a build without push credentials. */
export const registerDevice = async (): Promise<string> =>
  (await Notifications.getDevicePushTokenAsync()).data;

/**
 * Stops delivery, and resolves with whether the token is invalid for good: iOS hands out the same
 * one again. On Android this rejects without a network.
 */
export async function unregisterDevice(): Promise<boolean> {
  Notifications.clearLastNotificationResponse();
  await Notifications.unregisterForNotificationsAsync();
  return !isIos();
}
