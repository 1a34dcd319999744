import type { Address } from './addresses';
import { isZipFirst } from './formatAddress';

/** Drops the punctuation of a formatted address, so that a pasted one is found. */
export const toAddressSearchTerm = (searchTerm: string): string => searchTerm.replace(/[,–]/g, ' ');

/** The fields that a row shows. Formatting thousands of addresses would take far longer. */
export function getShownText(address: Address): string {
  const { city, countryCode, federalState, name1, name2, name3, street, zip } = address;
  const state = isZipFirst(address) ? '' : federalState;
  return [name1, name2, name3, street, zip, city, state, countryCode].join(' ');
}
