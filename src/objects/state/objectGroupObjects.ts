/*
 * Defines the resource for membership records, keyed by their own id because an object can be in
 * several groups.
 */
import { ROUTES } from '@/server/model/routes';
import { defineResource } from '@/server/state/defineResource';
import { objectGroupObjectsPropType } from '@/vocabulary/objectGroups';

/** Which object belongs to which group. */
export const objectGroupObjectsResource = defineResource({
  name: 'objectGroupObjects',
  key: 'objectGroupObjectId',
  schema: objectGroupObjectsPropType,
  route: ROUTES.OBJECT_GROUP_OBJECTS,
  cache: true,
  refreshOnResume: true,
  live: { modules: ['map', 'objects'] },
});

/**
 * Empty data alone cannot tell "no memberships" from "not loaded yet", so readers need both
 * selectors.
 */
export const {
  selectData: selectObjectGroupObjectsData,
  selectIsKnown: selectObjectGroupObjectsAreKnown,
} = objectGroupObjectsResource;
