import { exposeToTests } from './exposeToTests';

/** A browser has no store that could ask for a review. */
const reviewPrompt = { isAvailable: false, answer: true, timesShown: 0 };

exposeToTests('reviewPrompt', reviewPrompt);

export const isReviewAvailable = (): boolean => reviewPrompt.isAvailable;

export async function requestReview(): Promise<boolean> {
  reviewPrompt.timesShown += 1;
  return reviewPrompt.answer;
}
