import { call, put, type SagaGenerator, select } from 'typed-redux-saga';
import { config, isTestBuild } from '@/core/config';
import { isArray } from '@/core/lists';
import { type Fields, isRecord } from '@/core/records';
import type { Query } from '@/core/resource/actions';
import { isValidString } from '@/core/strings';
import { isIos } from '@/platform/device';
import { apiAction, fetchApiAction } from '@/server/effects/apiCall';
import { ROUTES, type RouteName } from '@/server/model/routes';
import {
  receivePushNotificationAppId,
  selectPushNotificationAppId,
} from '../state/pushNotificationStatus';

const APP_NAME = 'ROVANTA Mobile';

/** The service is not set up to push to this app on this platform. */
export class PushNotConfiguredError extends Error {
  override name = 'PushNotConfiguredError';
}

function* fetchRecords(route: RouteName, query: Query): SagaGenerator<readonly Fields[]> {
  const { body } = yield* call(fetchApiAction, apiAction.get(route, { query }));
  if (!isArray(body)) throw new Error(`Push Notifications: No list in the response for ${route}`);
  return body.filter(isRecord);
}

export function* lookUpAppId(): SagaGenerator<string> {
  const known = yield* select(selectPushNotificationAppId);
  if (known) return known;
  const apps = yield* fetchRecords(ROUTES.PUSH_NOTIFICATION_APPS, { name: APP_NAME });
  const appId = apps.find(({ name }) => name === APP_NAME)?.pushNotificationAppId;
  if (!isValidString(appId)) throw new PushNotConfiguredError('Push Notifications: No app');
  yield* put(receivePushNotificationAppId(appId));
  return appId;
}

function* lookUpAppConfigId(): SagaGenerator<string> {
  const pushNotificationAppId = yield* lookUpAppId();
  const configs = yield* fetchRecords(ROUTES.PUSH_NOTIFICATION_APP_CONFIGS, {
    pushNotificationAppId,
  });
  const isSandbox = isIos() && (config.forceIosPNSSandbox || isTestBuild());
  const configId = configs.find(
    (each) =>
      each.pushNotificationAppId === pushNotificationAppId &&
      each.platformType === (isIos() ? 'IOS_APNS' : 'ANDROID_FCM') &&
      each.environmentType === (isSandbox ? 'SANDBOX' : 'PRODUCTION'),
  )?.pushNotificationAppConfigId;
  if (isValidString(configId)) return configId;
  throw new PushNotConfiguredError('Push Notifications: No app configuration');
}

/** This platform's app configuration, and the ids of the user's registrations with these tokens, in order. */
export function* lookUpRegistrations(tokens: readonly string[]) {
  const configId = yield* lookUpAppConfigId();
  const registrations = yield* fetchRecords(ROUTES.PUSH_NOTIFICATION_REGISTRATIONS, {
    pushNotificationAppConfigId: configId,
  });
  const ids = [...new Set(tokens)]
    .filter(isValidString)
    .flatMap((token) => registrations.filter((each) => each.token === token))
    .filter(({ pushNotificationAppConfigId }) => pushNotificationAppConfigId === configId)
    .map(({ pushNotificationRegistrationId }) => pushNotificationRegistrationId)
    .filter(isValidString);
  return { configId, ids };
}
