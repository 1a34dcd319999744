import { getModuleNameFromRouteName, type RouteName } from './names';

/**
 * Screens that several modules share, with their routes. A row holds at most one route per module.
 * A family that needs more has several rows, named `family.variant`; they share one screen and one
 * parameter type.
 */
export const FAMILIES = {
  objectDetails: ['objects/details'],
  objectFilter: ['map/filter', 'objects/filter'],
  objectFilterGroups: ['map/filter/groups', 'objects/filter/groups'],

  'streetView.address': ['addresses/streetview', 'map/address/streetview'],
  'streetView.location': ['map/location/streetview'],
  'streetView.notification': ['map/details/notificationmap/streetview'],
  'streetView.object': [
    'drivers/streetview',
    'map/details/map/streetview',
    'notifications/streetview',
    'objects/details/streetview',
    'orders/details/object/streetview',
  ],
  'streetView.order': [
    'map/details/ordermap/streetview',
    'messages/order/details/ordermap/streetview',
    'notifications/order/details/ordermap/streetview',
    'objects/details/ordermap/streetview',
    'orders/details/streetview',
  ],
  'streetView.pointOnMap': ['map/pointonmap/streetview'],
  'streetView.standstill': [
    'addresses/standstill/details/streetview',
    'map/standstill/details/streetview',
  ],
} as const satisfies Record<string, readonly RouteName[]>;

export type Family = keyof typeof FAMILIES;
export type FamilyRoute<Name extends Family = Family> = (typeof FAMILIES)[Name][number];

export const isFamily = (name: string): name is Family => Object.hasOwn(FAMILIES, name);

/** `undefined` if the family has no route in that module. */
export function getFamilyRoute<Name extends Family>(
  family: Name,
  moduleName: string,
): FamilyRoute<Name> | undefined {
  const routes: readonly FamilyRoute<Name>[] = FAMILIES[family];
  return routes.find((route) => getModuleNameFromRouteName(route) === moduleName);
}
