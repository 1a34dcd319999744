import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { rovantaUsersResource } from '@/account/state/rovantaUsers';
import { areasResource } from '@/addresses/state/areas';
import { useRefreshOnFocus } from '@/navigation/widgets/useRefreshOnFocus';
import { useResources } from '@/sync/widgets/useResources';
import {
  objectEventsResource,
  requestObjectEvents,
  selectObjectEventsFitFilter,
} from '../state/objectEvents';
import { selectObjectEventsQuery } from '../state/objectEventsSmartFilter';

/**
 * Keeps a list's events fresh. All lists share one response, so the focused one fetches whenever that
 * no longer matches its query: after a filter change, after another module's fetch, or on a new day.
 */
export function useObjectEvents(): void {
  const dispatch = useDispatch();
  const query = useSelector(selectObjectEventsQuery);
  const isFitting = useSelector(selectObjectEventsFitFilter);
  const missing = useIsFocused() && !isFitting ? query : undefined;

  useEffect(() => {
    if (missing) dispatch(requestObjectEvents());
  }, [dispatch, missing]);
  useRefreshOnFocus(() => {
    if (isFitting) dispatch(objectEventsResource.schedule());
  });
  useResources([areasResource, rovantaUsersResource]);
}
