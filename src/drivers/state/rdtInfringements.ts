import { createSelector } from 'reselect';
import { RdtInfringementLevels } from '@/vocabulary/remainingDrivingTimes';
import { getInfringementLevelType, getRdtInfringements, getSeverity } from '../model/infringements';
import { selectRdtData } from './rdt';

/**
 * The most serious current infringement level across all drivers. Unknown levels count as minor.
 */
export const selectHighestRdtInfringementLevel = createSelector([selectRdtData], (rdt) => {
  const [highest] = Object.values(rdt)
    .flatMap(getRdtInfringements)
    .sort((a, b) => getSeverity(b) - getSeverity(a));
  return highest && (getInfringementLevelType(highest) ?? RdtInfringementLevels.MINOR);
});
