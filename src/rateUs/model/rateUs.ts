import { isDevelopment } from '@/core/config';

/** `init`: never answered. `never`: do not ask again. `done`: rated, or feedback sent. */
export type RateUsBannerState = 'done' | 'init' | 'later' | 'never';

/** How long the app must have been used since the last reply before it asks. */
export const RATE_US_EVALUATION_PERIOD_MS = 3_600_000;
/** How much time must have passed as well: 14 days. */
const RATE_US_MIN_EVALUATION_PERIOD_MINUTES = isDevelopment() ? 2 : 20_160;

export const getRemainingMinEvaluationPeriodMs = (lastChangeTimestampMs: number): number =>
  Math.max(
    0,
    RATE_US_MIN_EVALUATION_PERIOD_MINUTES * 60_000 - (Date.now() - lastChangeTimestampMs),
  );
