import { defineAction } from '@/core/defineAction';
import { defineSlice } from '@/core/defineSlice';
import type { State } from '@/core/types';

// The live channel streams record changes. Despite the action types, it has nothing to do with push notifications.

/** Opens the live channel unless it is open. */
export const openLiveChannel = defineAction('push/INITIATE_PUSH_SAGA');
/** Opens the live channel, replacing an open connection. */
export const reopenLiveChannel = defineAction('push/REFRESH_PUSH_SAGA');
export const closeLiveChannel = defineAction('push/STOP_PUSH_SAGA');
/** The service now streams the changes of these resources, and of no others. */
export const subscriptionChanged = defineAction(
  'push/SUBSCRIPTION_CHANGED',
  (subscribed: readonly string[]) => ({ subscribed }),
);
/** These resources may have changed unnoticed, so they are read again. */
export const changesMissed = defineAction('push/CHANGES_MISSED', (names: readonly string[]) => ({
  names,
}));

export const liveChannelSlice = defineSlice<{ readonly subscribed: readonly string[] }>({
  name: 'liveChannel',
  initialState: { subscribed: [] },
  handlers: (on) => [on(subscriptionChanged, (_, { subscribed }) => ({ subscribed }))],
});

export const selectSubscribed = (state: State) => liveChannelSlice.select(state).subscribed;

/**
 * While this is true, the main list of the open module is polled instead. A proxy can block the channel
 * for as long as the app runs.
 */
export const selectIsLiveChannelDown = (state: State) => selectSubscribed(state).length === 0;
