import { useRef } from 'react';
import { useDispatch, useSelector, useStore } from 'react-redux';
import type { Dispatch } from 'redux';
import { selectHasViewTpmsDataControlFlag } from '@/account/state/permissions';
import { addressesResource, refreshAddresses } from '@/addresses/state/addresses';
import { insertArrayIf } from '@/core/lists';
import type { State } from '@/core/types';
import { driversResource, refreshDrivers } from '@/drivers/state/drivers';
import { useRefreshOnFocus } from '@/navigation/widgets/useRefreshOnFocus';
import { requestIfNeeded } from '@/sync/widgets/requestIfNeeded';
import { activeCouplingsResource, refreshActiveCouplings } from '../state/activeCouplings';
import {
  objectAvailabilitiesResource,
  refreshObjectAvailabilities,
} from '../state/objectAvailabilities';
import { objectGroupObjectsResource, refreshObjectGroupObjects } from '../state/objectGroupObjects';
import { objectGroupsResource, refreshObjectGroups } from '../state/objectGroups';
import { objectImagesResource } from '../state/objectImages';
import { objectsResource, refreshObjects } from '../state/objects';
import { objectTireIssuesResource, refreshObjectTireIssues } from '../state/objectTireIssues';

const RESOURCES = [
  activeCouplingsResource,
  addressesResource,
  driversResource,
  objectAvailabilitiesResource,
  objectGroupObjectsResource,
  objectGroupsResource,
  objectImagesResource,
  objectsResource,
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
    requestIfNeeded(store, [...RESOURCES, ...insertArrayIf(hasTpms, objectTireIssuesResource)]);
  };
  useRefreshOnFocus(load);
  return refresh;
}
