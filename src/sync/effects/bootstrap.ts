import { put, select, take, takeLatest } from 'typed-redux-saga';
import { selectIsUserStateRehydrated, userStateIsRehydrated } from '@/core/state/app';
import { requestIntl } from '@/intl/state/intl';
import type { Resource } from '@/server/state/defineResource';
import { bootstrap, bootstrapRequestsSent } from '../state/bootstrap';
import { openLiveChannel } from '../state/liveChannel';

/** Opens the live channel and loads what every signed-in screen depends on. */
function* bootstrapSaga(resources: readonly Resource[]) {
  yield* put(openLiveChannel());
  // The cached ETags have to be back first, so that unchanged data is not downloaded again.
  if (!(yield* select(selectIsUserStateRehydrated))) yield* take(userStateIsRehydrated.match);
  yield* put(requestIntl());
  for (const resource of resources) {
    if (!resource.bootstrap) continue;
    if (resource.bootstrap === 'request' || (yield* select(resource.selectIsInitialState))) {
      yield* put(resource.request());
    } else if (resource.bootstrap === 'refresh') {
      yield* put(resource.refresh());
    }
  }
  yield* put(bootstrapRequestsSent());
}

export function* startUpSaga(resources: readonly Resource[]) {
  yield* takeLatest(bootstrap.match, () => bootstrapSaga(resources));
}
