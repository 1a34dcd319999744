import { type DateValue, isToday, isYesterday } from '@/intl/model/dates';
import { formatDateOnly } from '@/intl/model/formatDates';
import { translate } from '@/intl/model/translate';

/** The day heading in a chronological list. */
export function formatSeparatorTime(time: DateValue): string {
  if (isToday(time)) return translate('mdx_period_today');
  return isYesterday(time) ? translate('mdx_period_yesterday') : formatDateOnly(time);
}
