import { defineAction } from '@/core/defineAction';

// The live channel streams record changes. Despite the action types, it has nothing to do with push notifications.

/** Opens the live channel unless it is open. */
export const openLiveChannel = defineAction('push/INITIATE_PUSH_SAGA');
/** Opens the live channel, replacing an open connection. */
export const reopenLiveChannel = defineAction('push/REFRESH_PUSH_SAGA');
export const closeLiveChannel = defineAction('push/STOP_PUSH_SAGA');
