/*
 * Holds what the app knows about asking for a rating and derives from it whether to ask now. Each
 * final reply stores the usage total and the time, and the banner is due again once enough of both
 * has accumulated since. `updateRateUsBannerState` is the way in for replies: the saga passes it
 * on as `updateRateUsData`, whose reducer counts the "later" replies. The visibility selectors
 * build on each other, so whatever hides the menu entry hides the banner too.
 */
import { createModuleState } from '@/core/createModuleState';
import { defineAction } from '@/core/defineAction';
import { omit } from '@/core/records';
import { selectAppNetworkIsConnected } from '@/core/state/app';
import type { State } from '@/core/types';
import { isReviewAvailable } from '@/platform/review';
import { selectAppUsageTimeMs } from '@/sync/state/appUsage';
import {
  getRemainingMinEvaluationPeriodMs,
  RATE_US_EVALUATION_PERIOD_MS,
  type RateUsBannerState,
} from '../model/rateUs';

interface RateUsData {
  readonly askLaterCount: number;
  readonly bannerState: RateUsBannerState;
  /** The banner offers to stop asking, in place of its question. */
  readonly confirmLaterVisible: boolean;
  readonly dialogVisible: boolean;
  readonly feedbackVisible: boolean;
  readonly isSendingFeedback: boolean;
  /**
   * A snapshot of the total, not a duration. With 5 hours here and a total of 6.5, the app has
   * been used for 1.5 hours since the reply.
   */
  readonly lastChangeAppUsageTimeMs: number;
  readonly lastChangeTimestampMs: number;
  /** Feedback that could not be sent. The form opens with it next time. */
  readonly unsentFeedback: string;
}

const rateUs = createModuleState<RateUsData>({
  name: 'rateUs',
  initialData: {
    askLaterCount: 0,
    bannerState: 'init',
    confirmLaterVisible: false,
    dialogVisible: false,
    feedbackVisible: false,
    isSendingFeedback: false,
    lastChangeAppUsageTimeMs: 0,
    lastChangeTimestampMs: Date.now(),
    unsentFeedback: '',
  },
  // The slice outlives a sign-out; what one user typed must not.
  cache: {
    scope: 'device',
    // A stored `isSendingFeedback` would hide the banner after a restart, with no request left to
    // reset it.
    toStored: ({ data }) => ({ data: omit(data, 'isSendingFeedback', 'unsentFeedback') }),
  },
});

export const rateUsSlice = rateUs.slice;

export const updateRateUsBannerState = defineAction(
  'rateUs/UPDATE_RATE_US_BANNER_STATE_SAGA',
  (state: RateUsBannerState) => ({ state }),
);
export const handlePositiveUserRating = defineAction('rateUs/HANDLE_POSITIVE_USER_RATING_SAGA');
export const sendRateUsFeedback = defineAction(
  'rateUs/SEND_RATE_US_FEEDBACK_SAGA',
  (rating: number, comment: string) => ({ comment, rating }),
);

/** From the second "later" on, the banner first offers to stop asking, and stays due meanwhile. */
export const updateRateUsData = rateUs.createAction(
  'UPDATE_RATE_US_BANNER_STATE',
  (state: RateUsBannerState, usageTimeMs: number) => ({ now: Date.now(), state, usageTimeMs }),
  (data, { now, state, usageTimeMs }) => {
    // A "later" given in the confirmation belongs to the one that opened it, so it is not counted
    // again.
    const isCounted = state === 'later' && !data.confirmLaterVisible;
    const askLaterCount = data.askLaterCount + (isCounted ? 1 : 0);
    // Leaves the state, usage and time as they were, so the banner remains due. For example, the
    // first "later" makes the count 1 and restarts both periods; the second makes it 2 and ends
    // here; closing the confirmation then restarts them with the count still at 2.
    if (isCounted && askLaterCount > 1) return { askLaterCount, confirmLaterVisible: true };
    return {
      askLaterCount,
      bannerState: state,
      confirmLaterVisible: false,
      lastChangeAppUsageTimeMs: usageTimeMs,
      lastChangeTimestampMs: now,
    };
  },
);
export const toggleRateUsDialogVisibility = rateUs.createToggle(
  'dialogVisible',
  'TOGGLE_RATE_US_DIALOG_VISIBILITY',
);
export const toggleRateUsFeedbackVisibility = rateUs.createToggle(
  'feedbackVisible',
  'TOGGLE_RATE_US_FEEDBACK_VISIBILITY',
);
export const changeIsSendingFeedback = rateUs.createChange('isSendingFeedback');
/**
 * Set to the comment when sending fails and to an empty text when it succeeds.
 */
export const changeUnsentFeedback = rateUs.createChange('unsentFeedback');

export const selectRateUsBannerState = rateUs.createSelect('bannerState');
export const selectRateUsConfirmLaterVisible = rateUs.createSelect('confirmLaterVisible');
export const selectRateUsDialogVisible = rateUs.createSelect('dialogVisible');
export const selectRateUsFeedbackVisible = rateUs.createSelect('feedbackVisible');
const selectIsSendingFeedback = rateUs.createSelect('isSendingFeedback');
export const selectRateUsLastChangeTimestampMs = rateUs.createSelect('lastChangeTimestampMs');
export const selectUnsentFeedback = rateUs.createSelect('unsentFeedback');

/** 0 once the app no longer asks. */
export function selectRateUsAppUsageSinceLastRequestMs(state: State): number {
  // After `done` or `never` the result is 0, which can never exceed the required hour, so this
  // alone keeps the banner hidden.
  const { bannerState, lastChangeAppUsageTimeMs } = rateUsSlice.select(state).data;
  const isAsking = bannerState === 'init' || bannerState === 'later';
  return isAsking ? selectAppUsageTimeMs(state) - lastChangeAppUsageTimeMs : 0;
}

/**
 * `never` does not hide the entry: it stops the app from asking, but the user can still rate. Just
 * `done` removes it.
 */
export const selectRateUsMenuVisible = (state: State): boolean =>
  selectAppNetworkIsConnected(state) &&
  selectRateUsBannerState(state) !== 'done' &&
  isReviewAvailable();

/**
 * Reads the clock, so the result can change without an action. When the waiting period ends, the
 * banner appears the next time this selector runs.
 */
export const selectRateUsBannerVisible = (state: State): boolean =>
  selectRateUsMenuVisible(state) &&
  !selectIsSendingFeedback(state) &&
  selectRateUsAppUsageSinceLastRequestMs(state) > RATE_US_EVALUATION_PERIOD_MS &&
  getRemainingMinEvaluationPeriodMs(selectRateUsLastChangeTimestampMs(state)) === 0;
