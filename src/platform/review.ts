import * as StoreReview from 'expo-store-review';

// Asked once: screens need the answer while they draw.
let isAvailable = false;
StoreReview.hasAction().then(
  (answer) => {
    isAvailable = answer;
  },
  () => undefined,
);

/** Whether this device can ask for a review in the app's store. */
export const isReviewAvailable = (): boolean => isAvailable;

/** Asks for a review. The store never tells whether there was one: shown counts as done. */
export async function requestReview(): Promise<boolean> {
  await StoreReview.requestReview();
  return true;
}
