import { select, take } from 'typed-redux-saga';
import {
  controlFlagsResource,
  receiveControlFlags,
  selectControlFlagsAreKnown,
  selectControlFlagsData,
} from '@/account/state/controlFlags';
import { matchAny } from '@/core/defineAction';
import { publish } from '@/core/eventBus';
import { isEqual } from '@/core/records';
import { userStateIsRehydrated } from '@/core/state/app';
import type { Resource } from '@/server/state/defineResource';
import { REFRESH_OPEN_RECORD } from '../model/topics';
import { refreshLoadedResources } from './refresh';

/**
 * Reads everything again once the account's permissions have changed, because only the service knows
 * which records they cover.
 */
export function* permissionsSaga(resources: readonly Resource[]) {
  let known: unknown;
  while (true) {
    const action = yield* take(matchAny(receiveControlFlags, userStateIsRehydrated));
    const former = known;
    known = (yield* select(selectControlFlagsAreKnown))
      ? yield* select(selectControlFlagsData)
      : undefined;
    if (!former || !receiveControlFlags.match(action) || isEqual(known, former)) continue;
    // Reading the permissions again would never end if the service lists them in a varying order.
    yield* refreshLoadedResources(resources.filter((each) => each !== controlFlagsResource));
    publish(REFRESH_OPEN_RECORD);
  }
}
