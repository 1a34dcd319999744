import { ROUTES } from '@/server/model/routes';
import { defineResource } from '@/server/state/defineResource';
import { countryPropType } from '@/vocabulary/countries';

/** The countries that an address can be in. */
export const countriesResource = defineResource({
  name: 'countries',
  key: 'isoCode',
  schema: countryPropType,
  route: ROUTES.COUNTRIES,
  bootstrap: 'once',
});

export const {
  request: requestCountries,
  selectData: selectCountriesData,
  selectIsInitialState: selectCountriesIsInitialState,
} = countriesResource;
