import type { Records } from '@/core/records';
import type { Position } from '@/vocabulary/basics';
import { ADDRESS_COLORS } from './addressColors';
import type { Address } from './addresses';
import { formatLocationLabel, formatLocationStreet, type MapLocation } from './locations';
import { toMeters } from './radius';

export const MAX_LENGTHS = {
  city: 50,
  contact: 50,
  email: 254,
  fax: 20,
  federalState: 50,
  info: 4000,
  name1: 50,
  name2: 50,
  name3: 50,
  number: 10,
  street: 50,
  telMobile: 20,
  telOffice: 20,
  telPrivate: 20,
  zip: 10,
} as const;

export type TextField = keyof typeof MAX_LENGTHS;

/** Only the fields that were changed or filled in; all others show the stored address. */
export interface AddressEditData extends Partial<Record<TextField, string>> {
  readonly color?: string;
  readonly countryCode?: string;
  /** `null` once the user has removed it. */
  readonly position?: Position | null;
  /** As typed, in metres or feet. */
  readonly radius?: string;
  readonly visible?: boolean;
}

/** The stored address with the edits applied. */
export type AddressValues = Partial<Omit<Address, 'position' | 'radius'>> & {
  readonly position?: Partial<Position> | null;
  readonly radius?: number | string | null;
};

/**
 * Groups to join (true) or leave (false). Keeping changes rather than a list means that a save
 * leaves alone the memberships that loaded late or that a colleague has changed meanwhile.
 */
export type GroupChanges = Records<boolean>;

export const applyGroupChanges = (groupIds: readonly string[], changes: GroupChanges): string[] => [
  ...groupIds.filter((id) => changes[id] !== false),
  ...Object.keys(changes).filter((id) => changes[id] && !groupIds.includes(id)),
];

/** Parts that the place lacks are emptied, so that none of the previous place remains. */
export const getPlaceFields = (location: MapLocation): AddressEditData => ({
  city: location.address.localName ?? '',
  countryCode: location.address.countryCode ?? '',
  federalState: location.address.countrySubdivision ?? '',
  position: location.position,
  street: formatLocationStreet(location),
  zip: location.address.postalCode ?? '',
});

/** The start of a new address at a searched or pressed place. */
export const getAutofill = (location: MapLocation): AddressEditData => ({
  ...getPlaceFields(location),
  color: ADDRESS_COLORS.BRIGHT_BLUE,
  name1: formatLocationLabel(location).slice(0, MAX_LENGTHS.name1),
  radius: '250',
  visible: true,
});

/** The request body. An empty field is sent only if it erases a stored value, an empty radius never. */
export function filterAddressPayload(
  { radius, ...fields }: AddressEditData,
  stored: Address | undefined,
  useMetricSystem: boolean,
): Records<unknown> {
  const storedFields: Records<unknown> = { ...stored };
  return {
    ...Object.fromEntries(
      Object.entries(fields).filter(([field, value]) => value !== '' || storedFields[field]),
    ),
    ...(radius && { radius: toMeters(radius, useMetricSystem) }),
  };
}
