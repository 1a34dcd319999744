import * as events from '@/core/analyticsEvents';
import type { Family } from '@/navigation/model/families';
import type { EventParameters } from '@/platform/analytics';

export interface PlaceKind {
  /** The test IDs are "share-position-NAME" and "open-streetview-NAME", after the prefix. */
  readonly name: string;
  readonly prefix?: string;
  readonly shareParams: EventParameters;
  readonly streetViewFamily: Extract<Family, `streetView.${string}`>;
  readonly streetViewParams: EventParameters;
  /** The controls that are offered even if the account has no map provider. */
  readonly withoutProvider?: readonly ('share' | 'streetView')[];
}

/** The card rows that show a place, and how their controls differ. */
export const PLACE_KINDS = {
  address: {
    name: 'address-location',
    prefix: 'card-button-',
    shareParams: events.SHARE_POSITION_ACTION_ADDRESS_LOCATION,
    streetViewFamily: 'streetView.address',
    streetViewParams: events.OPEN_STREETVIEW_ACTION_ADDRESS_LOCATION,
  },
  location: {
    name: 'location',
    prefix: 'card-button-',
    shareParams: events.SHARE_POSITION_ACTION_LOCATION,
    streetViewFamily: 'streetView.location',
    streetViewParams: events.OPEN_STREETVIEW_ACTION_LOCATION,
  },
  notification: {
    name: 'notification-location',
    shareParams: events.SHARE_POSITION_ACTION_NOTIFICATION_LOCATION,
    streetViewFamily: 'streetView.object',
    streetViewParams: events.OPEN_STREETVIEW_ACTION_NOTIFICATION_LOCATION,
  },
  orderDestination: {
    name: 'order-destination',
    shareParams: events.SHARE_POSITION_ACTION_ORDER_DESTINATION,
    streetViewFamily: 'streetView.order',
    streetViewParams: events.OPEN_STREETVIEW_ACTION_ORDER_DESTINATION,
  },
  pointOnMap: {
    name: 'point-on-map',
    prefix: 'card-button-',
    shareParams: events.SHARE_POSITION_ACTION_POINT_ON_MAP,
    streetViewFamily: 'streetView.pointOnMap',
    streetViewParams: events.OPEN_STREETVIEW_ACTION_POINT_ON_MAP,
  },
  // Analytics has no type for standstills.
  standstill: {
    name: 'standstill-position',
    shareParams: events.SHARE_POSITION_ACTION_TRIP_START_LOCATION,
    streetViewFamily: 'streetView.standstill',
    streetViewParams: events.OPEN_STREETVIEW_ACTION_TRIP_START_LOCATION,
  },
  tripEnd: {
    name: 'trip-end-location',
    shareParams: events.SHARE_POSITION_ACTION_TRIP_END_LOCATION,
    streetViewFamily: 'streetView.object',
    streetViewParams: events.OPEN_STREETVIEW_ACTION_TRIP_END_LOCATION,
  },
  tripStart: {
    name: 'trip-start-location',
    shareParams: events.SHARE_POSITION_ACTION_TRIP_START_LOCATION,
    streetViewFamily: 'streetView.object',
    streetViewParams: events.OPEN_STREETVIEW_ACTION_TRIP_START_LOCATION,
  },
  vehicleDestination: {
    name: 'vehicle-destination',
    shareParams: events.SHARE_POSITION_ACTION_VEHICLE_DESTINATION,
    streetViewFamily: 'streetView.object',
    streetViewParams: events.OPEN_STREETVIEW_ACTION_VEHICLE_DESTINATION,
    withoutProvider: ['share', 'streetView'],
  },
  vehiclePosition: {
    name: 'vehicle-position',
    shareParams: events.SHARE_POSITION_ACTION_VEHICLE_POSITION,
    streetViewFamily: 'streetView.object',
    streetViewParams: events.OPEN_STREETVIEW_ACTION_VEHICLE_POSITION,
    withoutProvider: ['streetView'],
  },
} as const satisfies Record<string, PlaceKind>;
