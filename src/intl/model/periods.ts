/*
 * Turns preset ids into concrete dates and translated titles for a date filter, and tells which
 * presets a chosen interval equals. A table maps each id to a string code and an interval
 * function, which is called with the current time on each request. The locale travels inside that
 * moment and decides the first weekday. It has no effect on the title, whose language depends on
 * the translate function in use.
 */
import type { ValueOf } from '@/core/types';
import { getTimeInMs } from './dates';
import {
  type ClosedInterval,
  getLast7Days,
  getLast7DaysAndTomorrow,
  getLast30Days,
  getLastMonth,
  getLastWeek,
  getNextMonthFromNow,
  getNextWeekFromNow,
  getThisMonth,
  getThisWeek,
  getThisWeekUntilToday,
  getToday,
  getYesterday,
  type Interval,
} from './intervals';
import { getMomentForLocale, type Moment } from './moments';
import { translate } from './translate';

/**
 * Each value equals its key and indexes DEFINITIONS, whose Record type makes the compiler demand
 * an entry for a new id.
 */
export const PERIODS = {
  PERIOD_TODAY: 'PERIOD_TODAY',
  PERIOD_YESTERDAY: 'PERIOD_YESTERDAY',
  PERIOD_LAST_7_DAYS: 'PERIOD_LAST_7_DAYS',
  PERIOD_THIS_WEEK: 'PERIOD_THIS_WEEK',
  PERIOD_THIS_WEEK_UNTIL_TODAY: 'PERIOD_THIS_WEEK_UNTIL_TODAY',
  PERIOD_LAST_WEEK: 'PERIOD_LAST_WEEK',
  PERIOD_NEXT_WEEK_FROM_NOW: 'PERIOD_NEXT_WEEK_FROM_NOW',
  PERIOD_NEXT_MONTH_FROM_NOW: 'PERIOD_NEXT_MONTH_FROM_NOW',
  PERIOD_LAST_7_DAYS_AND_TOMORROW: 'PERIOD_LAST_7_DAYS_AND_TOMORROW',
  PERIOD_LAST_30_DAYS: 'PERIOD_LAST_30_DAYS',
  PERIOD_THIS_MONTH: 'PERIOD_THIS_MONTH',
  PERIOD_LAST_MONTH: 'PERIOD_LAST_MONTH',
} as const;
export type PeriodId = ValueOf<typeof PERIODS>;

/** A preset, which moves with the date, or fixed dates. */
export type Period = PeriodId | Interval;

/** A filter preset: its translated title and its interval relative to now. */
export interface PredefinedPeriod {
  id: PeriodId;
  /**
   * Computed once, when the preset is built. It does not move on at midnight, so build the presets
   * again to refresh it.
   */
  interval: ClosedInterval;
  title: string;
}

interface Definition {
  stringCode: string;
  /**
   * Fills the `days` placeholder of the title. The 7-day and 30-day presets share a string code
   * and differ in this value.
   */
  days?: string;
  /**
   * The moment must carry the locale, because the current week is cut at that locale's first
   * weekday.
   */
  getInterval: (now: Moment) => ClosedInterval;
}

/**
 * Both current-week presets have the same title but different ends: on a Wednesday, one runs to
 * the end of the week and the other to the end of Wednesday. The day counts come on top of today,
 * so on 10 March the 7-day preset starts on 3 March. PERIOD_LAST_WEEK runs from Monday to Sunday
 * whatever the locale.
 */
const DEFINITIONS: Readonly<Record<PeriodId, Definition>> = {
  PERIOD_TODAY: { stringCode: 'mdx_period_today', getInterval: getToday },
  PERIOD_YESTERDAY: { stringCode: 'mdx_period_yesterday', getInterval: getYesterday },
  PERIOD_LAST_7_DAYS: { stringCode: 'mdx_period_last_days', days: '7', getInterval: getLast7Days },
  PERIOD_THIS_WEEK: { stringCode: 'mdx_period_current_week', getInterval: getThisWeek },
  PERIOD_THIS_WEEK_UNTIL_TODAY: {
    stringCode: 'mdx_period_current_week',
    getInterval: getThisWeekUntilToday,
  },
  PERIOD_LAST_WEEK: { stringCode: 'mdx_period_last_week', getInterval: getLastWeek },
  PERIOD_NEXT_WEEK_FROM_NOW: {
    stringCode: 'mdx_period-next-week-from-now',
    getInterval: getNextWeekFromNow,
  },
  PERIOD_NEXT_MONTH_FROM_NOW: {
    stringCode: 'mdx_period-next-month-from-now',
    getInterval: getNextMonthFromNow,
  },
  PERIOD_LAST_7_DAYS_AND_TOMORROW: {
    stringCode: 'mdx_period_last_days_and_tomorrow',
    days: '7',
    getInterval: getLast7DaysAndTomorrow,
  },
  PERIOD_LAST_30_DAYS: {
    stringCode: 'mdx_period_last_days',
    days: '30',
    getInterval: getLast30Days,
  },
  PERIOD_THIS_MONTH: { stringCode: 'mdx_period_current_month', getInterval: getThisMonth },
  PERIOD_LAST_MONTH: { stringCode: 'mdx_period_last_month', getInterval: getLastMonth },
};

/** The period's dates as of now. Weeks begin on the locale's first weekday. */
export const getPeriodInterval = (period: Period, locale?: string): Interval =>
  typeof period === 'string' ? DEFINITIONS[period].getInterval(getMomentForLocale(locale)) : period;

/** Components should pass `translate` from `useIntl`, so that titles follow a language change. */
function getDatePickerPredefinedPeriod(
  id: PeriodId,
  locale?: string,
  translateTitle: typeof translate = translate,
): PredefinedPeriod {
  // For presets without a number `days` is undefined, which a placeholder renders as nothing.
  const { days, getInterval, stringCode } = DEFINITIONS[id];
  return {
    id,
    interval: getInterval(getMomentForLocale(locale)),
    title: translateTitle(stringCode, { days }),
  };
}

/**
 * Keeps the order of `ids`, so the flags from findActivePeriods line up with these presets by
 * index. Without ids the list is empty.
 */
export const getDatePickerPredefinedPeriods = (
  ids: readonly PeriodId[] = [],
  locale?: string,
  translateTitle: typeof translate = translate,
): PredefinedPeriod[] => ids.map((id) => getDatePickerPredefinedPeriod(id, locale, translateTitle));

/** For each preset, whether it equals the interval to the millisecond. Several can match. */
export const findActivePeriods = (
  periods: readonly PredefinedPeriod[],
  { start, end }: Interval = {},
): boolean[] =>
  periods.map(
    ({ interval }) =>
      getTimeInMs(interval.start) === getTimeInMs(start) &&
      getTimeInMs(interval.end) === getTimeInMs(end),
  );
