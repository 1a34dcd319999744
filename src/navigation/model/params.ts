import type { Position } from '@/vocabulary/basics';
import type { PushTopics } from '@/vocabulary/pushNotifications';
import type { Family, FamilyRoute } from './families';
import type { RouteName } from './names';

/**
 * The parameters of each screen that takes any, by family (`objectDetails`) or by route
 * (`'drivers/details'`). They must be serialisable: pass ids, not records or functions.
 */
type ScreenParams = ByScreenName<{
  'addresses/details': { addressId: string };
  addressEdit: PlaceParams;

  /** `notificationId`, if a tapped notification opens it. */
  conversation: { notificationId?: string; objectId: string };

  'drivers/details': { driverId: string };

  notificationDetails: { eventId: string };

  objectDetails: { objectId: string };
  objectPositionMap: { fitTo?: 'objectDestinationPosition' | 'objectPosition'; objectId: string };

  orderDetails: { orderId: string };
  /** Without `orderId`, a new order: to the given place and for the given vehicle, if any. */
  orderEdit: PlaceParams & { isDuplicate?: boolean; objectId?: string; orderId?: string };

  'settings/pushnotifications/filter': { topic: PushTopics };

  standstillDetails: { addressId: string; standstillId: string };
  standstillFilter: { addressId: string };
  standstillFilterObjectGroups: { addressId: string };
  standstillFilterObjects: { addressId: string };

  streetView: {
    position: Position;
    addressId?: string;
    locationId?: string;
    objectId?: string;
    orderId?: string;
    pointOnMapId?: string;
    standstillId?: string;
  };

  traceDetails: { objectId: string };
  tripDetails: { objectId: string; tripId: string };
}>;

/** At most one of these: a saved address, a search result or a point pressed on the map. */
type PlaceParams = { addressId?: string; locationId?: string; pointOnMapId?: string };

/** Rejects a key that names no screen. */
type ByScreenName<Table extends { [Key in keyof Table]: Key extends ScreenName ? object : never }> =
  Table;

type WithoutVariant<Name> = Name extends `${infer Base}.${string}` ? Base : Name;

/** What a screen is registered under: its family, or its route if it belongs to none. */
export type ScreenName = WithoutVariant<Family> | Exclude<RouteName, FamilyRoute>;

/** A route, or a family, which stands for its route in the current module. */
export type Target = RouteName | Family;

type ScreenNameOf<Name> = Name extends FamilyRoute
  ? { [Row in Family]: Name extends FamilyRoute<Row> ? WithoutVariant<Row> : never }[Family]
  : WithoutVariant<Name>;

/** A screen receives its route's parameters as props. */
export type ScreenProps<Name extends ScreenName | Target> = Name extends unknown
  ? ScreenNameOf<Name> extends keyof ScreenParams
    ? Readonly<ScreenParams[ScreenNameOf<Name>]>
    : Record<string, never>
  : never;

/** For a union of targets, the parameters have to suit every member. */
export type Params<Name extends Target> = (
  Name extends unknown
    ? (params: ScreenProps<Name>) => void
    : never
) extends (params: infer All extends object) => void
  ? All
  : never;

/** The targets that can be opened without parameters, e.g. from a table of menu entries. */
export type PlainTarget = {
  [Name in Target]: Record<string, never> extends ScreenProps<Name> ? Name : never;
}[Target];
