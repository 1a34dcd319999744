/*
 * Runs intlSaga in a small real store with fake timers, a mocked device locale and a mocked fetch,
 * and checks which translations apply and which requests went out. A test sets `respond`, calls
 * start(), dispatches an action and lets wait() advance the clock, then looks at getView() and
 * `requests`. The running saga, the responder and the recorded requests are shared variables, so
 * hooks cancel the saga and empty the list around each test.
 */
import { applyMiddleware, combineReducers, legacy_createStore } from 'redux';
import createSagaMiddleware, { type Task } from 'redux-saga';
import { toReducers } from '@/core/defineSlice';
import { appSlice, changeAppStateToActive, networkIsConnectedChanged } from '@/core/state/app';
import { getLanguageTag } from '@/platform/locale';
import { authSlice, invalidateToken } from '@/server/state/auth';
import { setTimeZone } from '@/testing/setTimeZone';
import { getIntlRevision } from '../model/revision';
import { translate } from '../model/translate';
import * as intl from '../state/intl';
import { intlSaga, MAX_WAIT } from './intl';

jest.mock('@/core/logger');
jest.mock('@/platform/locale');
const setDeviceLocale = (tag: string) => jest.mocked(getLanguageTag).mockReturnValue(tag);

type Respond = () => Response | Promise<Response>;
/**
 * The ETag shows whether a request was conditional; undefined means that the full table was asked
 * for.
 */
const requests: { locale: string; etag: string | undefined }[] = [];
let respond: Respond;

/**
 * Creates a new Response on each call, because a body can be read only once.
 */
const table =
  (text: string, etag = 'tag'): Respond =>
  () =>
    new Response(JSON.stringify([{ stringCode: 'cvl_vehicles', translation: text }]), {
      headers: { 'content-type': 'application/json', etag },
    });
/**
 * A request answered with this ends only when it is aborted.
 */
const never: Respond = () => new Promise<Response>(() => {});

let task: Task;

interface Start {
  isConnected?: boolean;
  accessToken?: string;
  slice?: intl.IntlState;
}

function start({ isConnected = true, accessToken = 'token', slice }: Start = {}) {
  const sagas = createSagaMiddleware();
  const auth = { ...authSlice.initialState, data: { ...authSlice.initialState.data, accessToken } };
  const store = legacy_createStore(
    combineReducers({
      ...toReducers([intl.intlSlice, appSlice]),
      // The token is constant: invalidateToken reaches the sagas but doesn't remove it, so a test
      // can request again right after signing out.
      [authSlice.name]: () => auth,
    }),
    {
      [appSlice.name]: {
        ...appSlice.initialState,
        data: { ...appSlice.initialState.data, networkIsConnected: isConnected },
      },
      ...(slice && { [intl.intlSlice.name]: slice }),
    },
    applyMiddleware(sagas),
  );
  // Must follow the creation of the store, because redux-saga refuses to run a saga before its
  // middleware is mounted.
  task = sagas.run(intlSaga);
  return store;
}

type Store = ReturnType<typeof start>;
/** Whether the signed-in app can render, and a sample translation. */
const getView = (store: Store) => [
  intl.selectIntlIsConfigured(store.getState()) && !intl.selectIntlIsInitialState(store.getState()),
  translate('cvl_vehicles'),
];
/**
 * Even 0 ms is useful: it lets pending promises settle, so that sagas receive their responses.
 */
const wait = (time = 0) => jest.advanceTimersByTimeAsync(time);

/** The cached slice of an earlier run. */
async function getCache(text: string) {
  respond = table(text);
  const store = start();
  store.dispatch(intl.localizeIntl());
  await wait();
  // Ends this saga before the test starts its own, because `task` can hold only one for afterEach
  // to cancel.
  task.cancel();
  requests.length = 0;
  // Puts what would be stored over the initial state, so fields that are not stored start afresh,
  // as after a restart.
  return {
    ...intl.intlSlice.initialState,
    ...intl.intlSlice.cache?.toStored?.(intl.selectIntl(store.getState())),
  };
}

