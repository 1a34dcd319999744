import { type BenchmarkFile, getRatio, type Measurement } from '@/core/benchmark';
import { formatDateTime } from './formatDates';
import { formatDuration } from './formatDurations';
import { formatNumber } from './formatNumbers';
import { formatDistance } from './formatQuantities';

const CALLS = 10_000;

type Format = (index: number) => string;

/** Compares a formatter with a reused, bare `Intl` formatter. */
async function compare(name: string, format: Format, bareFormat: Format): Promise<Measurement> {
  const repeat = (task: Format) => () => {
    for (let index = 0; index < CALLS; index += 1) task(index);
  };
  const title = `${CALLS} ${name}, as a ratio to a bare Intl formatter`;
  return { name: title, goal: 2, ratio: await getRatio(repeat(bareFormat), repeat(format)) };
}

const measureFormats: BenchmarkFile = async () => {
  const start = Date.UTC(2026, 0, 1);
  const times = Array.from({ length: CALLS }, (_, index) =>
    new Date(start + index * 3_600_000).toISOString(),
  );
  const getTime = (index: number): string => times[index] ?? '';

  const number = new Intl.NumberFormat('en-GB', { maximumFractionDigits: 0 });
  const mile = new Intl.NumberFormat('en-GB', { style: 'unit', unit: 'mile' });
  const date = new Intl.DateTimeFormat('en-GB', { dateStyle: 'short', timeStyle: 'short' });
  // Mobile engines cannot format durations, so an hour formatter is the closest baseline.
  const hour = new Intl.NumberFormat('en-GB', { style: 'unit', unit: 'hour' });

  return [
    await compare(
      'numbers',
      (index) => formatNumber(index * 12.34),
      (index) => number.format(index * 12.34),
    ),
    await compare(
      'distances',
      (index) => formatDistance(index * 12.34),
      (index) => mile.format(index * 12.34),
    ),
    await compare(
      'dates',
      (index) => formatDateTime(getTime(index)),
      (index) => date.format(new Date(getTime(index))),
    ),
    await compare(
      'durations',
      (index) => formatDuration(index * 12.34),
      (index) => hour.format(index * 12.34),
    ),
  ];
};

export default measureFormats;
