/*
 * Joins saved addresses and map locations into one type for search results, tells them apart, and
 * builds the text by which a saved address is searched.
 */
import type { Address } from './addresses';
import type { MapLocation } from './locations';

/** A result of the destination search. */
export type Destination = Address | MapLocation;

/**
 * Tests for the key, not its value, so an address must not carry a `locationId`.
 */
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

/**
 * `join` turns null and undefined into empty text, so missing fields add only spaces.
 */
export const getDestinationSearchText = (address: Address): string =>
  DESTINATION_SEARCH_PROPERTIES.map((field) => address[field]).join(' ');
