import { useEffect, useRef } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { requestObjectEvents, selectObjectEventsFitFilter } from '../state/objectEvents';
import { selectObjectEventsQuery } from '../state/objectEventsSmartFilter';

/**
 * Has the events asked for that a list of them needs: when it is opened, and whenever the filter of
 * its module, another module's list or a new day makes those of the store the wrong ones.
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
