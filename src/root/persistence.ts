import type { Store } from 'redux';
import { createSelector } from 'reselect';
import { call, select, takeEvery } from 'typed-redux-saga';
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
import { loadState, removeState, saveState } from '@/platform/storage';
import { forgetTokenRenewals } from '@/platform/tokenRenewal';
import {
  type AuthData,
  type AuthState,
  authSlice,
  receiveAuthToken,
  selectAuthAccessToken,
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
const SAVE_USER_REST_DATA_SUFFIX = '#rest-data';
const SAVE_COMMON_STATE_DELAY = 500;
const SAVE_USER_STATE_DELAY = 500;
const SAVE_USER_REST_DATA_DELAY = 10_000;

const ACCESS_TOKEN = 'accessToken';
const REFRESH_TOKEN = 'refreshToken';

const saveToken = (name: string, token: string): Promise<void> =>
  isValidString(token) ? setSecret(name, token) : removeSecret(name);

function withAuthData(state: State, data: Partial<AuthData>): State {
  const auth = state[authSlice.name] as AuthState;
  return { ...state, [authSlice.name]: { ...auth, data: { ...auth.data, ...data } } };
}

/** The tokens go to the device's secure store, the rest to the plain one. */
export async function saveCommonState(state: State): Promise<void> {
  await Promise.all([
    saveToken(ACCESS_TOKEN, selectAuthAccessToken(state)),
    saveToken(REFRESH_TOKEN, selectAuthRefreshToken(state)),
  ]);
  await saveState(
    withAuthData(selectCommonStateToBeCached(state), { accessToken: '', refreshToken: '' }),
  );
}

/** The device's part of the store as the last run left it; empty at the first start. */
export async function loadCommonState(): Promise<State> {
  const state = await loadState();
  if (!state?.[authSlice.name]) return state ?? {};
  const accessToken = (await getSecret(ACCESS_TOKEN)) ?? '';
  const refreshToken = (await getSecret(REFRESH_TOKEN)) ?? '';
  // A device that was set up from another one's backup has no tokens: then nobody is signed in.
  return withAuthData(state, {
    accessToken,
    refreshToken,
    ...(!accessToken && { serviceProperties: {} }),
  });
}

/** Nothing is written before the user's saved state is back: it would overwrite that state. */
const canSaveUserData = (state: State): boolean =>
  selectIsUserStateRehydrated(state) &&
  isValidString(selectAuthAccessToken(state)) &&
  isValidString(selectUserStorageKey(state));

export async function saveUserState(state: State): Promise<void> {
  if (!canSaveUserData(state)) return;
  const key = selectUserStorageKey(state);
  await saveState(selectUserStateToBeCached(state), `${key}${SAVE_USER_STATE_SUFFIX}`);
}

async function saveUserRestData(state: State): Promise<void> {
  if (!canSaveUserData(state)) return;
  const key = selectUserStorageKey(state);
  await saveState(selectUserRestDataToBeCached(state), `${key}${SAVE_USER_REST_DATA_SUFFIX}`);
}

const removeUserRestData = (userKey: string): Promise<void> =>
  removeState(`${userKey}${SAVE_USER_REST_DATA_SUFFIX}`);

async function removeUserData(userKey: string): Promise<void> {
  await removeState(`${userKey}${SAVE_USER_STATE_SUFFIX}`);
  await removeUserRestData(userKey);
}

/** Writes each part of the store that has changed, the large ones rarely. */
export function saveChanges(store: Store<State>): () => void {
  const save = (
    selector: (state: State) => unknown,
    write: (state: State) => Promise<void>,
    delay: number,
  ) => {
    const saveSoon = throttle(() => void write(store.getState()), delay);
    const atStart = selector(store.getState());
    // What was just read needs no writing, and what could not be read may be there the next time.
    return observeStore(store, selector, (value) => value !== atStart && saveSoon());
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

/** Saves on demand, and lets the account's records leave the device together with the user. */
export function* persistenceSaga() {
  // Once there are new tokens the old ones can be worth nothing: a restart must find the new ones.
  yield* takeEvery([requestSaveCommonState.match, receiveAuthToken.match], function* () {
    yield* call(saveCommonState, yield* select());
  });
  yield* takeEvery(requestSaveUserState.match, function* () {
    yield* call(saveUserState, yield* select());
  });
  yield* takeEvery(startSigningOut.match, function* () {
    yield* call(removeUserRestData, yield* select(selectUserStorageKey));
    yield* call(forgetTokenRenewals);
  });
}

const selectUserToLoad = createSelector(
  [selectIsUserStateRehydrated, selectUserStorageKey, selectAuthLastLoginUser],
  (isRehydrated, userKey, lastLoginUser) => ({ isRehydrated, userKey, lastLoginUser }),
);

/** Brings back what the device keeps of the user who signs in, and forgets the user before him. */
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
      loadState(`${userKey}${SAVE_USER_REST_DATA_SUFFIX}`),
    ]);
    // He may have signed out meanwhile, and another user signed in.
    if (loadingKey !== userKey) return;
    loadingKey = '';
    store.dispatch(rehydrateAppUserState({ ...userState, ...restData }));
    store.dispatch(userStateIsRehydrated());
  });
}
