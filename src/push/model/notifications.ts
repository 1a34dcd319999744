/*
 * Reduces a received notification to its ids and whether the user opened the app with it.
 */
import { isValidString } from '@/core/strings';
import type { ReceivedNotification } from '@/platform/pushTypes';

/** Ids only: actions are logged, and a notification's text must not be. Empty where absent. */
export interface GeneralizedNotification {
  readonly eventId: string;
  readonly isTapped: boolean;
  readonly notificationId: string;
  readonly objectId: string;
  readonly orderId: string;
  readonly topic: string;
}

export function generalizeNotification({
  data,
  foreground,
  userInteraction,
}: ReceivedNotification): GeneralizedNotification {
  // The first key with a valid string wins, so `id` counts only without a usable
  // `google.message_id`.
  const read = (...keys: string[]) => keys.map((key) => data?.[key]).find(isValidString) ?? '';
  // For `isTapped`, an absent `foreground` means not tapped, but an absent `userInteraction` does
  // not rule a tap out.
  return {
    eventId: read('rovanta.eventId'),
    isTapped: foreground === false && userInteraction !== false,
    notificationId: read('google.message_id', 'id', 'notificationId'),
    objectId: read('rovanta.objectId'),
    orderId: read('rovanta.orderId'),
    topic: read('rovanta.topicValue'),
  };
}
