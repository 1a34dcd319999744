import { createSelector } from 'reselect';
import { createActions } from '@/core/resource/actions';
import { createReducer } from '@/core/resource/createReducer';
import type { Records } from '@/core/resource/resourceState';
import { createSelectors } from '@/core/resource/selectors';
import type { ActiveCoupling } from '@/vocabulary/couplings';
import { getCouplingPartners } from '../model/couplings';

/** Which vehicle pulls or carries which asset at present. */
export const ACTIVE_COUPLINGS_RESOURCE_NAME = 'activeCouplings';
export const ACTIVE_COUPLINGS_RESOURCE_KEY = 'couplingId';

export const { requestAction: requestActiveCouplings, refreshAction: refreshActiveCouplings } =
  createActions({ resourceName: ACTIVE_COUPLINGS_RESOURCE_NAME });

export const handleActiveCouplings = createReducer<Records<ActiveCoupling>>({
  resourceName: ACTIVE_COUPLINGS_RESOURCE_NAME,
  resourceKey: ACTIVE_COUPLINGS_RESOURCE_KEY,
});
export const activeCouplingsReducer = { [ACTIVE_COUPLINGS_RESOURCE_NAME]: handleActiveCouplings };

export const {
  selectorForResourceData: selectActiveCouplingsData,
  selectorForResourceIsInitialState: selectActiveCouplingsIsInitialState,
} = createSelectors<Records<ActiveCoupling>>({ resourceName: ACTIVE_COUPLINGS_RESOURCE_NAME });

/** The partners of each coupled object. */
export const selectActiveCouplingsByObjectId = createSelector(
  [selectActiveCouplingsData],
  getCouplingPartners,
);
