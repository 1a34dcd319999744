/*
 * Compares the app's formatters with bare Intl formatters on 10,000 values per kind. Each
 * comparison builds its inputs once, then maps the same array through both sides, so creating the
 * data is not part of either loop.
 */
import type { Benchmark } from '@/core/benchmark';
import { formatDateTime } from './formatDates';
import { formatDuration } from './formatDurations';
import { formatNumber } from './formatNumbers';
import { formatDistance } from './formatQuantities';

const CALLS = 10_000;

function compare<Value>(
  name: string,
  getValue: (index: number) => Value,
  format: (value: Value) => string,
  bareFormat: (value: Value) => string,
): Benchmark {
  const values = Array.from({ length: CALLS }, (_, index) => getValue(index));
  return {
    name: `Formatting ${CALLS} ${name} (baseline: a bare Intl formatter)`,
    goals: { warm: 2 },
    baseline: () => values.map((value) => bareFormat(value)),
    // The wrapper passes the value alone; a bare map(format) would also hand over the index, which
    // formatDistance would take as its threshold.
    prepare: () => () => values.map((value) => format(value)),
  };
}

const getNumber = (index: number) => index * 12.34;
/**
 * Date.UTC carries excess hours into later days, so the times run hourly from January 2026 into
 * February 2027.
 */
const getTime = (index: number) => new Date(Date.UTC(2026, 0, 1, index)).toISOString();

/**
 * Built once, so the baseline excludes construction. Intl's format getter returns a bound
 * function, which can be passed on by itself.
 */
const number = new Intl.NumberFormat('en-GB', { maximumFractionDigits: 0 });
const mile = new Intl.NumberFormat('en-GB', { style: 'unit', unit: 'mile' });
const date = new Intl.DateTimeFormat('en-GB', { dateStyle: 'short', timeStyle: 'short' });
// Phones have no Intl.DurationFormat, so this baseline does only part of the work.
const hour = new Intl.NumberFormat('en-GB', { style: 'unit', unit: 'hour' });

export default [
  compare('numbers', getNumber, formatNumber, number.format),
  compare('distances', getNumber, formatDistance, mile.format),
  compare('dates', getTime, formatDateTime, (time) => date.format(new Date(time))),
  compare('durations', getNumber, formatDuration, hour.format),
];
