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

// What a component worked out with a function is kept as long as the function is the same one.
const createIntl = () => ({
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
  translate: translate.bind(null),
});

export type Intl = ReturnType<typeof createIntl>;

let current = { revision: getIntlRevision(), intl: createIntl() };

function getIntl(): Intl {
  const revision = getIntlRevision();
  if (current.revision !== revision) current = { revision, intl: createIntl() };
  return current.intl;
}

/** `translate` and the `format...` functions: new ones whenever language or units have changed. */
export const useIntl = (): Intl => useSyncExternalStore(subscribeToIntl, getIntl, getIntl);
