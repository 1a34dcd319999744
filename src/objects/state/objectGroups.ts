import { getLoadStatus } from '@/core/resource/loadStatus';
import type { State } from '@/core/types';
import { ROUTES } from '@/server/model/routes';
import { defineResource } from '@/server/state/defineResource';
import { objectGroupPropType } from '@/vocabulary/objectGroups';

/** Object groups without their members; `groupedObjects` joins the two. */
export const objectGroupsResource = defineResource({
  name: 'objectGroups',
  key: 'objectGroupId',
  schema: objectGroupPropType,
  route: ROUTES.OBJECT_GROUPS,
  cache: true,
  refreshOnResume: true,
  live: { modules: ['map', 'objects'] },
});

export const {
  request: requestObjectGroups,
  refresh: refreshObjectGroups,
  selectData: _selectObjectGroupsData,
  selectIsFetching: selectObjectGroupsIsFetching,
} = objectGroupsResource;

export const selectObjectGroupsLoadStatus = (state: State) =>
  getLoadStatus(objectGroupsResource.select(state));
