import { createSelector } from 'reselect';
import { selectHasViewObjectGroupControlFlag } from '@/account/state/permissions';
import { insertArrayIf } from '@/core/lists';
import { selectJoinedStatus } from '@/core/resource/loadStatus';
import type { State } from '@/core/types';
import { OBJECT_SMART_FILTER_TYPES as TYPES } from '../model/filterChoices';
import { activeCouplingsResource } from './activeCouplings';
import { objectAvailabilitiesResource } from './objectAvailabilities';
import { objectGroupObjectsResource } from './objectGroupObjects';
import { objectGroupsResource } from './objectGroups';
import {
  selectObjectSmartFilterFilters,
  selectObjectSmartFilterObjectGroupIds,
} from './objectSmartFilter';
import { objectsResource } from './objects';

export const selectObjectsLoadStatus = (state: State) =>
  selectJoinedStatus(state, [objectsResource]);

const GROUP_RESOURCES = [objectGroupsResource, objectGroupObjectsResource];

/** The status of the groups and their members. */
export const selectObjectGroupsLoadStatus = (state: State) =>
  selectJoinedStatus(state, [...GROUP_RESOURCES, objectsResource]);

/** What the current module's filter tests, besides the objects themselves. */
const selectFilterResources = createSelector(
  [
    selectObjectSmartFilterFilters,
    selectObjectSmartFilterObjectGroupIds,
    selectHasViewObjectGroupControlFlag,
  ],
  (filters, groupIds, hasGroups) => [
    ...insertArrayIf(hasGroups && groupIds.length > 0, ...GROUP_RESOURCES),
    ...insertArrayIf(
      filters[TYPES.VEHICLE_AVAILABILITY_AVAILABLE] ||
        filters[TYPES.VEHICLE_AVAILABILITY_BUSY] ||
        filters[TYPES.VEHICLE_AVAILABILITY_NOT_AVAILABLE],
      objectAvailabilitiesResource,
    ),
    ...insertArrayIf(
      filters[TYPES.ASSET_COUPLING_COUPLED] ||
        filters[TYPES.ASSET_COUPLING_DECOUPLED] ||
        filters[TYPES.VEHICLE_COUPLING_COUPLED] ||
        filters[TYPES.VEHICLE_COUPLING_DECOUPLED],
      activeCouplingsResource,
    ),
  ],
);

export const selectIsObjectFilterLoaded = (state: State): boolean =>
  selectJoinedStatus(state, selectFilterResources(state)) === 'loaded';

/** The status of the filtered objects. */
export const selectFilteredObjectsLoadStatus = (state: State) =>
  selectJoinedStatus(state, selectFilterResources(state), objectsResource);
