import { formatDateTime } from './formatDates';
import { formatDuration } from './formatDurations';
import { formatNumber } from './formatNumbers';
import { formatDistance } from './formatQuantities';

const CALLS = 10_000;
const RUNS = 9;

function measure(format: (index: number) => string): number {
  const times = Array.from({ length: RUNS }, () => {
    const start = performance.now();
    for (let index = 0; index < CALLS; index += 1) format(index);
    return performance.now() - start;
  });
  return times.sort((a, b) => a - b)[Math.floor(RUNS / 2)] ?? 0;
}

/** What 10,000 calls of each formatter cost, as a multiple of a bare `Intl` formatter made once. */
export function benchFormats() {
  const start = Date.UTC(2026, 0, 1);
  const times = Array.from({ length: CALLS }, (_, index) =>
    new Date(start + index * 3_600_000).toISOString(),
  );
  const getTime = (index: number): string => times[index] ?? '';

  const number = new Intl.NumberFormat('en-GB', { maximumFractionDigits: 0 });
  const distance = new Intl.NumberFormat('en-GB', { style: 'unit', unit: 'mile' });
  const date = new Intl.DateTimeFormat('en-GB', { dateStyle: 'short', timeStyle: 'short' });
  // No engine of the phones writes durations: a formatter of whole hours does a part of the work.
  const duration = new Intl.NumberFormat('en-GB', { style: 'unit', unit: 'hour' });

  return {
    number:
      measure((index) => formatNumber(index * 12.34)) /
      measure((index) => number.format(index * 12.34)),
    distance:
      measure((index) => formatDistance(index * 12.34)) /
      measure((index) => distance.format(index * 12.34)),
    date:
      measure((index) => formatDateTime(getTime(index))) /
      measure((index) => date.format(new Date(getTime(index)))),
    duration:
      measure((index) => formatDuration(index * 12.34)) /
      measure((index) => duration.format(index * 12.34)),
  };
}
