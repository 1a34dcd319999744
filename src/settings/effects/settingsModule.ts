import { put, takeLatest } from 'typed-redux-saga';
import { matchAny } from '@/core/defineAction';
import { saveUserState } from '@/core/state/app';
import {
  changeFuelEfficiencyUnitKey,
  changeUseMetricSystem,
  toggleDidAskForInitialPermissions,
} from '@/core/state/settingsModule';
import { configureIntlSaga } from '@/intl/effects/intl';

export function* settingsModuleSaga() {
  yield* takeLatest(
    matchAny(changeUseMetricSystem, changeFuelEfficiencyUnitKey),
    configureIntlSaga,
  );
  // Saved at once, so that the user is not asked again after closing the app right away.
  yield* takeLatest(toggleDidAskForInitialPermissions.match, function* () {
    yield* put(saveUserState());
  });
}
