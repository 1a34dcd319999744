import { refreshLoadedResources } from '@/sync/effects/refresh';
import {
  createAccessToken,
  createResponse,
  createTestStore,
  createTokenAnswer,
} from '@/testing/testService';
import { requestAuthorization, revokeAuthorization, selectAuthAccessToken } from '../state/auth';
import { apiAction, fetchApiAction } from './apiCall';

const fetchMock = jest.fn<Promise<Response>, [string, RequestInit]>();
const requests = () => fetchMock.mock.calls.map(([url, { method }]) => `${method} ${url}`);
const isTokenRequest = (url: string) => url.endsWith('/token');

beforeEach(() => {
  jest.useFakeTimers();
  global.fetch = fetchMock as unknown as typeof fetch;
  fetchMock.mockReset();
});

const settle = () => jest.advanceTimersByTimeAsync(60_000);

test('an answer of the service is stored, and "not modified" leaves it as it is', async () => {
  const { store } = createTestStore();
  const answer = { headers: { etag: 'a', 'x-youngest-last-modified': '2026-12-01T00:00:00Z' } };
  fetchMock.mockResolvedValueOnce(createResponse({ ...answer, body: [{ thingId: '1' }] }));
  store.dispatch({ type: 'things/FETCH_REQUEST' });
  await settle();
  fetchMock.mockResolvedValueOnce(new Response(null, { status: 304 }));
  store.dispatch({ type: 'things/FETCH_REFRESH' });
  await settle();
  expect(store.getState().things).toMatchObject({ data: { '1': {} }, fetchState: 'notModified' });
  expect(new Headers(fetchMock.mock.lastCall?.[1].headers).get('if-none-match')).toBe('a');

  // A record was deleted: the time of the last change is the same, the list is not.
  fetchMock.mockResolvedValueOnce(createResponse({ ...answer, body: [{ thingId: '2' }] }));
  store.dispatch({ type: 'things/FETCH_REFRESH' });
  await settle();
  expect(store.getState().things).toMatchObject({ data: { '2': {} } });
});

test('a refresh starts anew what was being loaded, and leaves alone what nobody has asked for', async () => {
  const { run, store } = createTestStore();
  fetchMock.mockReturnValueOnce(new Promise(() => undefined));
  fetchMock.mockImplementation(async () => createResponse({ body: [{ thingId: '1' }] }));
  run(refreshLoadedResources, ['things']);
  expect(fetchMock).not.toHaveBeenCalled();
  store.dispatch({ type: 'things/FETCH_REQUEST' });
  run(refreshLoadedResources, ['things']);
  await jest.advanceTimersByTimeAsync(10);
  expect(store.getState()).toMatchObject({ things: { data: { '1': {} }, fetchState: 'resolved' } });
});

test('a list that was asked for before a record was written does not undo the writing', async () => {
  const { run, store, things } = createTestStore();
  const answers: ((response: Response) => void)[] = [];
  fetchMock.mockImplementation(async (_, { method }) =>
    method === 'GET'
      ? new Promise((resolve) => answers.push(resolve))
      : createResponse({ body: [{ thingId: '1', name: 'new' }] }),
  );
  store.dispatch({ type: 'things/FETCH_REFRESH' });
  run(things.putSaga, { payload: { name: 'new' }, routeSuffix: '1' });
  await jest.advanceTimersByTimeAsync(10);
  const [answerOld, answerNew] = answers;
  answerOld?.(createResponse({ body: [{ thingId: '1', name: 'old' }] }));
  await jest.advanceTimersByTimeAsync(10);
  expect(store.getState()).toHaveProperty('things.data.1.name', 'new');
  answerNew?.(createResponse({ body: [{ thingId: '1', name: 'new' }] }));
  await settle();
  expect(store.getState()).toHaveProperty('things.fetchState', 'resolved');
});

test('the tag of one question is not sent with another', async () => {
  const { store } = createTestStore();
  fetchMock.mockImplementation(async () => createResponse({ body: [], headers: { etag: 'a' } }));
  store.dispatch({ type: 'things/FETCH_REQUEST', query: { objectId: '1' } });
  await settle();
  store.dispatch({ type: 'things/FETCH_REQUEST', query: { objectId: '2' } });
  await settle();
  expect(new Headers(fetchMock.mock.lastCall?.[1].headers).get('if-none-match')).toBeNull();
});

test('five requests that meet an expired token cause one refresh and all succeed', async () => {
  const { run, store, tokens } = createTestStore();
  fetchMock.mockImplementation(async (url, options) => {
    if (isTokenRequest(url)) return createResponse({ body: createTokenAnswer('anna', 2) });
    const isOld = new Headers(options.headers).get('authorization')?.includes(tokens.accessToken);
    // An empty body must not hide the refusal.
    return isOld ? createResponse({ status: 401 }) : createResponse({ body: [] });
  });
  const calls = Array.from({ length: 5 }, () => run(fetchApiAction, apiAction.get('objects')));
  await settle();
  await Promise.all(calls.map((call) => call.toPromise()));
  expect(requests().filter(isTokenRequest)).toHaveLength(1);
  expect(selectAuthAccessToken(store.getState())).not.toBe(tokens.accessToken);
});

