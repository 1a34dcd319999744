import { createModuleState } from '@/core/createModuleState';
import { defineAction } from '@/core/defineAction';
import type { GeneralizedNotification } from '../model/notifications';

/** The user whose notifications the service may be sending to this device. */
export interface DeviceOwner {
  /** Absent until the service has created the registration. */
  readonly registrationId?: string;
  readonly token: string;
  readonly userKey: string;
  /** When the registration expires by itself. */
  readonly validTo: string;
}

export const refreshPushNotificationRegistration = defineAction(
  'pushNotificationRegistrations/REFRESH_PUSH_NOTIFICATION_REGISTRATION',
);
export const receivePushNotification = defineAction(
  'pushNotificationMessage/RECEIVE',
  (notification: GeneralizedNotification) => ({ notification }),
);

/** Outlives sign-out, which may not be able to delete the registration. */
const device = createModuleState<{ hasAskedSystem: boolean; owner: DeviceOwner | null }>({
  name: 'pushNotificationDevice',
  initialData: { hasAskedSystem: false, owner: null },
  cache: { scope: 'device' },
});

export const pushNotificationDeviceSlice = device.slice;
export const changeHasAskedSystem = device.createChange('hasAskedSystem');
export const selectHasAskedSystem = device.createSelect('hasAskedSystem');
export const changeDeviceOwner = device.createChange('owner');
export const selectDeviceOwner = device.createSelect('owner');

/** The token that was last registered, to find its registration after the system has replaced it. */
const deviceToken = createModuleState({
  name: 'pushNotificationDeviceToken',
  initialData: { token: '' },
  cache: { scope: 'user' },
});

export const pushNotificationDeviceTokenSlice = deviceToken.slice;
export const receivePushNotificationDeviceToken = deviceToken.createChange('token');
export const selectPushNotificationDeviceTokenToken = deviceToken.createSelect('token');
