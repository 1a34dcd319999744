import { createSelector } from 'reselect';
import { getPath } from '@/core/records';
import { RdtInfringementLevels } from '@/vocabulary/remainingDrivingTimes';
import { selectRdtData } from './rdt';

const MOST_SERIOUS_FIRST = Object.values(RdtInfringementLevels).toReversed();

/** The level of the most serious infringement that any driver is in now. */
export const selectHighestRdtInfringementLevel = createSelector([selectRdtData], (rdt) => {
  const levels = new Set(
    Object.values(rdt)
      .flatMap(({ currentInfringements }) => currentInfringements)
      .map((infringement) => getPath(infringement, 'level.level')),
  );
  return MOST_SERIOUS_FIRST.find((level) => levels.has(level));
});
