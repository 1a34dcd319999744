/*
 * Turns durations into short texts such as "1 d 2 h 3 min". formatDuration scales seconds to whole
 * milliseconds and passes them to formatDurationMs, which handles missing values and the sign,
 * while formatUnits splits the absolute amount over the requested units. Those units must run from
 * largest to smallest, as the last one sets the rounding.
 */
import { isNumber } from '@/core/numbers';
import type { ValueOf } from '@/core/types';
import { getCurrentLocale } from './dictionary';
import { AVAILABLE_LOCALES } from './locales';

export const DURATION_KEYS = {
  YEAR: 'y',
  MONTH: 'mo',
  WEEK: 'w',
  DAY: 'd',
  HOUR: 'h',
  MINUTE: 'm',
  SECOND: 's',
  MILLI_SECOND: 'ms',
} as const;
export type DurationKey = ValueOf<typeof DURATION_KEYS>;

/**
 * A year counts 365 days here but twelve months add up to 365.25, so 365 days shown in months
 * alone still round to 12.
 */
const LENGTHS: Readonly<Record<DurationKey, number>> = {
  y: 31_536_000_000,
  mo: 2_629_800_000,
  w: 604_800_000,
  d: 86_400_000,
  h: 3_600_000,
  m: 60_000,
  s: 1000,
  ms: 1,
};

function getUnitName(key: DurationKey): string {
  if (key === 'm') return 'min';
  return key === 'd' && getCurrentLocale() === AVAILABLE_LOCALES.DE_DE ? 't' : key;
}

const DEFAULT_KEYS: readonly DurationKey[] = ['d', 'h', 'm', 's'];

/** Formats as "1 d 2 h 3 min", rounded to the last unit. Zero is shown in that unit ("0 min"). */
function formatUnits(milliseconds: number, units: readonly DurationKey[]): string {
  const last = units.at(-1) ?? 's';
  // Rounding before the split lets a carry reach the larger units: 86,399 s in d, h and m becomes
  // 1,440 min and so "1 d", not "23 h 60 min".
  let rest = Math.round(Math.abs(milliseconds) / LENGTHS[last]) * LENGTHS[last];
  let text = '';
  for (const key of units) {
    // The remainder need not be a multiple of the last unit: 53 weeks less a year leave 6 days,
    // which round to 1 w.
    const count = key === last ? Math.round(rest / LENGTHS[key]) : Math.floor(rest / LENGTHS[key]);
    rest -= count * LENGTHS[key];
    if (count || (key === last && !text)) {
      text += `${text && ' '}${count} ${getUnitName(key)}`;
    }
  }
  return text;
}

/** Formats a duration in milliseconds. Strings are parsed for their leading number. */
export function formatDurationMs<Fallback = string>(
  value: number | string | null | undefined,
  unitKeys: readonly DurationKey[] = DEFAULT_KEYS,
  fallback: Fallback | string = '',
): Fallback | string {
  const milliseconds = typeof value === 'string' ? Number.parseInt(value, 10) : value;
  if (!isNumber(milliseconds)) return fallback;
  const text = formatUnits(milliseconds, unitKeys);
  // A zero count is written only when it stands alone, so a leading 0 means the whole value
  // rounded away and -29 s in minutes reads "0 min".
  return milliseconds < 0 && !text.startsWith('0') ? `-${text}` : text;
}

/** Formats a duration in seconds. */
export function formatDuration<Fallback = string>(
  value: number | string | null | undefined,
  unitKeys: readonly DurationKey[] = DEFAULT_KEYS,
  fallback: Fallback | string = '',
): Fallback | string {
  const seconds = typeof value === 'string' ? Number.parseFloat(value) : value;
  return isNumber(seconds)
    ? formatDurationMs(Math.round(seconds * 1000), unitKeys, fallback)
    : fallback;
}
