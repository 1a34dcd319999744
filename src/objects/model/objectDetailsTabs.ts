/*
 * Names the tabs of the object details and derives their type from the same constant, so both stay
 * in step.
 */
import type { ValueOf } from '@/core/types';

export const OBJECT_DETAILS_TABS = {
  DETAILS_TAB: 'details',
  DRIVER_TAB: 'driver',
  NOTIFICATIONS_TAB: 'notifications',
  ORDERS_TAB: 'orders',
  TPMS_TAB: 'tpms',
  TRACES_TAB: 'traces',
  TRIPS_TAB: 'trips',
} as const;
export type ObjectDetailsTab = ValueOf<typeof OBJECT_DETAILS_TABS>;
