import { createSelector } from 'reselect';
import { compareStrings } from '@/core/comparators';
import { translate } from '@/intl/model/translate';
import { selectIntlRevision } from '@/intl/state/intl';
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
  selectStatus: selectCountriesStatus,
} = countriesResource;

/** Sorted by their names in the user's language. */
export const selectCountriesSorted = createSelector(
  [selectCountriesData, selectIntlRevision],
  (countries) =>
    Object.entries(countries)
      .map(([isoCode, { stringCode }]) => ({
        isoCode,
        name: translate(stringCode || 'cvl_unknown'),
      }))
      .sort((a, b) => compareStrings(a.name, b.name)),
);
