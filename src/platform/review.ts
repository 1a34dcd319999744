import * as StoreReview from 'expo-store-review';

// Checked once up front, because screens need the result synchronously.
let isAvailable = false;
StoreReview.hasAction().then(
  (hasAction) => {
    isAvailable = hasAction;
  },
  () => undefined,
);

/** Whether the device can show the app store review prompt. */
export const isReviewAvailable = (): boolean => isAvailable;

/** Stores never report whether the user left a review, so showing the prompt counts as success. */
export async function requestReview(): Promise<boolean> {
  await StoreReview.requestReview();
  return true;
}
