import { useSyncExternalStore } from 'react';
import { formatDate, formatDateOnly, formatDateTime, formatTime } from './formatDates';
import { formatDuration, formatDurationMs } from './formatDurations';
import { formatMessage } from './formatMessage';
import { formatNumber, formatPercent } from './formatNumbers';
import {
  formatDistance,
  formatDistanceTiny,
  formatFuelEfficiency,
  formatLiquid,
  formatMilliliters,
  formatPressure,
  formatRpm,
  formatSpeed,
  formatWeight,
} from './formatQuantities';
import { getIntlRevision, subscribeToIntl } from './revision';
import { translate } from './translate';

// Binding gives each function a new identity, which invalidates results memoised on it.
export const createIntl = () => ({
  formatDate: formatDate.bind(null),
  formatDateOnly: formatDateOnly.bind(null),
  formatDateTime: formatDateTime.bind(null),
  formatDistance: formatDistance.bind(null),
  formatDistanceTiny: formatDistanceTiny.bind(null),
  formatDuration: formatDuration.bind(null),
  formatDurationMs: formatDurationMs.bind(null),
  formatFuelEfficiency: formatFuelEfficiency.bind(null),
  formatLiquid: formatLiquid.bind(null),
  formatMessage: formatMessage.bind(null),
  formatMilliliters: formatMilliliters.bind(null),
  formatNumber: formatNumber.bind(null),
  formatPercent: formatPercent.bind(null),
  formatPressure: formatPressure.bind(null),
  formatRpm: formatRpm.bind(null),
  formatSpeed: formatSpeed.bind(null),
  formatTime: formatTime.bind(null),
  formatWeight: formatWeight.bind(null),
  /** Calls a feature's own formatter, so that the result is recomputed like that of the others. */
  localize: <Args extends unknown[], Result>(format: (...args: Args) => Result, ...args: Args) =>
    format(...args),
  translate: translate.bind(null),
});

export type Intl = ReturnType<typeof createIntl>;

let current = { revision: getIntlRevision(), intl: createIntl() };

function getIntl(): Intl {
  const revision = getIntlRevision();
  if (current.revision !== revision) current = { revision, intl: createIntl() };
  return current.intl;
}

/** Returns `translate` and the formatters. Their identity changes with the language or units. */
export const useIntl = (): Intl => useSyncExternalStore(subscribeToIntl, getIntl, getIntl);
