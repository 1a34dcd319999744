/*
 * Defines the resource that loads availability records from the server and holds them by object
 * id, and exposes the selector through which the fleet join reads them.
 */
import { ROUTES } from '@/server/model/routes';
import { defineResource } from '@/server/state/defineResource';
import { objectAvailabilityPropType } from '@/vocabulary/objectAvailability';

/** Whether vehicles are free to be dispatched. */
export const objectAvailabilitiesResource = defineResource({
  name: 'objectAvailabilities',
  key: 'objectId',
  schema: objectAvailabilityPropType,
  route: ROUTES.OBJECT_AVAILABILITIES,
  cache: true,
  refreshOnResume: true,
  live: { modules: ['map', 'messages', 'objects'] },
});

export const { selectData: selectObjectAvailabilitiesData } = objectAvailabilitiesResource;
