import type { Address } from './addresses';
import { isZipFirst } from './formatAddress';

/** Includes the punctuation of a formatted address, so that a pasted one is found. */
const WORD_SEPARATORS = /[\s,–]+/;

/** The fields that a row shows. Formatting thousands of addresses would take far longer. */
export function getShownText(address: Address): string {
  const { city, countryCode, federalState, name1, name2, name3, street, zip } = address;
  const state = isZipFirst(address) ? '' : federalState;
  return [name1, name2, name3, street, zip, city, state, countryCode].join(' ');
}

/**
 * Creates a search for the addresses whose text contains every word of a term. It prepares the
 * strings once, and while the user keeps typing it scans only the previous matches.
 */
export function createAddressSearch(
  addresses: readonly Address[],
  getText: (address: Address) => string,
): (searchTerm: string) => readonly Address[] {
  const all = addresses.map((address) => ({ address, text: getText(address).toLowerCase() }));
  let previous = { matches: all, term: '' };

  return (searchTerm) => {
    const term = searchTerm.toLowerCase();
    const words = term.split(WORD_SEPARATORS).filter(Boolean);
    if (words.length === 0) return addresses;
    let matches = term.startsWith(previous.term) ? previous.matches : all;
    for (const word of words) matches = matches.filter(({ text }) => text.includes(word));
    previous = { matches, term };
    return matches.map(({ address }) => address);
  };
}
