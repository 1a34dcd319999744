import type { State } from '@/core/types';
import { objectsResource } from '@/objects/state/objects';
import { createSearchBenchmarks } from '@/testing/searchBenchmarks';
import type { VehicleObject } from '@/vocabulary/vehicleObject';
import { OBJECT_EVENTS_LIMIT } from '../model/objectEvents';
import { objectEventsResource } from './objectEvents';
import { getObjectEventsSearch, selectObjectEventsList } from './objectEventsList';
import { objectEventsSmartFilterSlice } from './objectEventsSmartFilter';

function createState(objects: readonly VehicleObject[]): State {
  const events = objects.slice(0, OBJECT_EVENTS_LIMIT).map(({ objectId }, index) => ({
    eventId: `${index}`,
    eventMessage: { params: { door: `${index % 4}` }, text: 'Door {$door} open' },
    eventTime: new Date(Date.now() - index * 300_000).toISOString(),
    locationDescription: { address: `Hafenstraße ${index}, Kiel` },
    objectId,
    originalEventLevel: 'WARNING',
    resolved: false,
  }));
  return {
    navigation: { data: { moduleName: 'notifications' } },
    [objectsResource.name]: objectsResource.reducer(undefined, objectsResource.receive(objects)),
    [objectEventsResource.name]: objectEventsResource.reducer(
      undefined,
      objectEventsResource.receive(events),
    ),
  };
}

const search = (state: State, searchTerm: string) =>
  selectObjectEventsList({
    ...state,
    [objectEventsSmartFilterSlice.name]: { data: { notifications: { searchTerm } } },
  });

export default createSearchBenchmarks({
  name: 'Notifications',
  keystrokes: ['k', 'kiel 1'],
  openList: (response) => createState(JSON.parse(response)),
  prepareSearch: getObjectEventsSearch().prepare,
  search,
});
