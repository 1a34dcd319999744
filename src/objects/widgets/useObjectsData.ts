import { useRef } from 'react';
import { useDispatch, useSelector, useStore } from 'react-redux';
import type { Dispatch } from 'redux';
import { selectHasViewTpmsDataControlFlag } from '@/account/state/permissions';
import { addressesResource, refreshAddresses } from '@/addresses/state/addresses';
import type { State } from '@/core/types';
import { driversResource, refreshDrivers } from '@/drivers/state/drivers';
import { useRefreshOnFocus } from '@/navigation/widgets/useRefreshOnFocus';
import { needsRequest } from '@/sync/state/polls';
import { activeCouplingsResource, refreshActiveCouplings } from '../state/activeCouplings';
import {
  refreshObjectAvailabilities,
  requestObjectAvailabilities,
} from '../state/objectAvailabilities';
import { refreshObjectGroupObjects, requestObjectGroupObjects } from '../state/objectGroupObjects';
import { refreshObjectGroups, requestObjectGroups } from '../state/objectGroups';
import { requestObjectImages } from '../state/objectImages';
import { refreshObjects, requestObjects } from '../state/objects';
import { refreshObjectTireIssues, requestObjectTireIssues } from '../state/objectTireIssues';

/** The start-up or a poll may have requested these already. */
const SHARED_RESOURCES = [activeCouplingsResource, addressesResource, driversResource];
const REQUESTS = [
  requestObjectAvailabilities,
  requestObjectGroupObjects,
  requestObjectGroups,
  requestObjectImages,
  requestObjects,
];
const REFRESHES = [
  refreshActiveCouplings,
  refreshAddresses,
  refreshDrivers,
  refreshObjectAvailabilities,
  refreshObjectGroupObjects,
  refreshObjectGroups,
  refreshObjects,
];

/** Refreshes what a list or a search of the objects reads. */
export function refreshObjectsData(dispatch: Dispatch): void {
  for (const create of REFRESHES) dispatch(create());
}

/**
 * Loads the object data for lists and maps when the screen first gains focus, and refreshes it on
 * later focus, throttled. Returns a function that refreshes immediately.
 */
export function useObjectsData(): () => void {
  const dispatch = useDispatch();
  const store = useStore<State>();
  const hasTpms = useSelector(selectHasViewTpmsDataControlFlag);
  const isLoaded = useRef(false);

  const refresh = () => {
    refreshObjectsData(dispatch);
    if (hasTpms) dispatch(refreshObjectTireIssues());
  };
  const load = () => {
    if (isLoaded.current) {
      refresh();
      return;
    }
    isLoaded.current = true;
    for (const resource of SHARED_RESOURCES) {
      if (needsRequest(store.getState(), resource)) dispatch(resource.request());
    }
    for (const create of REQUESTS) dispatch(create());
    if (hasTpms) dispatch(requestObjectTireIssues());
  };
  useRefreshOnFocus(load);
  return refresh;
}
