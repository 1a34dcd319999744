import { call, select, takeLatest } from 'typed-redux-saga';
import { NAVIGATOR_MODULE_NAMES } from '@/navigation/model/names';
import { navigationService } from '@/navigation/model/navigationService';
import { createSagas } from '@/server/effects/createSagas';
import { ROUTES } from '@/server/model/routes';
import { globalControlFlagsPropType } from '@/vocabulary/controlFlags';
import { CONTROL_FLAGS_RECEIVED, CONTROL_FLAGS_RESOURCE_NAME } from '../state/controlFlags';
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

export function* controlFlagLiteSaga() {
  yield* takeLatest(CONTROL_FLAGS_RECEIVED, logoutIfLiteAccount);
}
