import { isValidPosition } from '@/vocabulary/positions';
import type { Address } from './addresses';
import type { MapLocation } from './locations';
import { createAddressSearch } from './searchAddresses';

/** A result of the destination search. */
export type Destination = Address | MapLocation;

export const isLocation = (destination: Destination): destination is MapLocation =>
  'locationId' in destination;

const DESTINATION_SEARCH_PROPERTIES = [
  'city',
  'contact',
  'countryCode',
  'email',
  'federalState',
  'name1',
  'name2',
  'name3',
  'street',
  'zip',
] as const;

/** Only an address with a position can be a destination. */
export const createDestinationSearch = (addresses: readonly Address[]) =>
  createAddressSearch(
    addresses.filter(({ position }) => isValidPosition(position)),
    (address) => DESTINATION_SEARCH_PROPERTIES.map((field) => address[field]).join(' '),
  );
