import { select, takeEvery } from 'typed-redux-saga';
import { logger } from '@/core/logger';
import { getUnknownControlFlags } from '../model/controlFlags';
import { getUnknownSettings } from '../model/settings';
import { CONTROL_FLAGS_RECEIVED, selectControlFlagsData } from '../state/controlFlags';
import { SETTINGS_RECEIVED, selectSettingsData } from '../state/settings';

function tell(kind: string, names: readonly string[]) {
  if (names.length > 0) logger.warn(`Account: Ignoring unknown ${kind}: ${names.join(', ')}`);
}

/** A newer service may send rights and settings that this app does not know: only the log tells. */
export function* unknownNamesSaga() {
  yield* takeEvery(CONTROL_FLAGS_RECEIVED, function* () {
    const { controlFlags } = yield* select(selectControlFlagsData);
    tell('rights', getUnknownControlFlags(controlFlags));
  });
  yield* takeEvery(SETTINGS_RECEIVED, function* () {
    tell('settings', getUnknownSettings(yield* select(selectSettingsData)));
  });
}
