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
import { matchAny } from '@/core/defineAction';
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
import { invalidateToken, selectAuthAccessToken } from '@/server/state/auth';
import { configureIntl } from '../model/configureIntl';
import { getDeviceLocale, getDeviceNumberFormatSettings, getLocale } from '../model/deviceLocale';
import { getToday } from '../model/intervals';
import {
  configuredIntl,
  errorIntl,
  intlSlice,
  localizeIntl,
  refreshIntl,
  requestIntl,
  selectIntlFuelEfficiencyUnitKey,
  selectIntlIsConfigured,
  selectIntlIsInitialState,
  selectIntlIsTranslated,
  selectIntlLocale,
  selectIntlTranslations,
  selectIntlUseMetricSystem,
  setLocale,
} from '../state/intl';

/** How long the app waits for translations before it renders with those it has. */
export const MAX_WAIT = 10_000;
const RETRY_INTERVAL = 60_000;

const { requestSaga } = createSagas({
  name: intlSlice.name,
  route: ROUTES.TRANSLATIONS,
  isEssential: true,
  query: (state) => ({ contextCode: 'CORVELLO', locale: selectIntlLocale(state) }),
});

/** Applies the store's locale, translations and units to the formatters. */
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

function* canFetchSaga(): SagaGenerator<boolean> {
  const accessToken = yield* select(selectAuthAccessToken);
  return isValidString(accessToken) && (yield* select(selectAppNetworkIsConnected));
}

/**
 * Fetches the current locale's translations, starting over if the locale changes. Signing out ends
 * it, because the next session's request is ignored while this runs. Always ends by configuring the
 * formatters, because the app may be waiting for that.
 */
function* requestIntlSaga(): SagaGenerator<void> {
  let change: unknown;
  do {
    change = undefined;
    const locale = yield* select(selectIntlLocale);
    if (yield* call(canFetchSaga)) {
      ({ change } = yield* race({
        response: call(requestSaga, { requestKey: locale }),
        change: take(setLocale.match),
        end: take(invalidateToken.match),
      }));
    } else {
      yield* put(errorIntl(locale));
    }
  } while (change);
  yield* call(configureIntlSaga);
}

/** Lets the app start with the translations it has: at once if they match the locale, else after a timeout. */
function* endWaitSaga(): SagaGenerator<void> {
  const isTranslated = yield* select(selectIntlIsTranslated);
  if (!isTranslated) yield* delay(MAX_WAIT);
  const isConfigured = yield* select(selectIntlIsConfigured);
  if (isConfigured && !(yield* select(selectIntlIsInitialState))) return;
  if (!isTranslated) yield* put(errorIntl(yield* select(selectIntlLocale)));
  yield* call(configureIntlSaga);
}

/**
 * Switches to the device's locale, except offline, where only the stored one has translations. A
 * running app stays in the old language until the new translations arrive.
 */
function* localizeIntlSaga(): SagaGenerator<void> {
  const isConnected = yield* select(selectAppNetworkIsConnected);
  const locale = getDeviceLocale();
  if (isConnected && locale !== (yield* select(selectIntlLocale))) yield* put(setLocale(locale));
  const canFetch = yield* call(canFetchSaga);
  const isConfigured = yield* select(selectIntlIsConfigured);
  const isTranslated = yield* select(selectIntlIsTranslated);
  if (!canFetch || !isConfigured || isTranslated) yield* call(configureIntlSaga);
  if (canFetch) yield* put(refreshIntl());
}

/** Fetches translations that were unavailable earlier, for example after an offline start. */
function* catchUpSaga(): SagaGenerator<void> {
  const isConnected = yield* select(selectAppNetworkIsConnected);
  if (isConnected && !(yield* select(selectIntlIsTranslated))) yield* put(localizeIntl());
}

function* retrySaga(): SagaGenerator<void> {
  yield* delay(RETRY_INTERVAL);
  yield* call(catchUpSaga);
}

/**
 * Today's timestamps are formatted without a date, so they must be reformatted after midnight. In
 * another time zone, today has another end.
 */
function* newDaySaga(): SagaGenerator<void> {
  while (true) {
    const now = Date.now();
    const { end } = getToday(now);
    const rest = Date.parse(end) + 1 - now;
    // Clocks that go back at midnight repeat an hour, in which the day's end is already past.
    yield* race([delay(rest > 0 ? rest : 60_000), take(changeAppStateToActive.match)]);
    if (getToday().end !== end) yield* call(configureIntlSaga);
  }
}

export function* intlSaga(): SagaGenerator<void> {
  yield* takeLatest(matchAny(requestIntl, refreshIntl), endWaitSaga);
  yield* takeLeading(matchAny(requestIntl, refreshIntl), requestIntlSaga);
  yield* takeLatest(localizeIntl.match, localizeIntlSaga);
  // The units are a per-user preference.
  yield* takeLatest(matchAny(userStateIsRehydrated, resetAppState), configureIntlSaga);
  yield* takeLatest(matchAny(networkIsConnectedChanged, changeAppStateToActive), catchUpSaga);
  yield* takeLatest(errorIntl.match, retrySaga);
  yield* call(newDaySaga);
}
