import { buffers } from 'redux-saga';
import { actionChannel, call, select, take } from 'typed-redux-saga';
import { logger } from '@/core/logger';
import { rehydrateAppUserState, resetAppState } from '@/core/state/app';
import type { AnyAction } from '@/core/types';
import { analytics } from '@/platform/analytics';
import {
  selectIsPrivacyPolicyAccepted,
  TOGGLE_IS_PRIVACY_POLICY_ACCEPTED,
} from '../state/settingsModule';

/** Switches the counting on or off; without consent nothing that was counted stays either. */
export async function enableAnalytics(isWanted: boolean): Promise<void> {
  const isEnabled = isWanted && !analytics.isInTestLab;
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
 * Keeps the counting in step with the consent, which belongs to one user: it comes with his saved
 * state and leaves with him. One switch at a time, and the last one follows the flag as it stands.
 */
export function* analyticsConsentSaga() {
  const changes = yield* actionChannel(
    [TOGGLE_IS_PRIVACY_POLICY_ACCEPTED, rehydrateAppUserState.type, resetAppState.type],
    buffers.sliding<AnyAction>(1),
  );
  while (true) {
    yield* take(changes);
    yield* call(enableAnalytics, yield* select(selectIsPrivacyPolicyAccepted));
  }
}
