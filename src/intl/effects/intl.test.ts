import { applyMiddleware, combineReducers, legacy_createStore } from 'redux';
import createSagaMiddleware, { type Task } from 'redux-saga';
import { toReducers } from '@/core/defineSlice';
import { appSlice, networkIsConnectedChanged } from '@/core/state/app';
import { getLanguageTag } from '@/platform/locale';
import { authSlice } from '@/server/state/auth';
import { translate } from '../model/translate';
import * as intl from '../state/intl';
import { intlSaga, LONGEST_WAIT } from './intl';

jest.mock('@/core/logger');
jest.mock('@/platform/locale');
const speak = (tag: string) => jest.mocked(getLanguageTag).mockReturnValue(tag);

type Answer = () => Response | Promise<Response>;
const requests: { locale: string; etag: string | undefined }[] = [];
let answer: Answer;

const table =
  (text: string, etag = 'tag'): Answer =>
  () =>
    new Response(JSON.stringify([{ stringCode: 'cvl_vehicles', translation: text }]), {
      headers: { 'content-type': 'application/json', etag },
    });
const never: Answer = () => new Promise<Response>(() => {});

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
      [authSlice.name]: () => auth,
    }),
    {
      [appSlice.name]: {
        ...appSlice.initialState,
        data: { ...appSlice.initialState.data, networkIsConnected: isConnected },
      },
      ...(slice && { [intl.INTL_RESOURCE_NAME]: slice }),
    },
    applyMiddleware(sagas),
  );
  task = sagas.run(intlSaga);
  return store;
}

type Store = ReturnType<typeof start>;
/** Whether the signed-in app is shown, and a text of it. */
const look = (store: Store) => [
  intl.selectIntlIsConfigured(store.getState()) && !intl.selectIntlIsInitialState(store.getState()),
  translate('cvl_vehicles'),
];
const wait = (time = 0) => jest.advanceTimersByTimeAsync(time);

/** What the device has kept of an earlier run. */
async function getCache(text: string) {
  answer = table(text);
  const store = start();
  store.dispatch(intl.localizeIntl());
  await wait();
  task.cancel();
  requests.length = 0;
  return {
    ...intl.INITIAL_STATE,
    ...intl.intlSlice.cache?.toStored?.(intl.selectIntl(store.getState())),
  };
}

beforeEach(() => {
  jest.useFakeTimers();
  speak('de-AT');
  requests.length = 0;
  jest.spyOn(global, 'fetch').mockImplementation((url, init) => {
    const headers = init?.headers as Record<string, string>;
    const locale = new URL(String(url)).searchParams.get('locale') ?? '';
    requests.push({ locale, etag: headers['If-None-Match'] });
    return new Promise((resolve, reject) => {
      init?.signal?.addEventListener('abort', () => reject(new Error('aborted')));
      Promise.resolve(answer()).then(resolve);
    });
  });
});
afterEach(() => {
  task.cancel();
  jest.useRealTimers();
  jest.restoreAllMocks();
});

test('speaks the language of the device, first with its own texts', async () => {
  answer = table('Fahrzeuge');
  const store = start({ accessToken: '' });
  store.dispatch(intl.localizeIntl());
  expect(intl.selectIntlIsConfigured(store.getState())).toBe(true);
  expect(translate('cvl_cancel')).toBe('Abbrechen');
  await wait();
  expect(requests).toEqual([]);
});

test('waits for its texts once, and then never for the network', async () => {
  const slice = await getCache('Fahrzeuge');
  answer = never;
  for (const isConnected of [true, false]) {
    const store = start({ slice, isConnected });
    store.dispatch(intl.localizeIntl());
    expect(look(store)).toEqual([true, 'Fahrzeuge']);
    store.dispatch(intl.requestIntl());
    expect(look(store)).toEqual([true, 'Fahrzeuge']);
    task.cancel();
  }
  await wait();
  expect(requests).toEqual([{ locale: 'de-DE', etag: 'tag' }]);
});

test.each<[string, Answer]>([
  ['nothing new', () => new Response(null, { status: 304 })],
  ['a failure', () => new Response('', { status: 403 })],
  ['an empty list', () => Response.json([])],
  ['a list without texts', () => Response.json([{ stringCode: 'cvl_vehicles' }, 7])],
])('keeps its texts and their tag after %s', async (_, nextAnswer) => {
  const slice = await getCache('Fahrzeuge');
  answer = nextAnswer;
  const store = start({ slice });
  store.dispatch(intl.requestIntl());
  await wait();
  expect(look(store)).toEqual([true, 'Fahrzeuge']);
  expect(intl.selectIntl(store.getState()).etag).toBe('tag');
});

test.each<[string, Start, Answer, number]>([
  ['without network', { isConnected: false }, never, 0],
  ['without token', { accessToken: '' }, never, 0],
  ['when refused', {}, () => new Response('', { status: 403 }), 0],
  ['when the server hangs', {}, never, LONGEST_WAIT],
])('begins with the texts it has %s', async (_, options, nextAnswer, time) => {
  answer = nextAnswer;
  const store = start(options);
  store.dispatch(intl.requestIntl());
  await wait(time);
  expect(look(store)).toEqual([true, '### cvl_vehicles ###']);
});

test('asks for the texts of a new language as for new ones, and drops the request for the old', async () => {
  const slice = await getCache('Fahrzeuge');
  answer = never;
  const store = start({ slice });
  store.dispatch(intl.requestIntl());
  await wait();
  speak('fr-FR');
  answer = table('Véhicules', 'autre');
  store.dispatch(intl.localizeIntl());
  expect([translate('cvl_vehicles'), translate('cvl_cancel')]).toEqual(['Fahrzeuge', 'Abbrechen']);
  await wait();
  expect(look(store)).toEqual([true, 'Véhicules']);
  expect(requests).toEqual([
    { locale: 'de-DE', etag: 'tag' },
    { locale: 'fr-FR', etag: undefined },
  ]);
});

test('shows the old texts, not their keys, when those of a new language cannot be had', async () => {
  const store = start({ slice: await getCache('Fahrzeuge') });
  speak('fr-FR');
  answer = () => new Response('', { status: 403 });
  store.dispatch(intl.localizeIntl());
  await wait();
  expect(look(store)).toEqual([true, 'Fahrzeuge']);
  expect(translate('cvl_cancel')).toBe('Annuler');
});

test('gets its texts when the network comes back', async () => {
  answer = table('Fahrzeuge');
  const store = start({ isConnected: false });
  store.dispatch(intl.requestIntl());
  await wait();
  store.dispatch(networkIsConnectedChanged(true));
  await wait();
  expect(look(store)).toEqual([true, 'Fahrzeuge']);
});
