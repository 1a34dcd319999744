/*
 * Names today and yesterday with translated words and leaves any other time to formatDateOnly,
 * which shows invalid dates as a dash.
 */
import { type DateValue, isToday, isYesterday } from './dates';
import { formatDateOnly } from './formatDates';
import { translate } from './translate';

/** The day heading in a chronological list. */
export function formatSeparatorTime(time: DateValue): string {
  if (isToday(time)) return translate('mdx_period_today');
  return isYesterday(time) ? translate('mdx_period_yesterday') : formatDateOnly(time);
}
