import type { ComponentProps } from 'react';
import { useSelector } from 'react-redux';
import { getToday } from '@/intl/model/intervals';
import { toMoment } from '@/intl/model/moments';
import { getDatePickerPredefinedPeriods, PERIODS } from '@/intl/model/periods';
import { useIntl } from '@/intl/model/useIntl';
import { selectStartOfToday } from '@/intl/state/clock';
import { selectIntlLocale } from '@/intl/state/intl';
import { PeriodFilter } from '@/ui/filters/PeriodFilter';

interface HistoryPeriodFilterProps
  extends Pick<
    ComponentProps<typeof PeriodFilter>,
    'maxRangeDuration' | 'onChangeInterval' | 'value'
  > {
  /** How far back the service keeps the records; unlimited by default. */
  history?: readonly [count: number, unit: 'days' | 'months'];
}

const PRESETS = [
  PERIODS.PERIOD_TODAY,
  PERIODS.PERIOD_YESTERDAY,
  PERIODS.PERIOD_LAST_7_DAYS,
  PERIODS.PERIOD_THIS_WEEK,
  PERIODS.PERIOD_LAST_WEEK,
];

/** The period card of a filter over past records. */
export function HistoryPeriodFilter({ history, ...props }: HistoryPeriodFilterProps) {
  const { translate } = useIntl();
  const locale = useSelector(selectIntlLocale);
  const today = useSelector(selectStartOfToday);
  return (
    <PeriodFilter
      {...props}
      max={getToday(today).end}
      min={history && toMoment(today).subtract(...history)}
      minRangeDuration={1}
      predefinedPeriods={getDatePickerPredefinedPeriods(PRESETS, locale, translate)}
    />
  );
}
