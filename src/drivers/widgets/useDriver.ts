import { useSelector } from 'react-redux';
import { isEqual } from '@/core/records';
import { getTrimoScoreStatusByThreshold } from '../model/driverScore';
import { createSelectTrimoScore, selectDriverTrimoScoreThresholds } from '../state/driverKpis';
import { createSelectDriverByDriverId } from '../state/drivers';
import { createSelectRdtByDriverId } from '../state/rdt';

// Records are compared by value, because a poll replaces those of unchanged drivers too.

export function useDriver(driverId: string | null | undefined) {
  return useSelector(createSelectDriverByDriverId(driverId), isEqual);
}

export function useDriverRdt(driverId: string) {
  return useSelector(createSelectRdtByDriverId(driverId), isEqual);
}

/** `undefined` if there is no score to show. */
export function useDriverTrimoScore(driverId: string) {
  const score = useSelector(createSelectTrimoScore(driverId));
  const thresholds = useSelector(selectDriverTrimoScoreThresholds);
  return score ? { score, status: getTrimoScoreStatusByThreshold(score, thresholds) } : undefined;
}
