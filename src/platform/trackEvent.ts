import { logger } from '@/core/logger';
import { isEmpty } from '@/core/records';
import { analytics, type EventParameters } from './analytics';

const MAX_NAME_LENGTH = 40;

/** Converts an event name to the analytics service's format. */
export const trimEvent = (event: string): string =>
  event.slice(0, MAX_NAME_LENGTH).replaceAll('/', '_');

function send(name: string, params?: EventParameters): void {
  if (name) analytics.logEvent(name, params).catch((error: unknown) => logger.warn(error));
}

/** Tracks a user action. Never throws. */
export function trackEvent(event: string, params: EventParameters = {}): void {
  const details = isEmpty(params) ? '' : ` with params ${JSON.stringify(params)}`;
  logger.info(`Analytics: Tracking event ${event}${details}`);
  send(trimEvent(event), params);
}

/** Tracks a screen transition and a view of the new screen. */
export function trackScreen(previous: string, current: string): void {
  logger.info(`Analytics: Tracking screen transition ${previous} -> ${current}`);
  send('rv_screen_view', { rv_new_screen: current, rv_previous_screen: previous });
  const name = trimEvent(current);
  logger.info(`Analytics: Tracking trimmed navigation route ${name}`);
  send(name);
}
