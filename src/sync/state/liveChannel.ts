import { defineAction } from '@/core/defineAction';
import { defineSlice } from '@/core/defineSlice';
import type { State } from '@/core/types';

/** Opens the live channel unless it is open. */
export const initiatePush = defineAction('push/INITIATE_PUSH_SAGA');
/** Opens the live channel, replacing an open connection. */
export const refreshPush = defineAction('push/REFRESH_PUSH_SAGA');
export const stopPush = defineAction('push/STOP_PUSH_SAGA');
export const pushOpened = defineAction('push/PUSH_OPENED');
export const pushClosed = defineAction('push/PUSH_CLOSED');

const CLOSED = { data: { opened: false } };

/** The live channel, over which the service streams changes. Unrelated to push notifications. */
export const pushSlice = defineSlice({
  name: 'push',
  initialState: CLOSED,
  handlers: (on) => [
    on(pushOpened, () => ({ data: { opened: true } })),
    on(pushClosed, () => CLOSED),
  ],
});

export const selectPushDataOpened = (state: State) => pushSlice.select(state).data.opened;
