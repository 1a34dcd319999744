import { createSelector } from 'reselect';
import { getPath } from '@/core/records';
import { isValidString } from '@/core/strings';
import { RdtInfringementLevels } from '@/vocabulary/remainingDrivingTimes';
import { selectRdtData } from './rdt';

const MOST_SERIOUS_FIRST = Object.values(RdtInfringementLevels).toReversed();

/**
 * The most serious current infringement level across all drivers. Unknown levels count as minor.
 */
export const selectHighestRdtInfringementLevel = createSelector([selectRdtData], (rdt) => {
  const levels = Object.values(rdt)
    .flatMap(({ currentInfringements }) => currentInfringements)
    .map((infringement) => getPath(infringement, 'level.level'))
    .filter(isValidString);
  const highest = MOST_SERIOUS_FIRST.find((level) => levels.includes(level));
  return highest ?? (levels.length > 0 ? RdtInfringementLevels.MINOR : undefined);
});
