import { type BenchmarkFile, type Measurement, median } from '@/core/benchmark';
import { formatDateTime } from './formatDates';
import { formatDuration } from './formatDurations';
import { formatNumber } from './formatNumbers';
import { formatDistance } from './formatQuantities';

const CALLS = 10_000;
const ROUNDS = 15;

type Format = (index: number) => string;

function time(format: Format): number {
  const begin = performance.now();
  for (let index = 0; index < CALLS; index += 1) format(index);
  return performance.now() - begin;
}

/** Against a bare `Intl` formatter made once: what a list pays for a text in the user's units. */
function compare(name: string, format: Format, bareFormat: Format): Measurement {
  const own: number[] = [];
  const bare: number[] = [];
  for (let round = 0; round < ROUNDS; round += 1) {
    own.push(time(format));
    bare.push(time(bareFormat));
  }
  const title = `${CALLS} ${name}, as parts of what a bare Intl formatter takes`;
  return { name: title, goal: 2, ratio: median(own) / median(bare) };
}

const measureFormats: BenchmarkFile = () => {
  const start = Date.UTC(2026, 0, 1);
  const times = Array.from({ length: CALLS }, (_, index) =>
    new Date(start + index * 3_600_000).toISOString(),
  );
  const getTime = (index: number): string => times[index] ?? '';

  const number = new Intl.NumberFormat('en-GB', { maximumFractionDigits: 0 });
  const mile = new Intl.NumberFormat('en-GB', { style: 'unit', unit: 'mile' });
  const date = new Intl.DateTimeFormat('en-GB', { dateStyle: 'short', timeStyle: 'short' });
  // No engine of the phones writes durations: a formatter of whole hours does a part of the work.
  const hour = new Intl.NumberFormat('en-GB', { style: 'unit', unit: 'hour' });

  return [
    compare(
      'numbers',
      (index) => formatNumber(index * 12.34),
      (index) => number.format(index * 12.34),
    ),
    compare(
      'distances',
      (index) => formatDistance(index * 12.34),
      (index) => mile.format(index * 12.34),
    ),
    compare(
      'dates',
      (index) => formatDateTime(getTime(index)),
      (index) => date.format(new Date(getTime(index))),
    ),
    compare(
      'durations',
      (index) => formatDuration(index * 12.34),
      (index) => hour.format(index * 12.34),
    ),
  ];
};

export default measureFormats;
