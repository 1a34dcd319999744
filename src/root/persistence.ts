import type { Store } from 'redux';
import { createSelector } from 'reselect';
import { call, select, takeEvery } from 'typed-redux-saga';
import { matchAny } from '@/core/defineAction';
import { logger } from '@/core/logger';
import { getPath, isRecord } from '@/core/records';
import {
  rehydrateAppUserState,
  saveCommonState as requestSaveCommonState,
  saveUserState as requestSaveUserState,
  selectIsUserStateRehydrated,
  userStateIsRehydrated,
} from '@/core/state/app';
import { isValidString } from '@/core/strings';
import { throttle } from '@/core/throttle';
import type { State } from '@/core/types';
import { getSecret, removeSecret, setSecret } from '@/platform/secureStore';
import { changeSession, isSessionStale, saveInSession } from '@/platform/sharedSession';
import {
  COMMON_STORAGE_KEY,
  getAccountStorageKey,
  loadState,
  removeState,
  saveState,
  storage,
} from '@/platform/storage';
import { getLastLoginUser, getTokenUser } from '@/server/model/tokens';
import {
  type AuthData,
  authSlice,
  changeLastLoginUser,
  receiveAuthToken,
  selectAuthAccessToken,
  selectAuthIsSigningOut,
  selectAuthLastLoginUser,
  selectAuthRefreshToken,
  selectUserStorageKey,
  startSigningOut,
} from '@/server/state/auth';
import {
  selectCommonStateToBeCached,
  selectUserRestDataToBeCached,
  selectUserStateToBeCached,
} from './cachedSlices';
import { observeStore } from './observeStore';

const SAVE_USER_STATE_SUFFIX = '#user-state';
const SAVE_COMMON_STATE_DELAY = 500;
const SAVE_USER_STATE_DELAY = 500;
const SAVE_USER_REST_DATA_DELAY = 10_000;

const ACCESS_TOKEN = 'accessToken';
const REFRESH_TOKEN = 'refreshToken';

const saveToken = (name: string, token: string): Promise<void> =>
  isValidString(token) ? setSecret(name, token) : removeSecret(name);

function withAuthData(state: State, data: Partial<AuthData>): State {
  const auth = authSlice.select(state);
  return { ...state, [authSlice.name]: { ...auth, data: { ...auth.data, ...data } } };
}

/** The user whose session is stored on the device; empty if nobody's, `undefined` if unknown. */
let storedUserKey: string | undefined;

/** The tokens go to the secure store, everything else to plain storage. */
async function writeCommonState(state: State, userKey: string): Promise<void> {
  await Promise.all([
    saveToken(ACCESS_TOKEN, userKey && selectAuthAccessToken(state)),
    saveToken(REFRESH_TOKEN, userKey && selectAuthRefreshToken(state)),
  ]);
  await saveState(
    withAuthData(selectCommonStateToBeCached(state), { accessToken: '', refreshToken: '' }),
  );
}

async function saveCommonState(state: State): Promise<void> {
  // A sign-out can take seconds, and must hold even if the app is closed before it ends.
  const userKey = selectAuthIsSigningOut(state) ? '' : selectUserStorageKey(state);
  const previousKey = storedUserKey;
  // A session that could not be read may be back at the next start. Only a sign-in replaces it.
  if (previousKey === undefined && !userKey) return;
  storedUserKey = userKey;
  if (userKey === previousKey) {
    await saveInSession(() => writeCommonState(state, userKey));
    return;
  }
  await changeSession(() =>
    Promise.all([writeCommonState(state, userKey), previousKey && removeUserRestData(previousKey)]),
  );
}

/** `undefined` if the secure store could not be read. */
async function loadTokens() {
  try {
    const [accessToken = '', refreshToken = ''] = await Promise.all([
      getSecret(ACCESS_TOKEN),
      getSecret(REFRESH_TOKEN),
    ]);
    return { accessToken, refreshToken };
  } catch (error) {
    logger.warn('Secure store: Reading failed', error);
    return undefined;
  }
}

/** The device-wide slices as the last run left them; empty on the first start. */
export async function loadCommonState(): Promise<State> {
  const state = await loadState();
  if (!state?.[authSlice.name]) {
    const isUnknown = storage.isUnreadable(COMMON_STORAGE_KEY) || (await storage.isUsingFallback());
    storedUserKey = isUnknown ? undefined : '';
    return state ?? {};
  }
  const tokens = await loadTokens();
  const user = getPath(state[authSlice.name], 'data.serviceProperties');
  const userKey = isRecord(user) ? getLastLoginUser(user) : '';
  // Tokens are stored separately, so they can be missing (a restored backup) or another user's.
  if (userKey && tokens && getTokenUser(tokens.accessToken) === userKey) {
    storedUserKey = userKey;
    return withAuthData(state, tokens);
  }
  storedUserKey = tokens ? '' : undefined;
  if (userKey && tokens) await removeUserRestData(userKey);
  return withAuthData(state, { accessToken: '', refreshToken: '', serviceProperties: {} });
}

