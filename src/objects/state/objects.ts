import { createActions } from '@/core/resource/actions';
import { createReducer } from '@/core/resource/createReducer';
import type { Records } from '@/core/resource/resourceState';
import { createSelectors } from '@/core/resource/selectors';
import type { VehicleObject } from '@/vocabulary/vehicleObject';

/** Every vehicle and asset of the account as the service tells it; screens read `enrichedObjects`. */
export const OBJECTS_RESOURCE_NAME = 'objects';
export const OBJECTS_RESOURCE_KEY = 'objectId';

const resource = { resourceName: OBJECTS_RESOURCE_NAME };

export const REQUEST_OBJECT_BY_OBJECT_ID_SAGA = 'objects/REQUEST_OBJECT_BY_OBJECT_ID_SAGA';

export const { requestAction: requestObjects, refreshAction: refreshObjects } =
  createActions(resource);
export const requestObjectByObjectId = (objectId: string) => ({
  type: REQUEST_OBJECT_BY_OBJECT_ID_SAGA,
  objectId,
});

export const handleObjects = createReducer<Records<VehicleObject>>({
  ...resource,
  resourceKey: OBJECTS_RESOURCE_KEY,
  // A change of an unknown object is a part of a record, and would be shown as a nameless vehicle.
  preventPatchAdd: true,
});
export const objectsReducer = { [OBJECTS_RESOURCE_NAME]: handleObjects };

export const {
  selectorForResource: selectObjects,
  selectorForResourceData: _selectObjectsData,
  selectorForResourceIsFetching: selectObjectsIsFetching,
  selectorForResourceIsKnown: selectObjectsAreKnown,
} = createSelectors<Records<VehicleObject>>(resource);
