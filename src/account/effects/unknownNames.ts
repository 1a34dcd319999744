/*
 * Waits for received control flags or settings, reads them back from the store and warns about
 * names outside the known sets.
 */
import { select, takeEvery } from 'typed-redux-saga';
import { logger } from '@/core/logger';
import { getUnknownControlFlags } from '../model/controlFlags';
import { getUnknownSettings } from '../model/settings';
import { receiveControlFlags, selectControlFlagsData } from '../state/controlFlags';
import { receiveSettings, selectSettingsData } from '../state/settings';

function logUnknown(kind: string, names: readonly string[]) {
  // Without this check, a reply with only known names would still log a warning.
  if (names.length > 0) logger.warn(`Account: Ignoring unknown ${kind}: ${names.join(', ')}`);
}

/** A newer service may send permissions and settings that this app does not know. Logs them. */
export function* unknownNamesSaga() {
  // Reducers run before sagas see an action, so the selector already returns the new data.
  yield* takeEvery(receiveControlFlags.match, function* () {
    const { controlFlags } = yield* select(selectControlFlagsData);
    logUnknown('rights', getUnknownControlFlags(controlFlags));
  });
  yield* takeEvery(receiveSettings.match, function* () {
    logUnknown('settings', getUnknownSettings(yield* select(selectSettingsData)));
  });
}
