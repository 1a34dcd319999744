/*
 * Runs eight terms in a row through one search, so that matches wrongly carried over from an
 * earlier term would show.
 */
import { createAddressSearch } from './addressSearch';

test('follows the term as it grows, shrinks and changes, and skips fields that a row hides', () => {
  const addresses = [
    { addressId: 'kiel', city: 'Kiel', countryCode: 'DE', federalState: 'Holstein' },
    { addressId: 'kent', city: 'Dover', countryCode: 'GB', federalState: 'Kent', name1: null },
  ];
  const search = createAddressSearch(() => addresses);
  const find = (term: string) =>
    search
      .createSelectMatches(() => term)({})
      .map(({ addressId }) => addressId);
  // "holstein" finds nothing because Kiel's row hides the state, while "ken" finds Kent by it. The
  // comma in "Dover, GB" is dropped.
  expect(['k', 'ki', 'k', 'ken', 'holstein', 'null', 'k.', 'Dover, GB'].map(find)).toEqual([
    ['kiel', 'kent'],
    ['kiel'],
    ['kiel', 'kent'],
    ['kent'],
    [],
    [],
    [],
    ['kent'],
  ]);
});
