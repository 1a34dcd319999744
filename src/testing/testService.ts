import { applyMiddleware, isAction, legacy_createStore } from 'redux';
import createSagaMiddleware from 'redux-saga';
import { enableBatches } from '@/core/batch';
import { combineSlices } from '@/core/defineSlice';
import { appSlice, networkIsConnectedChanged } from '@/core/state/app';
import type { AnyAction } from '@/core/types';
import { authResourceSaga, type SignOutStep } from '@/server/effects/auth';
import { createSagas } from '@/server/effects/createSagas';
import type { OAuthTokenDetails } from '@/server/model/tokens';
import { apiSlice } from '@/server/state/api';
import { authSlice, receiveAuthToken } from '@/server/state/auth';
import { defineResource } from '@/server/state/defineResource';
import * as s from '@/vocabulary/schema';

const encode = (claims: object) => Buffer.from(JSON.stringify(claims)).toString('base64url');
export const createToken = (claims: object) => `${encode({ alg: 'none' })}.${encode(claims)}.`;

/** An access token that names its user, as the identity server gives it out. */
export const createAccessToken = (username: string, edition: number) =>
  createToken({
    edition,
    services: [{ serviceProperties: { accountname: 'acct', username } }],
  });

export const createTokenResponse = (username: string, edition: number) => ({
  access_token: createAccessToken(username, edition),
  expires_in: 300,
  refresh_token: createToken({ edition, iat: 1_797_000_000 }),
});

export interface ResponseSpec {
  status?: number;
  body?: unknown;
  headers?: Record<string, string>;
}

export const createResponse = ({ status = 200, body, headers }: ResponseSpec = {}) =>
  new Response(body === undefined ? null : typeof body === 'string' ? body : JSON.stringify(body), {
    headers: { 'content-type': 'application/json', ...headers },
    status,
  });

export const thingPropType = s.record({ name: s.text, speed: s.number, thingId: s.id });
export const thingsResource = defineResource({
  name: 'things',
  key: 'thingId',
  schema: thingPropType,
  route: 'objects',
});

/** A store with the server's slices and one resource, "things", signed in and connected. */
export function createTestStore(signOutSteps: readonly SignOutStep[] = []) {
  const sagaMiddleware = createSagaMiddleware({ onError: () => undefined });
  const actions: AnyAction[] = [];
  const reduceSlices = combineSlices([apiSlice, appSlice, authSlice, thingsResource]);
  const store = legacy_createStore(
    enableBatches(reduceSlices),
    applyMiddleware(sagaMiddleware, () => (next) => (action) => {
      if (isAction(action)) actions.push({ ...action });
      return next(action);
    }),
  );
  const things = createSagas(thingsResource);
  sagaMiddleware.run(things.resourceSaga);
  sagaMiddleware.run(authResourceSaga, signOutSteps);
  store.dispatch(networkIsConnectedChanged(true));
  const tokens: OAuthTokenDetails = {
    accessToken: createAccessToken('anna', 1),
    accessTokenExpirationDate: '2026-01-01T00:00:00.000Z',
    refreshToken: createToken({ edition: 1, iat: 1_797_000_000 }),
    refreshTokenExpirationDate: '',
    serviceProperties: { accountname: 'acct', username: 'anna' },
  };
  store.dispatch(receiveAuthToken(tokens));
  return { actions, run: sagaMiddleware.run, store, things, tokens };
}
