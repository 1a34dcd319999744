import {
  call,
  delay,
  put,
  race,
  type SagaGenerator,
  select,
  take,
  takeLatest,
  takeLeading,
} from 'typed-redux-saga';
import {
  changeAppStateToActive,
  networkIsConnectedChanged,
  resetAppState,
  selectAppNetworkIsConnected,
  userStateIsRehydrated,
} from '@/core/state/app';
import { isValidString } from '@/core/strings';
import { createSagas } from '@/server/effects/createSagas';
import { ROUTES } from '@/server/model/routes';
import { selectAuthAccessToken } from '@/server/state/auth';
import { configureIntl } from '../model/configureIntl';
import { getDeviceLocale, getDeviceNumberFormatSettings, getLocale } from '../model/deviceLocale';
import { getToday } from '../model/intervals';
import {
  configuredIntl,
  errorIntl,
  INTL_FETCH_ERROR,
  INTL_FETCH_REFRESH,
  INTL_FETCH_REQUEST,
  INTL_RESOURCE_NAME,
  LOCALIZE_INTL_SAGA,
  localizeIntl,
  refreshIntl,
  SET_LOCALE,
  selectIntlFuelEfficiencyUnitKey,
  selectIntlIsConfigured,
  selectIntlIsInitialState,
  selectIntlIsTranslated,
  selectIntlLocale,
  selectIntlTranslations,
  selectIntlUseMetricSystem,
  setLocale,
} from '../state/intl';

/** How long the app waits for its texts before it shows itself with those it has. */
export const LONGEST_WAIT = 10_000;
const RETRY_INTERVAL = 60_000;

const { requestSaga } = createSagas({
  name: INTL_RESOURCE_NAME,
  route: ROUTES.TRANSLATIONS,
  query: (state) => ({ contextCode: 'CORVELLO', locale: selectIntlLocale(state) }),
});

/** Makes the app speak and measure as the store says. */
export function* configureIntlSaga(): SagaGenerator<void> {
  yield* call(configureIntl, {
    fuelEfficiencyUnitKey: yield* select(selectIntlFuelEfficiencyUnitKey),
    locale: getLocale(yield* select(selectIntlLocale)),
    numberFormat: getDeviceNumberFormatSettings(),
    translations: yield* select(selectIntlTranslations),
    useMetricSystem: yield* select(selectIntlUseMetricSystem),
  });
  yield* put(configuredIntl());
}

function* canAskSaga(): SagaGenerator<boolean> {
  const accessToken = yield* select(selectAuthAccessToken);
  return isValidString(accessToken) && (yield* select(selectAppNetworkIsConnected));
}

/**
 * Fetches the texts of the language in force, anew if it changes meanwhile. Whatever comes of it,
 * the app is configured in the end: it may wait for that.
 */
export function* requestIntlSaga(): SagaGenerator<void> {
  let change: unknown;
  do {
    change = undefined;
    const locale = yield* select(selectIntlLocale);
    if (yield* call(canAskSaga)) {
      const answer = call(requestSaga, { requestKey: locale });
      ({ change } = yield* race({ answer, change: take(SET_LOCALE) }));
    } else {
      yield* put(errorIntl());
    }
  } while (change);
  yield* call(configureIntlSaga);
}

/** Lets the app begin with the texts it has: at once if they will do, else when new ones take long. */
export function* endWaitSaga(): SagaGenerator<void> {
  const isTranslated = yield* select(selectIntlIsTranslated);
  if (!isTranslated) yield* delay(LONGEST_WAIT);
  const isConfigured = yield* select(selectIntlIsConfigured);
  if (isConfigured && !(yield* select(selectIntlIsInitialState))) return;
  if (!isTranslated) yield* put(errorIntl());
  yield* call(configureIntlSaga);
}

/**
 * Takes over the device's language; offline the stored one stays, whose texts are there. An app that
 * is open speaks the old language until the texts of the new one have come.
 */
export function* localizeIntlSaga(): SagaGenerator<void> {
  const isConnected = yield* select(selectAppNetworkIsConnected);
  const locale = getDeviceLocale();
  if (isConnected && locale !== (yield* select(selectIntlLocale))) yield* put(setLocale(locale));
  const canAsk = yield* call(canAskSaga);
  const isOpen = yield* select(selectIntlIsConfigured);
  const isTranslated = yield* select(selectIntlIsTranslated);
  if (!canAsk || !isOpen || isTranslated) yield* call(configureIntlSaga);
  if (canAsk) yield* put(refreshIntl());
}

/** Gets the texts that could not be had before: a start without network, a service that was down. */
export function* catchUpSaga(): SagaGenerator<void> {
  const isConnected = yield* select(selectAppNetworkIsConnected);
  if (isConnected && !(yield* select(selectIntlIsTranslated))) yield* put(localizeIntl());
}

function* retrySaga(): SagaGenerator<void> {
  yield* delay(RETRY_INTERVAL);
  yield* call(catchUpSaga);
}

/** A time of day alone means today: when the day is over, its texts have to be remade. */
export function* newDaySaga(): SagaGenerator<void> {
  while (true) {
    const tomorrow = Date.parse(getToday().end) + 1;
    yield* race([delay(tomorrow - Date.now()), take(changeAppStateToActive.match)]);
    if (Date.now() >= tomorrow) yield* call(configureIntlSaga);
  }
}

export function* intlSaga(): SagaGenerator<void> {
  yield* takeLatest([INTL_FETCH_REQUEST, INTL_FETCH_REFRESH], endWaitSaga);
  yield* takeLeading([INTL_FETCH_REQUEST, INTL_FETCH_REFRESH], requestIntlSaga);
  yield* takeLatest(LOCALIZE_INTL_SAGA, localizeIntlSaga);
  // The units are the user's choice: they come and go with him.
  yield* takeLatest([userStateIsRehydrated.match, resetAppState.match], configureIntlSaga);
  yield* takeLatest([networkIsConnectedChanged.match, changeAppStateToActive.match], catchUpSaga);
  yield* takeLatest(INTL_FETCH_ERROR, retrySaga);
  yield* call(newDaySaga);
}
