import type { Benchmark } from '@/core/benchmark';
import type { State } from '@/core/types';
import { addressesResource } from './addresses';
import { addressesSmartFilterSlice, selectAddressesListIds } from './addressesSmartFilter';

const CITIES = ['Kiel', 'Hamburg', 'Husum', 'Lübeck', 'Flensburg'];

let state: State = {};

function search(searchTerm: string) {
  state = { ...state, [addressesSmartFilterSlice.name]: { data: { addresses: { searchTerm } } } };
  return selectAddressesListIds(state);
}

function prepareList(): void {
  const addresses = Array.from({ length: 10_000 }, (_, index) => ({
    addressId: `a${index}`,
    city: CITIES[index % CITIES.length],
    countryCode: 'DE',
    name1: `Depot ${index}`,
    street: `Hafenstraße ${index % 200}`,
    zip: '24103',
  }));
  state = {
    addresses: addressesResource.reducer(undefined, addressesResource.receive(addresses)),
    navigation: { data: { moduleName: 'addresses' } },
  };
  search('');
}

export default [
  {
    name: 'Addresses: first keystroke of a search',
    goals: { warm: 0.1, jitless: 0.1 },
    prepare() {
      prepareList();
      return () => search('k');
    },
  },
] satisfies Benchmark[];
