import { exposeToTests } from './exposeToTests';

/** Browsers have no review prompt; this stand-in is for end-to-end tests. */
const reviewPrompt = { isAvailable: false, result: true, timesShown: 0 };

exposeToTests('reviewPrompt', reviewPrompt);

export const isReviewAvailable = (): boolean => reviewPrompt.isAvailable;

export async function requestReview(): Promise<boolean> {
  reviewPrompt.timesShown += 1;
  return reviewPrompt.result;
}
