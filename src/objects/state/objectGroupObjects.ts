import { createActions } from '@/core/resource/actions';
import { createReducer } from '@/core/resource/createReducer';
import type { Records } from '@/core/resource/resourceState';
import { createSelectors } from '@/core/resource/selectors';
import type { ObjectGroupObject } from '@/vocabulary/objectGroups';

/** Which object belongs to which group. */
export const OBJECT_GROUP_OBJECTS_RESOURCE_NAME = 'objectGroupObjects';
export const OBJECT_GROUP_OBJECTS_RESOURCE_KEY = 'objectGroupObjectId';

export const {
  requestAction: requestObjectGroupObjects,
  refreshAction: refreshObjectGroupObjects,
} = createActions({ resourceName: OBJECT_GROUP_OBJECTS_RESOURCE_NAME });

export const handleObjectGroupObjects = createReducer<Records<ObjectGroupObject>>({
  resourceName: OBJECT_GROUP_OBJECTS_RESOURCE_NAME,
  resourceKey: OBJECT_GROUP_OBJECTS_RESOURCE_KEY,
});
export const objectGroupObjectsReducer = {
  [OBJECT_GROUP_OBJECTS_RESOURCE_NAME]: handleObjectGroupObjects,
};

export const {
  selectorForResourceData: selectObjectGroupObjectsData,
  selectorForResourceIsFetching: selectObjectGroupObjectsIsFetching,
  /** Before, no object is known to be without a group. */
  selectorForResourceIsKnown: selectObjectGroupObjectsAreKnown,
} = createSelectors<Records<ObjectGroupObject>>({
  resourceName: OBJECT_GROUP_OBJECTS_RESOURCE_NAME,
});
