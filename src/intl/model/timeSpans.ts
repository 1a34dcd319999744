import { compareNumbers } from '@/core/comparators';
import { getDayMonthYear, getTimeInMs, getTimeInS } from './dates';
import { formatDateTime, formatTime } from './formatDates';
import { formatDuration } from './formatDurations';
import { HTML_ENTITIES } from './htmlEntities';

/** A record of something that lasted a while, such as a trip or a standstill. */
interface TimeSpan {
  /** In seconds. */
  readonly duration?: number | null;
  readonly endTime?: string | null;
  readonly startTime?: string | null;
}

const { MDASH } = HTML_ENTITIES;

/** With the date if the span ends on another day. */
export const formatSpanStart = (
  { endTime, startTime }: TimeSpan,
  fallback: string = MDASH,
): string =>
  !endTime || getDayMonthYear(startTime) === getDayMonthYear(endTime)
    ? formatTime(startTime, undefined, fallback)
    : formatDateTime(startTime, false, fallback);

export const formatSpanEnd = ({ endTime }: TimeSpan, fallback: string = MDASH): string =>
  formatTime(endTime, undefined, fallback);

export function formatSpanDuration(
  { duration, endTime, startTime }: TimeSpan,
  fallback: string = MDASH,
): string {
  const seconds = duration || getTimeInS(endTime) - getTimeInS(startTime);
  return seconds ? formatDuration(seconds, seconds > 60 ? ['d', 'h', 'm'] : undefined) : fallback;
}

/** The latest end first. A span without an end time precedes them all. */
export const sortByLatestEnd = <Span extends TimeSpan>(spans: readonly Span[]): Span[] =>
  spans
    .map((span) => ({ end: getTimeInMs(span.endTime), span }))
    .sort((a, b) => compareNumbers(a.end, b.end))
    .map(({ span }) => span)
    .reverse();
