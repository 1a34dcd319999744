import { createModuleState } from '@/core/createModuleState';
import type { State } from '@/core/types';

interface PushNotificationStatus {
  /** This app's id at the service; empty until it has been looked up. */
  readonly appId: string;
  /** Why the device could not be registered. */
  readonly failure: 'previousUser' | 'request' | 'unavailable' | null;
  /** The system's permission; `null` until it has been read. */
  readonly isPermitted: boolean | null;
}

const status = createModuleState<PushNotificationStatus>({
  name: 'pushNotificationStatus',
  initialData: { appId: '', failure: null, isPermitted: null },
});

export const pushNotificationStatusSlice = status.slice;

export const receivePushNotificationAppId = status.createChange('appId');
export const changePushNotificationFailure = status.createChange('failure');
export const receivePushNotificationPermission = status.createChange('isPermitted');

export const selectPushNotificationAppId = status.createSelect('appId');
export const selectPushNotificationFailure = status.createSelect('failure');
export const selectPushNotificationPermission = status.createSelect('isPermitted');

/** A failed request does not count: it is retried, and the topics can be changed meanwhile. */
export function selectIsPushAvailable(state: State): boolean {
  const failure = selectPushNotificationFailure(state);
  return selectPushNotificationPermission(state) !== false && (!failure || failure === 'request');
}
