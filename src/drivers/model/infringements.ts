import { parseDuration } from '@/core/parseDuration';
import { isValidString } from '@/core/strings';
import { formatDate } from '@/intl/model/formatDates';
import { translate } from '@/intl/model/translate';
import {
  type CurrentInfringement,
  RdtInfringementLevels,
  type RemainingDrivingTime,
} from '@/vocabulary/remainingDrivingTimes';
import { roundRemainingTime } from './drivingTimes';

const INFRINGEMENT_LEVEL_SORT_ORDER = Object.values(RdtInfringementLevels);

/** Higher is more serious; -1 for an unknown level. */
export const getSeverity = (infringement: CurrentInfringement | undefined): number =>
  infringement?.level?.level ? INFRINGEMENT_LEVEL_SORT_ORDER.indexOf(infringement.level.level) : -1;

export const getInfringementLevelType = (
  infringement: CurrentInfringement | undefined,
): RdtInfringementLevels | undefined => INFRINGEMENT_LEVEL_SORT_ORDER[getSeverity(infringement)];

/** The driver's current infringements, most serious first. */
export function getRdtInfringements(rdt: RemainingDrivingTime | undefined): CurrentInfringement[] {
  const infringements = rdt?.currentInfringements;
  return Array.isArray(infringements)
    ? infringements.filter(Boolean).sort((a, b) => getSeverity(b) - getSeverity(a))
    : [];
}

export function formatRdtInfringement(infringement: CurrentInfringement) {
  const { deviation, infringementStart, level, type } = infringement;
  const seconds =
    parseDuration(typeof deviation === 'string' ? deviation : deviation?.duration) ?? 0;
  const values = {
    // The screen's header already names the driver.
    drivername: '',
    // Less than a minute would round to 0, which translations leave out.
    duration: Math.abs(roundRemainingTime(seconds) || seconds),
    level: level?.stringCode,
  };
  return {
    levelDescription: isValidString(type?.stringCode) ? translate(type.stringCode, values) : '',
    levelTitle: isValidString(level?.stringCode) ? translate(level.stringCode) : '',
    startTime: formatDate(infringementStart),
  };
}