const canSaveUserData = (state: State): boolean =>
  // An earlier write would overwrite the saved state with defaults.
  selectIsUserStateRehydrated(state) &&
  isValidString(selectAuthAccessToken(state)) &&
  // Unless `lastLoginUser` is saved, nothing would delete this data when another user signs in.
  !storage.isUnreadable(COMMON_STORAGE_KEY);

async function saveUserState(state: State): Promise<void> {
  // Not `saveInSession`: a closing page cannot wait for its turn, and a sign-out keeps this data.
  if (!canSaveUserData(state) || isSessionStale()) return;
  const key = selectUserStorageKey(state);
  await saveState(selectUserStateToBeCached(state), `${key}${SAVE_USER_STATE_SUFFIX}`);
}

async function saveUserRestData(state: State): Promise<void> {
  if (!canSaveUserData(state) || selectAuthIsSigningOut(state)) return;
  const key = selectUserStorageKey(state);
  await saveInSession(() =>
    saveState(selectUserRestDataToBeCached(state), getAccountStorageKey(key)),
  );
}

const removeUserRestData = (userKey: string): Promise<void> =>
  removeState(getAccountStorageKey(userKey));

async function removeUserData(userKey: string): Promise<void> {
  await removeState(`${userKey}${SAVE_USER_STATE_SUFFIX}`);
  await removeUserRestData(userKey);
}

/** Persists changes, throttled. Returns an unsubscribe function. */
export function saveChanges(store: Store<State>): () => void {
  const save = (
    selector: (state: State) => unknown,
    write: (state: State) => Promise<void>,
    delay: number,
  ) => {
    const saveSoon = throttle(() => void write(store.getState()), delay);
    const atStart = selector(store.getState());
    // The initial value was just loaded and need not be written back.
    const unsubscribe = observeStore(store, selector, (value) => value !== atStart && saveSoon());
    return () => {
      unsubscribe();
      saveSoon.cancel();
    };
  };

  const subscriptions = [
    save(selectCommonStateToBeCached, saveCommonState, SAVE_COMMON_STATE_DELAY),
    save(selectUserStateToBeCached, saveUserState, SAVE_USER_STATE_DELAY),
    save(selectUserRestDataToBeCached, saveUserRestData, SAVE_USER_REST_DATA_DELAY),
  ];
  return () => {
    for (const unsubscribe of subscriptions) unsubscribe();
  };
}

/** Saves on demand, and at once when a restart must not find the previous tokens. */
export function* persistenceSaga() {
  yield* takeEvery(
    matchAny(requestSaveCommonState, receiveAuthToken, changeLastLoginUser, startSigningOut),
    function* () {
      yield* call(saveCommonState, yield* select());
    },
  );
  yield* takeEvery(requestSaveUserState.match, function* () {
    yield* call(saveUserState, yield* select());
  });
}

const selectUserToLoad = createSelector(
  [selectIsUserStateRehydrated, selectUserStorageKey, selectAuthLastLoginUser],
  (isRehydrated, userKey, lastLoginUser) => ({ isRehydrated, userKey, lastLoginUser }),
);

/** Restores the signed-in user's cached state and deletes the previous user's. */
export function loadUserData(store: Store<State>): () => void {
  let loadingKey = '';
  return observeStore(store, selectUserToLoad, async ({ isRehydrated, userKey, lastLoginUser }) => {
    const isSignedOut = !isValidString(userKey);
    if (isRehydrated || isSignedOut || userKey === loadingKey) {
      if (isSignedOut) loadingKey = '';
      return;
    }
    loadingKey = userKey;
    if (isValidString(lastLoginUser) && lastLoginUser !== userKey) {
      await removeUserData(lastLoginUser);
    }
    const [userState, restData] = await Promise.all([
      loadState(`${userKey}${SAVE_USER_STATE_SUFFIX}`),
      loadState(getAccountStorageKey(userKey)),
    ]);
    // The user may have signed out during the reads.
    if (loadingKey !== userKey) return;
    loadingKey = '';
    store.dispatch(rehydrateAppUserState({ ...userState, ...restData }));
    store.dispatch(userStateIsRehydrated());
  });
}
