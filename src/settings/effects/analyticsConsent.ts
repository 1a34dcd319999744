import { buffers } from 'redux-saga';
import { actionChannel, call, select, take } from 'typed-redux-saga';
import { matchAny } from '@/core/defineAction';
import { logger } from '@/core/logger';
import { rehydrateAppUserState, resetAppState } from '@/core/state/app';
import {
  selectIsPrivacyPolicyAccepted,
  toggleIsPrivacyPolicyAccepted,
} from '@/core/state/settingsModule';
import type { AnyAction } from '@/core/types';
import { analytics } from '@/platform/analytics';

/** Disabling also deletes the data collected so far. */
async function enableAnalytics(hasConsent: boolean): Promise<void> {
  const isEnabled = hasConsent && !analytics.isInTestLab;
  try {
    if (!isEnabled) {
      logger.info('Analytics: Resetting analytics data...');
      await analytics
        .reset()
        .then(() => logger.info('Analytics: Reset analytics data.'), logger.warn);
    }
    logger.info(`Analytics: Enabling/disabling analytics data: (${isEnabled})`);
    await analytics.setEnabled(isEnabled);
  } catch (error) {
    logger.warn('Analytics: An error occurred during activating/deactivating analytics: ', error);
  }
}

/**
 * Consent is per user, so it also changes on rehydration and sign-out. Changes are applied one at a
 * time, and the last one uses the current value.
 */
export function* analyticsConsentSaga() {
  const changes = yield* actionChannel(
    matchAny(toggleIsPrivacyPolicyAccepted, rehydrateAppUserState, resetAppState),
    buffers.sliding<AnyAction>(1),
  );
  while (true) {
    yield* take(changes);
    yield* call(enableAnalytics, yield* select(selectIsPrivacyPolicyAccepted));
  }
}
