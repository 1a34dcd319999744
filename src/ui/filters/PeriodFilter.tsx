import { useContext, useEffect, useState } from 'react';
import { getToday, type Interval } from '@/intl/model/intervals';
import type { MomentInput } from '@/intl/model/moments';
import type { Period, PredefinedPeriod } from '@/intl/model/periods';
import { useIntl } from '@/intl/model/useIntl';
import { useLatest } from '@/ui/base/useLatest';
import { ScreenFocusContext } from '@/ui/layout/ScreenFocusContext';
import { StyledCard } from '@/ui/layout/StyledCard';
import { StyledCardHeader } from '@/ui/layout/StyledCardHeader';
import { DatePicker } from './DatePicker';
import { PeriodFilterButtons } from './PeriodFilterButtons';

interface PeriodFilterProps {
  max?: MomentInput;
  maxRangeDuration?: number;
  min?: MomentInput;
  minRangeDuration?: number;
  /** Receives a preset's id or the dates picked in the calendar. */
  onChangeInterval?: (period: Period) => void;
  predefinedPeriods: readonly PredefinedPeriod[];
  value?: Interval;
}

/** A card for choosing a list's period, from a calendar or from presets. */
export function PeriodFilter({
  onChangeInterval,
  predefinedPeriods,
  value,
  ...limits
}: PeriodFilterProps) {
  const { translate } = useIntl();
  const [isCustomActive, setIsCustomActive] = useState(false);
  const [visibleMonth, setVisibleMonth] = useState<string>();

  const latest = useLatest({ onChangeInterval, value });
  const isScreenFocused = useContext(ScreenFocusContext);
  useEffect(() => {
    if (!isScreenFocused) return;
    return () => {
      // Leaving the screen turns an unfinished range into a single day.
      const { current } = latest;
      const { start, end } = current.value ?? {};
      if (start && !end) current.onChangeInterval?.({ start, end: getToday(start).end });
    };
  }, [isScreenFocused, latest]);

  return (
    <StyledCard>
      <StyledCardHeader>{translate('mdx_general_period')}</StyledCardHeader>
      <DatePicker
        {...limits}
        onChange={onChangeInterval}
        onMonthChange={setVisibleMonth}
        value={value}
        visibleMonth={visibleMonth}
      />
      <PeriodFilterButtons
        isCustomActive={isCustomActive}
        onClickCustomButton={() => setIsCustomActive(true)}
        onClickPredefinedPeriod={({ id, interval }) => {
          setIsCustomActive(false);
          setVisibleMonth(interval.end);
          onChangeInterval?.(id);
        }}
        predefinedPeriods={predefinedPeriods}
        value={value}
      />
    </StyledCard>
  );
}
