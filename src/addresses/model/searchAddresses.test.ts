/*
 * Runs seven terms in a row through one search, so that matches wrongly carried over from an
 * earlier term would show, and compares the ids found for each term in list order.
 */
import { createAddressSearch, getShownText } from './searchAddresses';

test('follows the term as it grows, shrinks and changes, and skips fields that a row hides', () => {
  const search = createAddressSearch(
    [
      { addressId: 'kiel', city: 'Kiel', countryCode: 'DE', federalState: 'Holstein' },
      { addressId: 'kent', city: 'Dover', countryCode: 'GB', federalState: 'Kent', name1: null },
    ],
    getShownText,
  );
  const find = (term: string) => search(term).map(({ addressId }) => addressId);
  expect(['k', 'ki', 'k', 'ken', 'holstein', 'null', 'k.'].map(find)).toEqual([
    ['kiel', 'kent'],
    ['kiel'],
    ['kiel', 'kent'],
    ['kent'],
    [],
    [],
    [],
  ]);
});
