/*
 * Handles the rating actions that need more than a reducer: the store's review prompt, the
 * feedback request and the lookup of the usage time. Both ways of rating end in
 * `updateRateUsBannerState`, which the last saga here turns into the actual change of data. A
 * reply from a widget takes that route as well.
 */
import { call, put, select, takeEvery, takeLatest } from 'typed-redux-saga';
import { buildSettings } from '@/core/buildSettings';
import type { ActionOf } from '@/core/defineAction';
import { logger } from '@/core/logger';
import { showToast } from '@/core/state/toast';
import { selectIntlLocale } from '@/intl/state/intl';
import { requestReview } from '@/platform/review';
import { http } from '@/server/model/http';
import { selectAuthLastLoginUser, selectUserStorageKey } from '@/server/state/auth';
import { selectAppUsageTimeMs } from '@/sync/state/appUsage';
import { createFeedbackCard } from '../model/feedbackCard';
import {
  changeIsSendingFeedback,
  changeUnsentFeedback,
  handlePositiveUserRating,
  sendRateUsFeedback,
  toggleRateUsFeedbackVisibility,
  updateRateUsBannerState,
  updateRateUsData,
} from '../state/rateUs';

/**
 * The action carries just the reply. The usage total is added here, as the point from which the
 * next hour counts.
 */
function* updateRateUsBannerStateSaga({ state }: ActionOf<typeof updateRateUsBannerState>) {
  yield* put(updateRateUsData(state, yield* select(selectAppUsageTimeMs)));
}

function* handlePositiveUserRatingSaga() {
  try {
    // `later` counts like a press of the button: if one was counted before, a declined prompt
    // brings up the offer to stop asking.
    yield* put(updateRateUsBannerState((yield* call(requestReview)) ? 'done' : 'later'));
  } catch (error) {
    // A prompt that fails counts as done, so the user is not asked again for something that does
    // not work here.
    logger.warn(error);
    yield* put(updateRateUsBannerState('done'));
  }
}

function* rateUsFeedbackSaga({ comment, rating }: ActionOf<typeof sendRateUsFeedback>) {
  // Set before the form closes, so that the banner does not reappear behind it while the request
  // is running.
  yield* put(changeIsSendingFeedback(true));
  yield* put(toggleRateUsFeedbackVisibility(false));
  // Remembered now, because the user may change while the request is running.
  const sender = yield* select(selectUserStorageKey);
  const payload = createFeedbackCard({
    comment,
    locale: yield* select(selectIntlLocale),
    rating,
    user: yield* select(selectAuthLastLoginUser),
  });
  try {
    // Thrown inside the `try`, so a build without an address keeps the comment and shows the error
    // like a failed request.
    if (!buildSettings.feedbackUrl) throw new Error('Feedback: This build has no webhook');
    yield* call(http.post, buildSettings.feedbackUrl, { isUrlSecret: true, payload });
    yield* put(changeUnsentFeedback(''));
    yield* put(updateRateUsBannerState('done'));
    yield* put(showToast('cvl_rate_feedback_submitted_message', 'info'));
  } catch (error) {
    // Only the name: a network error's message can quote the address.
    logger.warn('Feedback: Sending failed', error instanceof Error && error.name);
    // Someone else is signed in by now and must not find the previous user's comment in the form.
    // The `finally` block still runs after this return.
    if (sender !== (yield* select(selectUserStorageKey))) return;
    yield* put(changeUnsentFeedback(comment));
    yield* put(showToast('cvl_an_error_occurred'));
  } finally {
    yield* put(changeIsSendingFeedback(false));
  }
}

export function* rateUsSaga() {
  // A newer positive rating cancels the wait for an older prompt, so one result is recorded. The
  // other two handle each action.
  yield* takeLatest(handlePositiveUserRating.match, handlePositiveUserRatingSaga);
  yield* takeEvery(sendRateUsFeedback.match, rateUsFeedbackSaga);
  yield* takeEvery(updateRateUsBannerState.match, updateRateUsBannerStateSaga);
}
