import { put, select, take, takeLatest } from 'typed-redux-saga';
import {
  createActionTypes,
  createRefreshAction,
  createRequestAction,
} from '@/core/resource/actions';
import type { State } from '@/core/types';
import { initiatePush } from '@/server/state/liveChannel';
import { selectIsUserStateRehydrated, USER_STATE_IS_REHYDRATED } from '../state/app';
import { BOOTSTRAP_SAGA } from '../state/bootstrap';

/** Texts and rights can change at any time: they are asked for at every start. */
const REQUESTED_RESOURCES = ['intl', 'controlFlags'];

/** What the first screens need besides, in the order of their need. */
const RESOURCES = [
  'settings',
  'me',
  'addresses',
  'activeCouplings',
  'textMessages',
  'addressGroupAddresses',
  'addressGroups',
  'objectEventsCount',
];

/** What hardly ever changes is asked for once. */
const RESOURCES_FOR_GOOD = ['androidPermission', 'countries'];

const isInitial = (state: State, resourceName: string): boolean =>
  (state[resourceName] as { isInitialState?: boolean } | undefined)?.isInitialState ?? true;

/** Loads what every signed-in screen builds on, and opens the live channel. */
export function* bootstrapSaga() {
  const state: State = yield* select();
  for (const resourceName of REQUESTED_RESOURCES) {
    yield* put(createRequestAction(createActionTypes({ resourceName }).actionTypeRequest)());
  }
  for (const resourceName of RESOURCES) {
    const types = createActionTypes({ resourceName });
    const action = isInitial(state, resourceName)
      ? createRequestAction(types.actionTypeRequest)
      : createRefreshAction(types.actionTypeRefresh);
    yield* put(action());
  }
  yield* put(initiatePush());
  // Whether the user has answered before is known when his saved state is back.
  if (!(yield* select(selectIsUserStateRehydrated))) yield* take(USER_STATE_IS_REHYDRATED);
  const rehydrated: State = yield* select();
  for (const resourceName of RESOURCES_FOR_GOOD) {
    if (!isInitial(rehydrated, resourceName)) continue;
    yield* put(createRequestAction(createActionTypes({ resourceName }).actionTypeRequest)());
  }
}

export function* startUpSaga() {
  yield* takeLatest(BOOTSTRAP_SAGA, bootstrapSaga);
}
