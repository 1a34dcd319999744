import { createActions } from '@/core/resource/actions';
import { createReducer } from '@/core/resource/createReducer';
import type { Records } from '@/core/resource/resourceState';
import { createSelectors } from '@/core/resource/selectors';
import type { State } from '@/core/types';
import type { ObjectAvailability } from '@/vocabulary/objectAvailability';

/** Whether vehicles are free to be sent somewhere. */
export const OBJECT_AVAILABILITIES_RESOURCE_NAME = 'objectAvailabilities';
export const OBJECT_AVAILABILITIES_RESOURCE_KEY = 'objectId';

export const {
  requestAction: requestObjectAvailabilities,
  refreshAction: refreshObjectAvailabilities,
} = createActions({ resourceName: OBJECT_AVAILABILITIES_RESOURCE_NAME });

export const handleObjectAvailabilities = createReducer<Records<ObjectAvailability>>({
  resourceName: OBJECT_AVAILABILITIES_RESOURCE_NAME,
  resourceKey: OBJECT_AVAILABILITIES_RESOURCE_KEY,
});
export const objectAvailabilitiesReducer = {
  [OBJECT_AVAILABILITIES_RESOURCE_NAME]: handleObjectAvailabilities,
};

export const { selectorForResourceData: selectObjectAvailabilitiesData } = createSelectors<
  Records<ObjectAvailability>
>({ resourceName: OBJECT_AVAILABILITIES_RESOURCE_NAME });

/** Empty when the service does not tell. */
export const createSelectObjectAvailabilityStatusByObjectId =
  (objectId: string) =>
  (state: State): string =>
    selectObjectAvailabilitiesData(state)[objectId]?.availabilityStatus ?? '';
