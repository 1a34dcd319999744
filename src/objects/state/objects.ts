import { defineAction } from '@/core/defineAction';
import { ROUTES } from '@/server/model/routes';
import { defineResource } from '@/server/state/defineResource';
import { selectIsLiveChannelDown } from '@/sync/state/liveChannel';
import { vehicleObjectPropType } from '@/vocabulary/vehicleObject';

/** The account's vehicles and assets as the service sends them. Screens read `enrichedObjects`. */
export const objectsResource = defineResource({
  name: 'objects',
  key: 'objectId',
  schema: vehicleObjectPropType,
  route: ROUTES.OBJECTS,
  cache: true,
  refreshOnResume: true,
  // Not every minute, because each response for 10,000 vehicles is almost a megabyte.
  poll: { interval: 120_000, modules: ['map', 'objects'], when: selectIsLiveChannelDown },
  live: { modules: ['drivers', 'map', 'messages', 'notifications', 'objects', 'orders'] },
  // A patch for an unknown object would show up as a nameless vehicle.
  preventPatchAdd: true,
});

export const {
  request: requestObjects,
  refresh: refreshObjects,
  selectData: _selectObjectsData,
} = objectsResource;

export const requestObjectByObjectId = defineAction(
  'objects/REQUEST_OBJECT_BY_OBJECT_ID_SAGA',
  (objectId: string) => ({ objectId }),
);
