/*
 * Measures the address search on a list of 10,000 generated addresses. The state is put together
 * by hand and the matches are read by calling the selector directly, so no rendering is part of
 * the search.
 */
import type { State } from '@/core/types';
import { createSearchBenchmarks } from '@/testing/searchBenchmarks';
import { addressesResource } from './addresses';
import {
  addressesSmartFilterSlice,
  prepareAddressesSearch,
  selectAddressesListIds,
} from './addressesSmartFilter';

const CITIES = ['Kiel', 'Hamburg', 'Husum', 'Lübeck', 'Flensburg'];

function openList(): State {
  const addresses = Array.from({ length: 10_000 }, (_, index) => ({
    addressId: `a${index}`,
    city: CITIES[index % CITIES.length],
    countryCode: 'DE',
    name1: `Depot ${index}`,
    street: `Hafenstraße ${index % 200}`,
    zip: '24103',
  }));
  return {
    addresses: addressesResource.reducer(undefined, addressesResource.receive(addresses)),
    navigation: { data: { moduleName: 'addresses' } },
  };
}

export default createSearchBenchmarks({
  name: 'Addresses',
  keystrokes: ['k'],
  openList,
  prepareSearch: prepareAddressesSearch,
  // The term is stored under the module that openList names as the current one, because the filter
  // is kept by module.
  search: (state, searchTerm) =>
    selectAddressesListIds({
      ...state,
      [addressesSmartFilterSlice.name]: { data: { addresses: { searchTerm } } },
    }),
});
