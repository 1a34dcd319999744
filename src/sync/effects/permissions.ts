import { put, select, takeEvery } from 'typed-redux-saga';
import { receiveControlFlags } from '@/account/state/controlFlags';
import { resetSlices, type Slice } from '@/core/defineSlice';
import { userStateIsRehydrated } from '@/core/state/app';
import type { State } from '@/core/types';
import { isObjectResource } from '@/server/state/createObjectResource';
import { isResource } from '@/server/state/defineResource';

/** Deletes the records that the account may no longer see, and requests what it may see now. */
function* applyPermissions(slices: readonly Slice[]) {
  const state: State = yield* select();
  const forbidden = slices
    .filter((slice) => isResource(slice) || isObjectResource(slice))
    .filter(({ permission }) => permission?.(state) === false);
  yield* put(resetSlices(forbidden.map(({ name }) => name)));

  for (const resource of slices.filter(isResource)) {
    if (!resource.permission) continue;
    // Without the permission, this ends a read in flight and counts as failed.
    const hasFailed = resource.select(state).failedRequestKey !== undefined;
    if (hasFailed || forbidden.includes(resource)) yield* put(resource.refresh());
  }
}

export function* permissionsSaga(slices: readonly Slice[]) {
  yield* takeEvery([userStateIsRehydrated.match, receiveControlFlags.match], () =>
    applyPermissions(slices),
  );
}
