/*
 * Turns a rating and its comment into a message card, adding the app version, device and time as
 * facts.
 */
import { isProduction } from '@/core/config';
import { combineStrings } from '@/core/strings';
import { getBuildNumber, getDevice, getVersion } from '@/platform/device';

interface Feedback {
  readonly comment: string;
  readonly locale: string;
  /**
   * Must not be negative, or `repeat` throws a `RangeError`. A rating of 3 gives the title three
   * stars.
   */
  readonly rating: number;
  readonly user: string;
}

/** The body that the team chat's incoming webhook expects. */
export function createFeedbackCard({ comment, locale, rating, user }: Feedback) {
  const title = `Corvello App Rating ${'★'.repeat(rating)}`;
  // The keys are the labels on the card, and `Object.entries` keeps them in this order.
  const facts = {
    Rating: rating,
    'Feedback created at': new Date().toString(),
    Locale: locale,
    Production: isProduction(),
    'App version': combineStrings([getVersion(), getBuildNumber()], ' - '),
    Device: getDevice(),
    User: user,
  };
  return {
    '@context': 'https://schema.org/extensions',
    '@type': 'MessageCard',
    sections: [
      {
        activityText: comment,
        activityTitle: title,
        facts: Object.entries(facts).map(([name, value]) => ({ name, value })),
        markdown: true,
      },
    ],
    summary: title,
  };
}