beforeEach(() => {
  jest.useFakeTimers();
  // The app maps this to 'de-DE', which is the locale the requests carry.
  setDeviceLocale('de-AT');
  requests.length = 0;
  jest.spyOn(global, 'fetch').mockImplementation((url, init) => {
    const headers = init?.headers as Record<string, string>;
    const locale = new URL(String(url)).searchParams.get('locale') ?? '';
    requests.push({ locale, etag: headers['If-None-Match'] });
    return new Promise((resolve, reject) => {
      // A cancelled request has to reject here, as with the real fetch, because `never` would
      // leave it pending for good.
      init?.signal?.addEventListener('abort', () => reject(new Error('aborted')));
      Promise.resolve(respond()).then(resolve);
    });
  });
});
afterEach(() => {
  // newDaySaga loops until it is cancelled, so it has to end before the real timers return.
  task.cancel();
  jest.useRealTimers();
  jest.restoreAllMocks();
});

test('uses the locale of the device with the built-in translations before sign-in', async () => {
  respond = table('Fahrzeuge');
  const store = start({ accessToken: '' });
  store.dispatch(intl.localizeIntl());
  // There is no wait before this: without a token, the formatters are configured while the action
  // is being dispatched.
  expect(intl.selectIntlIsConfigured(store.getState())).toBe(true);
  expect(translate('cvl_cancel')).toBe('Abbrechen');
  await wait();
  expect(requests).toEqual([]);
});

test('starts from cached translations without waiting for the network', async () => {
  const slice = await getCache('Fahrzeuge');
  respond = never;
  for (const isConnected of [true, false]) {
    const store = start({ slice, isConnected });
    store.dispatch(intl.localizeIntl());
    expect(getView(store)).toEqual([true, 'Fahrzeuge']);
    store.dispatch(intl.requestIntl());
    expect(getView(store)).toEqual([true, 'Fahrzeuge']);
    task.cancel();
  }
  await wait();
  // Only the connected round sends a request. Its requestIntl is ignored because the refresh from
  // localizeIntl is still running, and the offline round may not fetch at all.
  expect(requests).toEqual([{ locale: 'de-DE', etag: 'tag' }]);
});

test.each<[string, Respond]>([
  ['a 304', () => new Response(null, { status: 304 })],
  ['a failure', () => new Response('', { status: 403 })],
  ['an empty list', () => Response.json([])],
  ['a list without translations', () => Response.json([{ stringCode: 'cvl_vehicles' }, 7])],
])('keeps its translations and their ETag after %s', async (_, nextResponse) => {
  const slice = await getCache('Fahrzeuge');
  respond = nextResponse;
  const store = start({ slice });
  store.dispatch(intl.requestIntl());
  await wait();
  expect(getView(store)).toEqual([true, 'Fahrzeuge']);
  // The ETag must stay paired with the translations it came with, because the next request sends
  // it to ask whether they are still current.
  expect(intl.selectIntl(store.getState()).etag).toBe('tag');
});

test.each<[string, Start, Respond, number]>([
  ['without network', { isConnected: false }, never, 0],
  ['without token', { accessToken: '' }, never, 0],
  ['when refused', {}, () => new Response('', { status: 403 }), 0],
  ['when the server hangs', {}, never, MAX_WAIT],
])('starts with the translations it has %s', async (_, options, nextResponse, time) => {
  respond = nextResponse;
  const store = start(options);
  store.dispatch(intl.requestIntl());
  // Only the hanging server needs time to pass: endWaitSaga gives up after MAX_WAIT, which is
  // 10,000 ms. In the other cases requestIntlSaga finishes by itself.
  await wait(time);
  // The marked key is what translate returns without a translation. What counts is the `true`: the
  // app can render anyway.
  expect(getView(store)).toEqual([true, '### cvl_vehicles ###']);
});