test.each([
  ['a read whose answer is lost', 'get', () => Promise.reject(new TypeError('lost')), 10],
  ['a write whose answer is lost', 'post', () => Promise.reject(new TypeError('lost')), 1],
  ['a read refused for good', 'get', async () => createResponse({ status: 404 }), 1],
  ['a read that meets trouble', 'get', async () => createResponse({ status: 500 }), 10],
  ['half a JSON text', 'get', async () => createResponse({ body: '[{"thing' }), 10],
] as const)('%s is tried as often as is sound', async (_, method, answer, tries) => {
  const { run } = createTestStore();
  fetchMock.mockImplementation(answer);
  const failure = run(fetchApiAction, apiAction[method]('objects'))
    .toPromise()
    .catch((error) => error);
  await settle();
  expect(await failure).toBeInstanceOf(Error);
  expect(fetchMock).toHaveBeenCalledTimes(tries);
});

test('a page of HTML is no answer', async () => {
  const { store } = createTestStore();
  fetchMock.mockImplementation(async () =>
    createResponse({ body: '<html>', headers: { 'content-type': 'text/html' } }),
  );
  store.dispatch({ type: 'things/FETCH_REQUEST' });
  await settle();
  expect(store.getState()).toHaveProperty('things.data', {});
  expect(store.getState()).toHaveProperty('things.fetchState', 'rejected');
});

test('a server that never answers is given up', async () => {
  const { run } = createTestStore();
  fetchMock.mockImplementation(
    (_, { signal }) =>
      new Promise((_resolve, reject) => {
        signal?.addEventListener('abort', () => reject(new Error('aborted')));
      }),
  );
  const failure = run(fetchApiAction, apiAction.get('objects'))
    .toPromise()
    .catch((error) => error);
  await settle();
  expect((await failure).name).toBe('TimeoutError');
  expect(fetchMock).toHaveBeenCalledTimes(1);
});

test('no token is kept that arrives after the user has signed out', async () => {
  const { run, store } = createTestStore();
  let answerRefresh: (response: Response) => void = () => undefined;
  fetchMock.mockImplementation(async (url) => {
    if (isTokenRequest(url)) return new Promise((resolve) => (answerRefresh = resolve));
    return createResponse({ status: 401 });
  });
  const call = run(fetchApiAction, apiAction.get('objects'))
    .toPromise()
    .catch((error) => error);
  await jest.advanceTimersByTimeAsync(10);
  store.dispatch(revokeAuthorization());
  answerRefresh(createResponse({ body: createTokenAnswer('anna', 2) }));
  await settle();
  await call;
  expect(selectAuthAccessToken(store.getState())).toBe('');
});

test.each([
  ['new tokens', { body: createTokenAnswer('anna', 2) }],
  ['a refusal', { status: 400 }],
])('%s for one user do not touch the next', async (_, lateAnswer) => {
  const { run, store } = createTestStore();
  let answerRefresh: (response: Response) => void = () => undefined;
  fetchMock.mockImplementation(async (url, { body }) => {
    if (!isTokenRequest(url)) return createResponse({ status: 401 });
    if (String(body).includes('bert'))
      return createResponse({ body: createTokenAnswer('bert', 1) });
    return new Promise((resolve) => (answerRefresh = resolve));
  });
  run(fetchApiAction, apiAction.get('objects'))
    .toPromise()
    .catch(() => undefined);
  await jest.advanceTimersByTimeAsync(10);
  store.dispatch(revokeAuthorization());
  store.dispatch(
    requestAuthorization({ accountName: 'acct', password: 'geheim', userName: 'bert' }),
  );
  await jest.advanceTimersByTimeAsync(10);
  answerRefresh(createResponse(lateAnswer));
  await settle();
  expect(selectAuthAccessToken(store.getState())).toBe(createAccessToken('bert', 1));
});

test('neither answers nor further attempts of a request reach the user who signs in next', async () => {
  const { run, store } = createTestStore();
  let answerThings: (response: Response) => void = () => undefined;
  fetchMock.mockImplementation(async (url, { method }) => {
    if (isTokenRequest(url)) return createResponse({ body: createTokenAnswer('bert', 1) });
    if (method === 'POST') return createResponse({ status: url.endsWith('/orders') ? 401 : 200 });
    return new Promise((resolve) => (answerThings = resolve));
  });
  store.dispatch({ type: 'things/FETCH_REQUEST' });
  const order = run(fetchApiAction, apiAction.post('orders')).toPromise();
  const failure = order.catch((error) => error.name);
  await jest.advanceTimersByTimeAsync(10);
  store.dispatch(revokeAuthorization());
  store.dispatch(
    requestAuthorization({ accountName: 'acct', password: 'geheim', userName: 'bert' }),
  );
  answerThings(createResponse({ body: [{ thingId: '1' }] }));
  const orders = () => requests().filter((request) => request.endsWith('/orders')).length;
  const ordersOfAnna = orders();
  await settle();
  expect(store.getState()).toHaveProperty('things.data', {});
  expect(await failure).toBe('SessionEndedError');
  expect(orders()).toBe(ordersOfAnna);
});

test.each([
  [400, false],
  [503, true],
])('after a refresh answered %i the user is still signed in: %s', async (status, isSignedIn) => {
  const { run, store } = createTestStore();
  fetchMock.mockImplementation(async (url) =>
    createResponse({ status: isTokenRequest(url) ? status : 401 }),
  );
  const call = run(fetchApiAction, apiAction.get('objects'));
  await settle();
  await expect(call.toPromise()).rejects.toThrow();
  expect(Boolean(selectAuthAccessToken(store.getState()))).toBe(isSignedIn);
});
