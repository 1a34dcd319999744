import { fork, put, select, takeEvery } from 'typed-redux-saga';
import { isEmpty } from '@/core/records';
import { changeAppStateToActive, networkIsConnectedChanged } from '@/core/state/app';
import { createSagas } from '@/server/effects/createSagas';
import { ROUTES } from '@/server/model/routes';
import { countryPropType } from '@/vocabulary/countries';
import {
  COUNTRIES_RESOURCE_NAME,
  requestCountries,
  selectCountriesData,
  selectCountriesIsInitialState,
} from '../state/countries';

const { resourceSaga } = createSagas({
  resourceName: COUNTRIES_RESOURCE_NAME,
  route: ROUTES.COUNTRIES,
  schema: countryPropType,
});

/** The start asks for the countries only once: after a failure the list would stay empty. */
export function* requestMissingCountriesSaga() {
  const hasFailed = !(yield* select(selectCountriesIsInitialState));
  if (hasFailed && isEmpty(yield* select(selectCountriesData))) yield* put(requestCountries());
}

export function* countriesSaga() {
  yield* fork(resourceSaga);
  yield* takeEvery(
    [changeAppStateToActive.match, networkIsConnectedChanged.match],
    requestMissingCountriesSaga,
  );
}
