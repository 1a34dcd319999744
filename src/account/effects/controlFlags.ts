import { put, select, takeLatest } from 'typed-redux-saga';
import { userStateIsRehydrated } from '@/core/state/app';
import { refreshControlFlags } from '../state/controlFlags';
import { selectHasLiteControlFlag } from '../state/permissions';

/** A lite account sees only a hint, which loads nothing, so its cached permissions could go stale. */
function* refreshIfLiteAccount() {
  if (yield* select(selectHasLiteControlFlag)) yield* put(refreshControlFlags());
}

export function* controlFlagLiteSaga() {
  yield* takeLatest(userStateIsRehydrated.match, refreshIfLiteAccount);
}
