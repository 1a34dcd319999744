import { createTextTest } from '@/core/search';
import { isValidPosition } from '@/vocabulary/positions';
import type { Address } from './addresses';
import type { MapLocation } from './locations';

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

/** Prepares the searched strings once, so that a keystroke only has to scan them. */
export function createDestinationSearch(addresses: readonly Address[]) {
  const candidates = addresses.filter(({ position }) => isValidPosition(position));
  const subjects = candidates.map((address) =>
    DESTINATION_SEARCH_PROPERTIES.map((field) => address[field]).join(' '),
  );
  return (searchTerm: string): Address[] => {
    if (searchTerm === '') return [];
    const isFound = createTextTest(searchTerm);
    return candidates.filter((_, index) => isFound(subjects[index] ?? ''));
  };
}
