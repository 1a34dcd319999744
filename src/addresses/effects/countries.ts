import { put, select, takeEvery } from 'typed-redux-saga';
import { isEmpty } from '@/core/records';
import { changeAppStateToActive, networkIsConnectedChanged } from '@/core/state/app';
import {
  requestCountries,
  selectCountriesData,
  selectCountriesIsInitialState,
} from '../state/countries';

/** Bootstrap requests the countries only once, so after a failure the list would stay empty. */
function* requestMissingCountriesSaga() {
  const hasFailed = !(yield* select(selectCountriesIsInitialState));
  if (hasFailed && isEmpty(yield* select(selectCountriesData))) yield* put(requestCountries());
}

export function* countriesSaga() {
  yield* takeEvery(
    [changeAppStateToActive.match, networkIsConnectedChanged.match],
    requestMissingCountriesSaga,
  );
}
