import { logger } from '@/core/logger';
import { isEmpty } from '@/core/records';
import { analytics, type EventParameters } from './analytics';

const LONGEST_NAME = 40;

/** An event's name as the analytics service takes it. */
export const trimEvent = (event: string): string =>
  event.slice(0, LONGEST_NAME).replaceAll('/', '_');

function send(name: string, params?: EventParameters): void {
  if (name) analytics.logEvent(name, params).catch((error: unknown) => logger.warn(error));
}

/** Counts something that the user did. Never fails. */
export function trackEvent(event: string, params: EventParameters = {}): void {
  const details = isEmpty(params) ? '' : ` with params ${JSON.stringify(params)}`;
  logger.info(`Analytics: Tracking event ${event}${details}`);
  send(trimEvent(event), params);
}

/** Counts the way from one screen to another, and the visit to that one. */
export function trackScreen(previous: string, current: string): void {
  logger.info(`Analytics: Tracking screen transition ${previous} -> ${current}`);
  send('rv_screen_view', { rv_new_screen: current, rv_previous_screen: previous });
  const name = trimEvent(current);
  logger.info(`Analytics: Tracking trimmed navigation route ${name}`);
  send(name);
}
