/*
 * Creates the polling saga for the count, which requests the unresolved events of the last seven
 * days.
 */
import { getLast7Days } from '@/intl/model/intervals';
import { createSagas } from '@/server/effects/createSagas';
import { ROUTES } from '@/server/model/routes';
import { objectEventPropType } from '@/vocabulary/objectEvents';
import { getObjectEventsRequestQuery } from '../model/objectEvents';
import { OBJECT_EVENTS_COUNT_RESOURCE_NAME } from '../state/objectEventsCount';

export const { polledResourceSaga: objectEventsCountSaga } = createSagas({
  resourceName: OBJECT_EVENTS_COUNT_RESOURCE_NAME,
  route: ROUTES.OBJECT_EVENTS,
  // A function, so the seven days end at the time of the call and not when the module was loaded.
  query: () => getObjectEventsRequestQuery(getLast7Days()),
  schema: objectEventPropType,
});
