import type { Query } from '@/core/resource/actions';
import { getLast7Days, intervalToString } from '@/intl/model/intervals';
import {
  type DriverKpi,
  TrimoScoreComponentKpiDetails,
  TrimoScoreComponentKpis,
} from '@/vocabulary/driverScore';

/** The driver's overall score, from 0 to 1, and its trend. */
export const TRIMOSCORE_INDICATOR = 'trimoscore_indicator';
const TRIMOSCORE_INDICATOR_TREND = 'trimoscore_indicator_trend';

const TRIMOSCORE_KPIS: readonly string[] = [
  TRIMOSCORE_INDICATOR,
  TRIMOSCORE_INDICATOR_TREND,
  ...Object.values(TrimoScoreComponentKpis),
  ...Object.values(TrimoScoreComponentKpiDetails),
];

/** Covers the last seven days, as of the time of the request. */
export const getRequestDriverKpisQuery = (): Query => ({
  interval: intervalToString(getLast7Days()),
  names: TRIMOSCORE_KPIS.join(','),
});

/** The app shows only the overall score, and the other indicators would bloat the cache. */
export const withScoreOnly = ({ driverId, kpis }: DriverKpi): DriverKpi => ({
  driverId,
  kpis: { [TRIMOSCORE_INDICATOR]: kpis?.[TRIMOSCORE_INDICATOR] },
});
