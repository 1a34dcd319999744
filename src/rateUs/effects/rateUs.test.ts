/*
 * Runs the rating slice, the usage slice and the saga together in a real store, and checks them
 * through the selectors that widgets use. Time and usage are moved by hand, while the review
 * prompt and `fetch` are replaced, so each test decides how the outside world answers.
 */
import { buildSettings } from '@/core/buildSettings';
import { logger } from '@/core/logger';
import { selectToast } from '@/core/state/toast';
import { requestReview } from '@/platform/review';
import { appUsageSlice, selectAppUsageTimeMs, updateAppUsage } from '@/sync/state/appUsage';
import { createFeatureStore } from '@/testing/testFeature';
import { createResponse } from '@/testing/testService';
import {
  handlePositiveUserRating,
  rateUsSlice,
  selectRateUsBannerState,
  selectRateUsBannerVisible,
  selectRateUsConfirmLaterVisible,
  selectRateUsMenuVisible,
  selectUnsentFeedback,
  sendRateUsFeedback,
  updateRateUsBannerState,
} from '../state/rateUs';
import { rateUsSaga } from './rateUs';

jest.mock('@/platform/review', () => ({ isReviewAvailable: () => true, requestReview: jest.fn() }));

const HOUR = 3_600_000;
const TWO_WEEKS = 14 * 24 * HOUR;

// Lets two weeks pass at once; `setSystemTime` also depends on fake timers.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

function setUp() {
  const store = createFeatureStore([appUsageSlice, rateUsSlice], rateUsSaga);
  return {
    dispatch: store.dispatch,
    read: <Value>(selector: (state: ReturnType<typeof store.getState>) => Value) =>
      selector(store.getState()),
    // Moves the clock by `time` and adds `usage` to the total so far, both in milliseconds. The
    // two are separate, so a test can fulfil one period without the other.
    pass(usage: number, time: number) {
      jest.setSystemTime(Date.now() + time);
      store.dispatch(updateAppUsage(0, selectAppUsageTimeMs(store.getState()) + usage));
    },
  };
}

test('the banner needs both periods, and offers to stop asking from the second "later" on', () => {
  const { dispatch, pass, read } = setUp();
  // Exactly one hour is not enough, since the selector compares with `>`. The one millisecond
  // added next tips it.
  pass(HOUR, TWO_WEEKS);
  expect(read(selectRateUsBannerVisible)).toBe(false);
  pass(1, 0);
  expect(read(selectRateUsBannerVisible)).toBe(true);

  dispatch(updateRateUsBannerState('later'));
  // Enough usage, but just a minute since the reply, so the banner stays away until the two weeks
  // below are added.
  pass(2 * HOUR, 60_000);
  expect(read(selectRateUsBannerVisible)).toBe(false);
  pass(0, TWO_WEEKS);
  // The second "later" restarts neither period: it switches the banner to its confirmation, which
  // is why it is still visible.
  dispatch(updateRateUsBannerState('later'));
  expect(read(selectRateUsBannerVisible)).toBe(true);
  expect(read(selectRateUsConfirmLaterVisible)).toBe(true);

  // `never` silences the banner for good, however much is used, but keeps the menu entry.
  dispatch(updateRateUsBannerState('never'));
  pass(2 * HOUR, TWO_WEEKS);
  expect(read(selectRateUsBannerVisible)).toBe(false);
  expect(read(selectRateUsMenuVisible)).toBe(true);
});

test.each([
  ['is shown', async () => true, 'done'],
  ['is declined', async () => false, 'later'],
  ['fails', () => Promise.reject(new Error('No store')), 'done'],
])('when the review prompt %s', async (_, prompt, expected) => {
  const { dispatch, read } = setUp();
  jest.mocked(requestReview).mockImplementation(prompt);
  dispatch(handlePositiveUserRating());
  // Advancing by 0 runs no long timers; it lets the pending promises settle, so that the saga can
  // finish.
  await jest.advanceTimersByTimeAsync(0);
  expect(read(selectRateUsBannerState)).toBe(expected);
});

test('feedback counts as sent only once the webhook has taken it', async () => {
  const { dispatch, pass, read } = setUp();
  pass(2 * HOUR, TWO_WEEKS);
  const info = jest.spyOn(logger, 'info');
  const fetch = jest.spyOn(globalThis, 'fetch');
  const send = async (status: number) => {
    fetch.mockResolvedValue(createResponse({ status }));
    dispatch(sendRateUsFeedback(1, 'Too slow'));
    // Checked before anything is awaited: the banner must vanish as soon as sending starts.
    expect(read(selectRateUsBannerVisible)).toBe(false);
    await jest.advanceTimersByTimeAsync(0);
  };

  // A failure keeps the comment and leaves the banner state alone, so the banner is due again.
  await send(503);
  expect(read(selectToast).level).toBe('error');
  expect(read(selectUnsentFeedback)).toBe('Too slow');
  expect(read(selectRateUsBannerVisible)).toBe(true);

  await send(200);
  expect(read(selectRateUsBannerState)).toBe('done');
  const request = fetch.mock.lastCall?.[1];
  expect(request?.headers).not.toHaveProperty('Authorization');
  expect(JSON.parse(String(request?.body))).toMatchObject({
    sections: [{ activityText: 'Too slow' }],
    summary: 'Corvello App Rating ★',
  });
  expect(JSON.stringify(info.mock.calls)).not.toContain(buildSettings.feedbackUrl);
});
