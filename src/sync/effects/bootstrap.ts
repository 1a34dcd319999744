import { put, select, take, takeLatest } from 'typed-redux-saga';
import { createActions } from '@/core/resource/actions';
import { selectIsUserStateRehydrated, userStateIsRehydrated } from '@/core/state/app';
import type { State } from '@/core/types';
import { BOOTSTRAP_SAGA } from '../state/bootstrap';
import { initiatePush } from '../state/liveChannel';

/** Texts and rights can change at any time: they are asked for at every start. */
const ALWAYS_REQUESTED = ['intl', 'controlFlags'];

/** What else the first screens need, the most urgent first. */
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
const REQUESTED_ONCE = ['androidPermission', 'countries'];

const isInitial = (state: State, resourceName: string): boolean =>
  (state[resourceName] as { isInitialState?: boolean } | undefined)?.isInitialState ?? true;

/** Loads what every signed-in screen builds on, and opens the live channel. */
export function* bootstrapSaga() {
  yield* put(initiatePush());
  // Of what the device has kept, the service then sends only what has changed since.
  if (!(yield* select(selectIsUserStateRehydrated))) yield* take(userStateIsRehydrated.match);
  const state: State = yield* select();
  for (const resourceName of ALWAYS_REQUESTED) {
    yield* put(createActions({ resourceName }).requestAction());
  }
  for (const resourceName of RESOURCES) {
    const { refreshAction, requestAction } = createActions({ resourceName });
    yield* put(isInitial(state, resourceName) ? requestAction() : refreshAction());
  }
  for (const resourceName of REQUESTED_ONCE) {
    if (isInitial(state, resourceName)) yield* put(createActions({ resourceName }).requestAction());
  }
}

export function* startUpSaga() {
  yield* takeLatest(BOOTSTRAP_SAGA, bootstrapSaga);
}
