/*
 * Binds one event and one kind of change to the store. Busy state and connectivity are read
 * through selectors, and a press dispatches the change, so a caller only has to render the result.
 */
import { useDispatch, useSelector } from 'react-redux';
import { selectAppNetworkIsConnected } from '@/core/state/app';
import { useIntl } from '@/intl/model/useIntl';
import type { ObjectEventChange } from '../model/objectEvents';
import { changeObjectEvent, createSelectIsObjectEventBusy } from '../state/objectEvents';

const LABELS = {
  acknowledge: 'mdx_notifications_actions_acknowledge',
  resolve: 'mdx_notifications_actions_resolve',
};

/** What a button needs to acknowledge or resolve one event. */
export function useObjectEventAction(eventId: string, change: ObjectEventChange) {
  const { translate } = useIntl();
  const dispatch = useDispatch();
  // The selector is created from the id on each render, so a changed eventId takes effect at once.
  const isBusy = useSelector(createSelectIsObjectEventBusy(eventId));
  const isConnected = useSelector(selectAppNetworkIsConnected);
  return {
    disabled: isBusy || !isConnected,
    isBusy,
    label: translate(LABELS[change]),
    // The result of the dispatch is discarded; progress reaches the button through isBusy.
    onPress: () => void dispatch(changeObjectEvent(eventId, change)),
  };
}