test('a locale change cancels the running request and fetches without an ETag', async () => {
  const slice = await getCache('Fahrzeuge');
  respond = never;
  const store = start({ slice });
  store.dispatch(intl.requestIntl());
  await wait();
  setDeviceLocale('fr-FR');
  respond = table('Véhicules', 'autre');
  store.dispatch(intl.localizeIntl());
  // The store already has the new locale, but the formatters are not configured again until its
  // translations arrive, so both texts are still German.
  expect([translate('cvl_vehicles'), translate('cvl_cancel')]).toEqual(['Fahrzeuge', 'Abbrechen']);
  await wait();
  expect(getView(store)).toEqual([true, 'Véhicules']);
  // The second request has no ETag, because 'tag' belongs to the German table and says nothing
  // about the French one.
  expect(requests).toEqual([
    { locale: 'de-DE', etag: 'tag' },
    { locale: 'fr-FR', etag: undefined },
  ]);
});

test('shows the old translations, not their keys, if the new locale fails to load', async () => {
  const store = start({ slice: await getCache('Fahrzeuge') });
  setDeviceLocale('fr-FR');
  respond = () => new Response('', { status: 403 });
  store.dispatch(intl.localizeIntl());
  await wait();
  expect(getView(store)).toEqual([true, 'Fahrzeuge']);
  // This text is built in for French, whereas 'cvl_vehicles' is known only from the German table
  // fetched earlier.
  expect(translate('cvl_cancel')).toBe('Annuler');
});

test('fetches translations when the network returns', async () => {
  respond = table('Fahrzeuge');
  const store = start({ isConnected: false });
  store.dispatch(intl.requestIntl());
  await wait();
  // Makes catchUpSaga notice the missing translations and dispatch localizeIntl. No time passes,
  // so the retry after a minute can't be what fetches them.
  store.dispatch(networkIsConnectedChanged(true));
  await wait();
  expect(getView(store)).toEqual([true, 'Fahrzeuge']);
});

test('signing out ends a slow request, which would keep the next session from sending its own', async () => {
  respond = never;
  const store = start();
  store.dispatch(intl.requestIntl());
  // Stays below MAX_WAIT, so the formatters are not configured yet and the check after signing out
  // proves that signing out did it.
  await wait(1000);
  store.dispatch(invalidateToken());
  expect(intl.selectIntlIsConfigured(store.getState())).toBe(true);
  respond = table('Fahrzeuge');
  // takeLeading would drop this action if the first request were still running.
  store.dispatch(intl.requestIntl());
  await wait();
  expect(getView(store)).toEqual([true, 'Fahrzeuge']);
});

test('a new day or time zone invalidates formatted times when the user returns', () => {
  const store = start();
  const isInvalidatedBy = (change: () => unknown) => {
    const revision = getIntlRevision();
    change();
    store.dispatch(changeAppStateToActive());
    return getIntlRevision() !== revision;
  };
  // Configures the formatters beforehand, so that a new revision below comes from the changed day
  // and not from a first configuration.
  store.dispatch(intl.localizeIntl());
  expect(isInvalidatedBy(() => jest.setSystemTime(Date.now() + 86_400_000))).toBe(true);
  // The same moment belongs to a day with another end in this zone, which is what newDaySaga
  // compares.
  expect(isInvalidatedBy(() => setTimeZone('Pacific/Auckland'))).toBe(true);
  expect(isInvalidatedBy(() => undefined)).toBe(false);
});

test('reformats times at midnight, and rests while the clocks repeat the hour before it', async () => {
  setTimeZone('Africa/Cairo');
  // In Cairo the clocks went back from midnight to 23:00 at 21:00 UTC that day, so this is 23:30
  // for the second time.
  jest.setSystemTime(new Date('2024-10-31T21:30:00Z'));
  start();
  await jest.advanceTimersToNextTimerAsync();
  // The computed end of the day has passed, so the saga rests for 60,000 ms instead of looping
  // without a pause.
  expect(new Date().toISOString()).toBe('2024-10-31T21:31:00.000Z');
  const isInvalidatedAfter = async (time: number) => {
    const revision = getIntlRevision();
    await wait(time);
    return getIntlRevision() !== revision;
  };
  // 21:31 plus 29 minutes is 22:00 UTC, the real midnight at UTC+2.
  expect(await isInvalidatedAfter(29 * 60_000)).toBe(true);
  // The next day has its normal 24 hours, so nothing may happen until its very last millisecond is
  // over.
  expect(await isInvalidatedAfter(86_400_000 - 1)).toBe(false);
  expect(await isInvalidatedAfter(1)).toBe(true);
});
