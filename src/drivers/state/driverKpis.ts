import { createSelector } from 'reselect';
import { getDriverScoreBounds } from '@/account/model/settings';
import { selectHasDriversTrimoScoreControlFlag } from '@/account/state/permissions';
import { selectSettingsData } from '@/account/state/settings';
import { mapValues } from '@/core/records';
import type { State } from '@/core/types';
import { ROUTES } from '@/server/model/routes';
import { defineResource } from '@/server/state/defineResource';
import { driverKpiPropType } from '@/vocabulary/driverScore';
import { getRequestDriverKpisQuery, withScoreOnly } from '../model/driverKpis';
import { getTrimoScore, parseTrimoScoreThresholdSettings } from '../model/driverScore';

/** Each driver's driving-style indicators. */
export const driverKpisResource = defineResource({
  name: 'driverKpis',
  key: 'driverId',
  schema: driverKpiPropType,
  route: ROUTES.DRIVER_KPIS,
  query: getRequestDriverKpisQuery,
  permission: selectHasDriversTrimoScoreControlFlag,
  cache: true,
  refreshOnResume: true,
  live: { modules: ['drivers'] },
  normalize: (slice) => ({ ...slice, data: mapValues(slice.data, withScoreOnly) }),
});

export const { selectData: selectDriverKpisData } = driverKpisResource;

export const createSelectTrimoScore = (driverId: string) => (state: State) =>
  getTrimoScore(selectDriverKpisData(state)[driverId]);

export const selectDriverTrimoScoreThresholds = createSelector(
  [(state: State) => getDriverScoreBounds(selectSettingsData(state))],
  parseTrimoScoreThresholdSettings,
);
