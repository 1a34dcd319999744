import { createActions } from '@/core/resource/actions';
import { createReducer } from '@/core/resource/createReducer';
import type { Records } from '@/core/resource/resourceState';
import { createSelectors } from '@/core/resource/selectors';
import { isValidString } from '@/core/strings';
import type { State } from '@/core/types';
import type { Area } from '@/vocabulary/areas';

/** The account's geofences: crossing one raises an event. */
export const AREAS_RESOURCE_NAME = 'areas';
export const AREAS_RESOURCE_KEY = 'areaId';

export const { requestAction: requestAreas, refreshAction: refreshAreas } = createActions({
  resourceName: AREAS_RESOURCE_NAME,
});

export const handleAreas = createReducer<Records<Area>>({
  resourceName: AREAS_RESOURCE_NAME,
  resourceKey: AREAS_RESOURCE_KEY,
});
export const areasReducer = { [AREAS_RESOURCE_NAME]: handleAreas };

export const {
  selectorForResourceData: selectAreasData,
  selectorForResourceIsInitialState: selectAreasIsInitialState,
} = createSelectors<Records<Area>>({ resourceName: AREAS_RESOURCE_NAME });

export const createSelectAreaByAreaId =
  (areaId: string | null | undefined) =>
  (state: State): Area | undefined =>
    isValidString(areaId) ? selectAreasData(state)[areaId] : undefined;
