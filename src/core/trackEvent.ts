import { analytics, type EventParameters } from '@/platform/analytics';
import { logger } from './logger';
import { isEmpty } from './records';

const LONGEST_NAME = 40;

/** An event's name as the analytics service takes it. */
const trimEvent = (event: string): string => event.slice(0, LONGEST_NAME).replaceAll('/', '_');

/** Counts something that the user did. Never fails. */
export function trackEvent(event: string, params: EventParameters = {}): void {
  const details = isEmpty(params) ? '' : ` with params ${JSON.stringify(params)}`;
  logger.info(`Analytics: Tracking event ${event}${details}`);
  const name = trimEvent(event);
  if (name) analytics.logEvent(name, params).catch((error: unknown) => logger.warn(error));
}
