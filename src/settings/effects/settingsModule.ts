import { put, takeLatest } from 'typed-redux-saga';
import { saveUserState } from '@/core/state/app';
import { configureIntlSaga } from '@/intl/effects/intl';
import { isValidFuelEfficiencyUnitKey } from '@/intl/model/units';
import {
  CHANGE_FUEL_EFFICIENCY_UNIT,
  CHANGE_FUEL_EFFICIENCY_UNIT_SAGA,
  CHANGE_USE_METRIC_SYSTEM,
  CHANGE_USE_METRIC_SYSTEM_SAGA,
  type changeFuelEfficiencyUnitKey,
  type changeUseMetricSystem,
  TOGGLE_DID_ASK_FOR_INITIAL_PERMISSIONS,
} from '../state/settingsModule';

export function* changeUseMetricSystemSaga(action: ReturnType<typeof changeUseMetricSystem>) {
  if (typeof action.useMetricSystem !== 'boolean') return;
  yield* put({ ...action, type: CHANGE_USE_METRIC_SYSTEM });
  yield* configureIntlSaga();
}

export function* changeFuelEfficiencyUnitSaga(
  action: ReturnType<typeof changeFuelEfficiencyUnitKey>,
) {
  if (!isValidFuelEfficiencyUnitKey(action.fuelEfficiencyUnitKey)) return;
  yield* put({ ...action, type: CHANGE_FUEL_EFFICIENCY_UNIT });
  yield* configureIntlSaga();
}

/** A user who has answered must not be asked again, even if he closes the app at once. */
export function* toggleDidAskForInitialPermissionsSaga() {
  yield* put(saveUserState());
}

export function* settingsModuleSaga() {
  yield* takeLatest(CHANGE_USE_METRIC_SYSTEM_SAGA, changeUseMetricSystemSaga);
  yield* takeLatest(CHANGE_FUEL_EFFICIENCY_UNIT_SAGA, changeFuelEfficiencyUnitSaga);
  yield* takeLatest(TOGGLE_DID_ASK_FOR_INITIAL_PERMISSIONS, toggleDidAskForInitialPermissionsSaga);
}
