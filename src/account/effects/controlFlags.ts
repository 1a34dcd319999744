import { put, select, takeLatest } from 'typed-redux-saga';
import { userStateIsRehydrated } from '@/core/state/app';
import { createSagas } from '@/server/effects/createSagas';
import { ROUTES } from '@/server/model/routes';
import { globalControlFlagsPropType } from '@/vocabulary/controlFlags';
import { CONTROL_FLAGS_RESOURCE_NAME, refreshControlFlags } from '../state/controlFlags';
import { selectHasLiteControlFlag } from '../state/permissions';

export const { resourceSaga: controlFlagsSaga } = createSagas({
  resourceName: CONTROL_FLAGS_RESOURCE_NAME,
  route: ROUTES.CONTROL_FLAGS,
  schema: globalControlFlagsPropType,
});

/**
 * A lite account sees only a hint, which loads nothing. When it shows from the rights of the last run,
 * the account may have changed since.
 */
export function* refreshIfLiteAccount() {
  if (yield* select(selectHasLiteControlFlag)) yield* put(refreshControlFlags());
}

export function* controlFlagLiteSaga() {
  yield* takeLatest(userStateIsRehydrated.match, refreshIfLiteAccount);
}
