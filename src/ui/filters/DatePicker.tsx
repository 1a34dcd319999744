import { useState, useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';
import { capitalizeFirstLetter } from '@/core/strings';
import { getCurrentLocale } from '@/intl/model/dictionary';
import type { Interval } from '@/intl/model/intervals';
import { getMomentLocale, type Moment, type MomentInput, toMoment } from '@/intl/model/moments';
import { subscribeToIntl } from '@/intl/model/revision';
import { getArrowKeyProps } from '@/platform/arrowKeys';
import type { Theme } from '@/theme/defaultTheme';
import { useStyles, useTheme } from '@/theme/ThemeContext';
import { Text } from '@/ui/base/Text';
import { Touchable } from '@/ui/base/Touchable';
import { ArrowLeftIcon } from '@/ui/icons/ArrowLeftIcon';
import { ArrowRightIcon } from '@/ui/icons/ArrowRightIcon';
import { CalendarDay } from './CalendarDay';
import {
  canPickDay,
  DAYS_OF_WEEK,
  getWeekdays,
  getWeeks,
  pickDay,
  toDay,
  toRange,
} from './calendar';

interface CommonProps {
  /** The last selectable day. */
  max?: MomentInput;
  /** In days, inclusive. */
  maxRangeDuration?: number;
  /** The first selectable day. */
  min?: MomentInput;
  minRangeDuration?: number;
  /** Receives the start of the newly visible month. */
  onMonthChange?: (month: string) => void;
  /** Any time in the month to show. */
  visibleMonth?: string;
}

interface RangeProps extends CommonProps {
  allowRangeSelection?: true;
  /** The first press reports only `start`. Pass that back as `value`; the next press adds `end`. */
  onChange?: (interval: Interval) => void;
  value?: Interval | null;
}

interface DayProps extends CommonProps {
  allowRangeSelection: false;
  onChange?: (day: string) => void;
  value?: string | null;
}

export type DatePickerProps = RangeProps | DayProps;

const createStyles = (theme: Theme) =>
  StyleSheet.create({
    calendar: { alignSelf: 'center', maxWidth: 420, width: '100%' },
    line: { alignItems: 'center', flexDirection: 'row' },
    arrow: { alignItems: 'center', height: 44, justifyContent: 'center', width: 44 },
    arrowDisabled: { opacity: Number(theme.buttonDisabledOpacity) },
    title: {
      ...theme.fonts.smallTitleRegular,
      color: theme.cardTextColor,
      flex: 1,
      textAlign: 'center',
    },
    weekday: {
      ...theme.fonts.label,
      color: theme.cardLabelTextColor,
      flex: 1,
      paddingVertical: 6,
      textAlign: 'center',
    },
    noDay: { flex: 1 },
  });

/** A month calendar for picking a day or a range of days. */
export function DatePicker(props: DatePickerProps) {
  const { max, maxRangeDuration, min, minRangeDuration, onMonthChange, visibleMonth } = props;
  const styles = useStyles(createStyles);
  const { cardTextColor } = useTheme();
  const locale = useSyncExternalStore(subscribeToIntl, getCurrentLocale, getCurrentLocale);
  // Keep the month the user paged to until the `visibleMonth` prop changes.
  const [shown, setShown] = useState({ month: visibleMonth, requested: visibleMonth });
  if (shown.requested !== visibleMonth) setShown({ month: visibleMonth, requested: visibleMonth });

  const chosenDay =
    props.allowRangeSelection === false ? (toDay(props.value) ?? toMoment()) : undefined;
  const range =
    props.allowRangeSelection === false
      ? { end: chosenDay, start: chosenDay }
      : toRange(props.value);
  const limits = {
    max: max ? toMoment(max) : undefined,
    maxRangeDuration,
    min: min ? toMoment(min) : undefined,
    minRangeDuration,
  };
  const month = (toDay(shown.month) ?? range.end ?? range.start ?? toMoment()).locale(
    getMomentLocale(locale),
  );

  const monthFormat = new Intl.DateTimeFormat(locale, { month: 'long', year: 'numeric' });
  const dayFormat = new Intl.DateTimeFormat(locale, {
    day: 'numeric',
    month: 'long',
    weekday: 'long',
    year: 'numeric',
  });

  const press = (day: Moment) => {
    if (props.allowRangeSelection === false) props.onChange?.(day.toISOString());
    else props.onChange?.(pickDay(day, range));
  };
  const renderArrow = (step: 1 | -1) => {
    const other = month.add(step, 'month').startOf('month');
    const isBeyond =
      step < 0
        ? other.isBefore(limits.min ?? null, 'month')
        : other.isAfter(limits.max ?? null, 'month');
    const Icon = step < 0 ? ArrowLeftIcon : ArrowRightIcon;
    return (
      <Touchable
        accessibilityLabel={monthFormat.format(other.toDate())}
        disabled={isBeyond}
        onPress={() => {
          setShown({ month: other.toISOString(), requested: visibleMonth });
          onMonthChange?.(other.toISOString());
        }}
        style={[styles.arrow, isBeyond && styles.arrowDisabled]}
        testId={step < 0 ? 'previous-month' : 'next-month'}
      >
        <Icon fill={cardTextColor} />
      </Touchable>
    );
  };

  const weeks = getWeeks(month);
  const isSelectable = (day: Moment) =>
    day.isSame(month, 'month') && canPickDay(day, range, limits);
  const selectableDays = weeks.flat().filter(isSelectable);
  const tabStop =
    selectableDays.find((day) => day.isSame(range.end ?? range.start, 'day')) ?? selectableDays[0];
  return (
    <View style={styles.calendar}>
      <View style={styles.line}>
        {renderArrow(-1)}
        <Text accessibilityLiveRegion="polite" accessibilityRole="header" style={styles.title}>
          {capitalizeFirstLetter(monthFormat.format(month.toDate()))}
        </Text>
        {renderArrow(1)}
      </View>
      <View aria-hidden style={styles.line}>
        {getWeekdays(month).map((weekday) => (
          <Text key={weekday} maxFontSizeMultiplier={1.2} numberOfLines={1} style={styles.weekday}>
            {weekday}
          </Text>
        ))}
      </View>
      <View {...getArrowKeyProps(DAYS_OF_WEEK)}>
        {weeks.map((week) => (
          <View key={week[0]?.valueOf()} style={styles.line}>
            {week.map((day, weekday) =>
              day.isSame(month, 'month') ? (
                <CalendarDay
                  accessibilityLabel={dayFormat.format(day.toDate())}
                  day={day}
                  disabled={!isSelectable(day)}
                  isTabStop={day === tabStop}
                  key={day.valueOf()}
                  onPress={() => press(day)}
                  range={range}
                  weekday={weekday}
                />
              ) : (
                <View key={day.valueOf()} style={styles.noDay} />
              ),
            )}
          </View>
        ))}
      </View>
    </View>
  );
}
