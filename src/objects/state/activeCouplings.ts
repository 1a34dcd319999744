import { createSelector } from 'reselect';
import { ROUTES } from '@/server/model/routes';
import { defineResource } from '@/server/state/defineResource';
import { activeCouplingsPropType } from '@/vocabulary/couplings';
import { getCouplingPartners } from '../model/couplings';

/** Which vehicle currently pulls or carries which asset. */
export const activeCouplingsResource = defineResource({
  name: 'activeCouplings',
  key: 'couplingId',
  schema: activeCouplingsPropType,
  route: ROUTES.ACTIVE_COUPLINGS,
  cache: true,
  bootstrap: 'refresh',
  refreshOnResume: true,
  live: { modules: ['map', 'objects'] },
});

const { selectData: selectActiveCouplingsData } = activeCouplingsResource;

/** The partners of each coupled object. */
export const selectActiveCouplingsByObjectId = createSelector(
  [selectActiveCouplingsData],
  getCouplingPartners,
);
