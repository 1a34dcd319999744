import { useEffect, useRef } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { requestObjectEvents, selectObjectEventsFitFilter } from '../state/objectEvents';
import { selectObjectEventsQuery } from '../state/objectEventsSmartFilter';

/**
 * Fetches events on mount and whenever the stored ones no longer match the query: after a filter
 * change, after another module's fetch, or on a new day.
 */
export function useObjectEvents(): void {
  const dispatch = useDispatch();
  const query = useSelector(selectObjectEventsQuery);
  const isFitting = useSelector(selectObjectEventsFitFilter);
  const missing = isFitting ? undefined : query;
  const isOpened = useRef(false);

  useEffect(() => {
    if (isOpened.current && !missing) return;
    isOpened.current = true;
    dispatch(requestObjectEvents());
  }, [dispatch, missing]);
}
