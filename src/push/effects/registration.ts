import type { Task } from 'redux-saga';
import { call, join, put, type SagaGenerator, select, spawn } from 'typed-redux-saga';
import { logger } from '@/core/logger';
import { getPath } from '@/core/records';
import { saveCommonState } from '@/core/state/app';
import { isValidString } from '@/core/strings';
import { type ApiCall, apiAction, fetchApiAction } from '@/server/effects/apiCall';
import { ROUTES } from '@/server/model/routes';
import { selectRefreshTokenExpirationDate, selectUserStorageKey } from '@/server/state/auth';
import {
  changeDeviceOwner,
  type DeviceOwner,
  receivePushNotificationDeviceToken,
  selectDeviceOwner,
  selectPushNotificationDeviceTokenToken,
} from '../state/pushNotificationDevice';
import { pushNotificationSubscriptionsResource } from '../state/pushNotificationSubscriptions';
import { lookUpRegistrations } from './lookups';

export interface Registration {
  readonly configId: string;
  /** Absent until the service has created the registration. */
  readonly id?: string;
  readonly token: string;
}

const ROUTE = ROUTES.PUSH_NOTIFICATION_REGISTRATIONS;

/** Detached, because cancelling does not recall a request: a deletion has to wait for it instead. */
let saving: Task | undefined;

/** Returns the registration's id, or `undefined` on failure. */
function* send(apiCall: ApiCall, owner: DeviceOwner): SagaGenerator<string | undefined> {
  try {
    const { body } = yield* call(fetchApiAction, apiCall);
    const id = getPath(body, 'pushNotificationRegistrationId');
    const registrationId = isValidString(id) ? id : owner.registrationId;
    yield* put(changeDeviceOwner({ ...owner, registrationId }));
    return registrationId;
  } catch (error) {
    logger.warn(error);
    return undefined;
  }
}

/** Creates or updates a registration, valid as long as the session. Returns `undefined` on failure. */
export function* saveRegistration(
  registration: Registration,
): SagaGenerator<Registration | undefined> {
  const { configId, id, token } = registration;
  const validTo = yield* select(selectRefreshTokenExpirationDate);
  const userKey = yield* select(selectUserStorageKey);
  const owner: DeviceOwner = { registrationId: id, token, userKey, validTo };
  yield* put(changeDeviceOwner(owner));
  yield* put(saveCommonState());

  logger.info(`Push Notifications: ${id ? 'Updating the' : 'Adding a new'} registration`);
  const payload = { pushNotificationAppConfigId: configId, token, validTo };
  const task = yield* spawn(
    send,
    id
      ? apiAction.patch(ROUTE, { expectsJson: true, payload, routeSuffix: [id] })
      : apiAction.post(ROUTE, { expectsJson: true, payload }),
    owner,
  );
  saving = task;
  const savedId = yield* join(task);
  return savedId ? { ...registration, id: savedId } : undefined;
}

function* deleteRegistrations(ids: readonly string[]) {
  for (const id of ids) {
    logger.info('Push Notifications: Removing a registration');
    yield* call(fetchApiAction, apiAction.delete(ROUTE, { routeSuffix: [id] }));
  }
}

/** Leaves the service with one registration for this device, reusing that of its previous token. */
export function* registerToken(token: string): SagaGenerator<Registration | undefined> {
  const previousToken = yield* select(selectPushNotificationDeviceTokenToken);
  const { configId, ids } = yield* lookUpRegistrations([token, previousToken]);
  yield* put(pushNotificationSubscriptionsResource.request());
  const [id, ...outdated] = ids;
  const registration = yield* saveRegistration({ configId, id, token });
  yield* deleteRegistrations(outdated);
  if (registration) yield* put(receivePushNotificationDeviceToken(token));
  return registration;
}

/** Throws unless the service is left without a registration for this device. */
export function* unregisterToken(token: string): SagaGenerator<void> {
  if (saving?.isRunning()) yield* join(saving);
  const id = (yield* select(selectDeviceOwner))?.registrationId;
  try {
    // Sign-out may not have the time for the lookups.
    if (id) return yield* deleteRegistrations([id]);
  } catch (error) {
    logger.warn(error);
  }
  const previousToken = yield* select(selectPushNotificationDeviceTokenToken);
  const { ids } = yield* lookUpRegistrations([token, previousToken]);
  yield* deleteRegistrations(ids);
}
