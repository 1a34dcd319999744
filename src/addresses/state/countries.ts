import { createActions } from '@/core/resource/actions';
import { createReducer } from '@/core/resource/createReducer';
import type { Records } from '@/core/resource/resourceState';
import { createSelectors } from '@/core/resource/selectors';
import type { Country } from '@/vocabulary/countries';

/** The countries that an address can lie in. */
export const COUNTRIES_RESOURCE_NAME = 'countries';
export const COUNTRIES_RESOURCE_KEY = 'isoCode';

export const { requestAction: requestCountries } = createActions({
  resourceName: COUNTRIES_RESOURCE_NAME,
});

export const handleCountries = createReducer<Records<Country>>({
  resourceName: COUNTRIES_RESOURCE_NAME,
  resourceKey: COUNTRIES_RESOURCE_KEY,
});
export const countriesReducer = { [COUNTRIES_RESOURCE_NAME]: handleCountries };

export const {
  selectorForResourceData: selectCountriesData,
  selectorForResourceIsInitialState: selectCountriesIsInitialState,
} = createSelectors<Records<Country>>({ resourceName: COUNTRIES_RESOURCE_NAME });
