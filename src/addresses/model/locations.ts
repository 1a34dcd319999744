import { combineStrings } from '@/core/strings';
import type { Position } from '@/vocabulary/basics';
import type { Address } from './addresses';
import { formatAddress } from './formatAddress';
import { formatPosition } from './formatPosition';

export interface LocationAddress {
  readonly country?: string;
  readonly countryCode?: string;
  readonly countrySubdivision?: string;
  readonly freeformAddress?: string;
  readonly localName?: string;
  readonly municipality?: string;
  readonly postalCode?: string;
  readonly streetName?: string;
  readonly streetNumber?: string;
}

/** A place found by the search service, as opposed to an address that the account has saved. */
export interface MapLocation {
  readonly address: LocationAddress;
  readonly distance?: number;
  readonly formattedAddress: string;
  readonly locationId: string;
  readonly position: Position;
  readonly score?: number;
}

/** An order's destination is shown as a location too, but carries the fields of an address. */
export type MaybeLocation = Partial<Address & Omit<MapLocation, 'position'>> | undefined;

export const formatLocationPosition = (location: MaybeLocation, fallback = ''): string =>
  location ? formatPosition(location.position) : fallback;

export const formatLocationLabel = (location: MaybeLocation, fallback = ''): string =>
  location?.formattedAddress ||
  formatAddress(location, false) ||
  formatLocationPosition(location, fallback);

export const formatLocationStreet = (location: MaybeLocation): string =>
  combineStrings([location?.address?.streetName, location?.address?.streetNumber]);
