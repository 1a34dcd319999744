import type { Query } from '@/core/resource/actions';
import { getLast7Days, intervalToString } from '@/intl/model/intervals';
import { TrimoScoreComponentKpiDetails, TrimoScoreComponentKpis } from '@/vocabulary/driverScore';

/** The driver's score as a whole, from 0 to 1, and where it is heading. */
export const TRIMOSCORE_INDICATOR = 'trimoscore_indicator';
export const TRIMOSCORE_INDICATOR_TREND = 'trimoscore_indicator_trend';

export const TRIMOSCORE_KPIS: readonly string[] = [
  TRIMOSCORE_INDICATOR,
  TRIMOSCORE_INDICATOR_TREND,
  ...Object.values(TrimoScoreComponentKpis),
  ...Object.values(TrimoScoreComponentKpiDetails),
];

/** Asks for the indicators of the last seven days, counted from the moment of the request. */
export const getRequestDriverKpisQuery = (): Query => ({
  interval: intervalToString(getLast7Days()),
  names: TRIMOSCORE_KPIS.join(','),
});
