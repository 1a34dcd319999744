import { defineAction } from '@/core/defineAction';

// The live channel streams record changes. It is unrelated to push notifications.

/** Opens the live channel unless it is open. */
export const initiatePush = defineAction('push/INITIATE_PUSH_SAGA');
/** Opens the live channel, replacing an open connection. */
export const refreshPush = defineAction('push/REFRESH_PUSH_SAGA');
export const stopPush = defineAction('push/STOP_PUSH_SAGA');
