import { StyleSheet, View } from 'react-native';
import type { Moment } from '@/intl/model/moments';
import { getTabStopProps } from '@/platform/arrowKeys';
import { getSelectedProps } from '@/platform/selectedButton';
import type { Theme } from '@/theme/defaultTheme';
import { useStyles } from '@/theme/ThemeContext';
import { Text } from '@/ui/base/Text';
import { Touchable } from '@/ui/base/Touchable';
import { DAYS_OF_WEEK, type DayRange } from './calendar';

interface CalendarDayProps {
  accessibilityLabel: string;
  day: Moment;
  disabled: boolean;
  isTabStop: boolean;
  onPress: () => void;
  range: DayRange;
  /** Zero-based column in the week. */
  weekday: number;
}

const SIZE = 40;

const createStyles = (theme: Theme) =>
  StyleSheet.create({
    cell: { alignItems: 'center', flex: 1, height: SIZE + 4, justifyContent: 'center' },
    between: {
      backgroundColor: theme.datepickerSelectedDayColor,
      bottom: 2,
      left: 0,
      opacity: 0.15,
      position: 'absolute',
      right: 0,
      top: 2,
    },
    betweenFromStart: { left: '50%' },
    betweenToEnd: { right: '50%' },
    betweenFromMargin: { borderBottomLeftRadius: SIZE / 2, borderTopLeftRadius: SIZE / 2 },
    betweenToMargin: { borderBottomRightRadius: SIZE / 2, borderTopRightRadius: SIZE / 2 },
    disc: {
      alignItems: 'center',
      borderRadius: SIZE / 2,
      height: SIZE,
      justifyContent: 'center',
      width: SIZE,
    },
    discToday: { backgroundColor: theme.datepickerTodayBackgroundColor },
    discChosen: { backgroundColor: theme.datepickerSelectedDayColor },
    text: { ...theme.fonts.bigBody, color: theme.cardTextColor },
    // Bold, because today's circle is barely visible inside a selected range.
    textToday: theme.fonts.boldBigBody,
    textChosen: { color: theme.datepickerSelectedDayTextColor },
    textDisabled: { opacity: Number(theme.buttonDisabledOpacity) },
  });

export function CalendarDay({
  accessibilityLabel,
  day,
  disabled,
  isTabStop,
  onPress,
  range: { end, start },
  weekday,
}: CalendarDayProps) {
  const styles = useStyles(createStyles);
  const isStart = day.isSame(start ?? null, 'day');
  const isEnd = day.isSame(end ?? null, 'day');
  const isChosen = isStart || isEnd;
  const isToday = day.isSame(undefined, 'day');
  const isBetween = !!start && !!end && !day.isBefore(start, 'day') && !day.isAfter(end, 'day');
  return (
    <Touchable
      {...getSelectedProps(isChosen || isBetween)}
      {...getTabStopProps(isTabStop)}
      accessibilityLabel={accessibilityLabel}
      disabled={disabled}
      onPress={onPress}
      style={styles.cell}
      testId={`day-${day.format('YYYY-MM-DD')}`}
    >
      {isBetween && !(isStart && isEnd) && (
        <View
          style={[
            styles.between,
            weekday === 0 && styles.betweenFromMargin,
            weekday === DAYS_OF_WEEK - 1 && styles.betweenToMargin,
            isStart && styles.betweenFromStart,
            isEnd && styles.betweenToEnd,
          ]}
        />
      )}
      <View style={[styles.disc, isToday && styles.discToday, isChosen && styles.discChosen]}>
        <Text
          maxFontSizeMultiplier={1.5}
          style={[
            styles.text,
            isToday && styles.textToday,
            isChosen && styles.textChosen,
            disabled && styles.textDisabled,
          ]}
        >
          {day.date()}
        </Text>
      </View>
    </Touchable>
  );
}
