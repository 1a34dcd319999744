import { type BenchmarkFile, getRatio } from '@/core/benchmark';
import { formatDateTime } from './formatDates';
import { formatDuration } from './formatDurations';
import { formatNumber } from './formatNumbers';
import { formatDistance } from './formatQuantities';

const CALLS = 10_000;
const GOAL = 2;

type Format = (index: number) => string;

const number = new Intl.NumberFormat('en-GB', { maximumFractionDigits: 0 });
const distance = new Intl.NumberFormat('en-GB', { style: 'unit', unit: 'mile' });
const date = new Intl.DateTimeFormat('en-GB', { dateStyle: 'short', timeStyle: 'short' });
// No engine of the phones writes durations: a formatter of whole hours does a part of the work.
const duration = new Intl.NumberFormat('en-GB', { style: 'unit', unit: 'hour' });

const start = Date.UTC(2026, 0, 1);
const times = Array.from({ length: CALLS }, (_, index) =>
  new Date(start + index * 3_600_000).toISOString(),
);
const getTime: Format = (index) => times[index] ?? '';

/** Our formatter beside a bare one of `Intl` that was made once. */
const PAIRS: readonly (readonly [name: string, ours: Format, bare: Format])[] = [
  ['numbers', (index) => formatNumber(index * 12.34), (index) => number.format(index * 12.34)],
  [
    'distances',
    (index) => formatDistance(index * 12.34),
    (index) => distance.format(index * 12.34),
  ],
  [
    'times',
    (index) => formatDateTime(getTime(index)),
    (index) => date.format(new Date(getTime(index))),
  ],
  [
    'durations',
    (index) => formatDuration(index * 12.34),
    (index) => duration.format(index * 12.34),
  ],
];

const repeat = (format: Format) => () => {
  for (let index = 0; index < CALLS; index += 1) format(index);
};

const measureFormats: BenchmarkFile = async () => {
  const lines = [];
  for (const [name, ours, bare] of PAIRS) {
    const ratio = await getRatio(repeat(bare), repeat(ours));
    lines.push({ name: `Writing ${name}, against a bare Intl formatter`, ratio, goal: GOAL });
  }
  return lines;
};

export default measureFormats;
