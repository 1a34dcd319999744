import { createActions } from '@/core/resource/actions';
import { createReducer } from '@/core/resource/createReducer';
import type { Records } from '@/core/resource/resourceState';
import { createSelectors } from '@/core/resource/selectors';
import type { ObjectGroup } from '@/vocabulary/objectGroups';

/** The groups into which the account sorts its objects; `groupedObjects` joins them with these. */
export const OBJECT_GROUPS_RESOURCE_NAME = 'objectGroups';
export const OBJECT_GROUPS_RESOURCE_KEY = 'objectGroupId';

export const { requestAction: requestObjectGroups, refreshAction: refreshObjectGroups } =
  createActions({ resourceName: OBJECT_GROUPS_RESOURCE_NAME });

export const handleObjectGroups = createReducer<Records<ObjectGroup>>({
  resourceName: OBJECT_GROUPS_RESOURCE_NAME,
  resourceKey: OBJECT_GROUPS_RESOURCE_KEY,
});
export const objectGroupsReducer = { [OBJECT_GROUPS_RESOURCE_NAME]: handleObjectGroups };

export const {
  /** The groups as the service sent them, without their objects. */
  selectorForResourceData: _selectObjectGroupsData,
  selectorForResourceIsFetching: selectObjectGroupsIsFetching,
} = createSelectors<Records<ObjectGroup>>({ resourceName: OBJECT_GROUPS_RESOURCE_NAME });
