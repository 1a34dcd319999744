import { isProduction } from '@/core/config';
import { exposeToTests } from './exposeToTests';
import type { PushListeners, ReceivedNotification } from './pushTypes';

let listeners: PushListeners | undefined;

/** The service cannot push to browsers; the stand-in is for development and end-to-end tests. */
export const isPushSupported = (): boolean => !isProduction();

const push = {
  isPermitted: true,
  isRegistered: false,
  token: 'browser-push-token',
  deliver(notification: ReceivedNotification): void {
    if (push.isRegistered) listeners?.onNotification(notification);
  },
};

exposeToTests('push', push);

export async function removeAllDeliveredNotifications(): Promise<void> {}

export function subscribeToPush(newListeners: PushListeners): () => void {
  listeners = newListeners;
  return () => {
    listeners = undefined;
  };
}

export async function requestPushPermission(
  _channelName: string,
  _canPrompt: boolean,
): Promise<void> {}

export const isPushPermitted = async (): Promise<boolean> => push.isPermitted;

export async function registerDevice(): Promise<string> {
  if (!isPushSupported()) throw new Error('Browsers cannot receive push notifications');
  push.isRegistered = true;
  return push.token;
}

export async function unregisterDevice(): Promise<boolean> {
  push.isRegistered = false;
  return true;
}
