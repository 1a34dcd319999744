/*
 * Defines the resource that loads the group records and holds them by group id.
 */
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

/**
 * Includes asset groups whatever the assets flag says; `selectObjectGroupsData` applies that flag.
 */
export const { selectData: _selectObjectGroupsData } = objectGroupsResource;
