import { call, put, select, takeLatest } from 'typed-redux-saga';
import { NAVIGATOR_MODULE_NAMES } from '@/navigation/model/names';
import { navigationService } from '@/navigation/model/navigationService';
import { createSagas } from '@/server/effects/createSagas';
import { ROUTES } from '@/server/model/routes';
import { USER_STATE_IS_REHYDRATED } from '@/sync/state/app';
import { globalControlFlagsPropType } from '@/vocabulary/controlFlags';
import {
  CONTROL_FLAGS_RECEIVED,
  CONTROL_FLAGS_RESOURCE_NAME,
  refreshControlFlags,
} from '../state/controlFlags';
import { selectHasLiteControlFlag } from '../state/rights';

export const { resourceSaga: controlFlagsSaga } = createSagas({
  resourceName: CONTROL_FLAGS_RESOURCE_NAME,
  route: ROUTES.CONTROL_FLAGS,
  schema: globalControlFlagsPropType,
});

/** A lite account gets no further than a hint, from where the way leads back to the sign-in. */
export function* logoutIfLiteAccount() {
  if (yield* select(selectHasLiteControlFlag)) {
    yield* call(navigationService.navigateToMain, NAVIGATOR_MODULE_NAMES.LITE_MODULE);
  }
}

/** The hint can show from the rights of the last run, and loads nothing: the account may have changed. */
export function* refreshIfLiteAccount() {
  if (yield* select(selectHasLiteControlFlag)) yield* put(refreshControlFlags());
}

export function* controlFlagLiteSaga() {
  yield* takeLatest(CONTROL_FLAGS_RECEIVED, logoutIfLiteAccount);
  yield* takeLatest(USER_STATE_IS_REHYDRATED, refreshIfLiteAccount);
}
