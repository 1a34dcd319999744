import { ReadableStream } from 'node:stream/web';
import { isInFlight } from '@/core/resource/resourceState';
import {
  createAccessToken,
  createResponse,
  createTestStore,
  createToken,
  createTokenResponse,
  thingsResource,
} from '@/testing/testService';
import {
  requestAuthorization,
  revokeAuthorization,
  selectAuthAccessToken,
  selectAuthError,
} from '../state/auth';
import { type ApiCall, apiAction, fetchApiAction } from './apiCall';
import { createRecordSaga } from './createRecordSaga';

jest.mock('@/platform/readJson', () => jest.requireActual('@/platform/readJson.web'));

const fetchMock = jest.fn<Promise<Response>, [string, RequestInit]>();
const requests = () => fetchMock.mock.calls.map(([url, { method }]) => `${method} ${url}`);
const isTokenRequest = (url: string) => url.endsWith('/token');

beforeEach(() => {
  jest.useFakeTimers();
  global.fetch = fetchMock as unknown as typeof fetch;
  fetchMock.mockReset();
});

const settle = () => jest.advanceTimersByTimeAsync(60_000);

test('a response is stored, and a 304 leaves it unchanged', async () => {
  const { store } = createTestStore();
  const cacheable = { headers: { etag: 'a', 'x-youngest-last-modified': '2026-12-01T00:00:00Z' } };
  fetchMock.mockResolvedValueOnce(createResponse({ ...cacheable, body: [{ thingId: '1' }] }));
  store.dispatch({ type: 'things/FETCH_REQUEST' });
  await settle();
  fetchMock.mockResolvedValueOnce(new Response(null, { status: 304 }));
  store.dispatch({ type: 'things/FETCH_REFRESH' });
  await settle();
  expect(store.getState().things).toMatchObject({ data: { '1': {} }, fetchState: 'notModified' });
  expect(new Headers(fetchMock.mock.lastCall?.[1].headers).get('if-none-match')).toBe('a');

  // A record was deleted: the list differs although its last-modified time is the same.
  fetchMock.mockResolvedValueOnce(createResponse({ ...cacheable, body: [{ thingId: '2' }] }));
  store.dispatch({ type: 'things/FETCH_REFRESH' });
  await settle();
  expect(store.getState().things).toMatchObject({ data: { '2': {} } });
});

test.each([
  ['a list', 'things/FETCH_REFRESH'],
  ['a polled list', 'things/FETCH_SCHEDULE'],
  ['a record', undefined],
])('%s requested before a write does not undo it', async (_, type) => {
  const { run, store, things } = createTestStore();
  const responders: ((response: Response) => void)[] = [];
  fetchMock.mockImplementation(async (_, { method }) =>
    method === 'GET'
      ? new Promise((resolve) => responders.push(resolve))
      : createResponse({ body: [{ thingId: '1', name: 'new' }] }),
  );
  if (type) store.dispatch({ type });
  else run(createRecordSaga(thingsResource), { routeSuffix: '1' });
  run(things.putSaga, { payload: { name: 'new' }, routeSuffix: '1' });
  await jest.advanceTimersByTimeAsync(10);
  const [respondOld, respondNew] = responders;
  respondOld?.(createResponse({ body: [{ thingId: '1', name: 'old' }] }));
  await jest.advanceTimersByTimeAsync(10);
  expect(store.getState()).toHaveProperty('things.data.1.name', 'new');
  respondNew?.(createResponse({ body: [{ thingId: '1', name: 'new' }] }));
  await settle();
  expect(isInFlight(thingsResource.select(store.getState()))).toBe(false);
});

test('a saga that is cancelled during a write does not go on', async () => {
  const { run, things } = createTestStore();
  fetchMock.mockReturnValue(new Promise(() => undefined));
  const goOn = jest.fn();
  const task = run(function* () {
    yield* things.putSaga({ payload: {}, routeSuffix: '1' });
    goOn();
  });
  task.cancel();
  await settle();
  expect(goOn).not.toHaveBeenCalled();
});

test('a poll does not restart a running request', async () => {
  const { store } = createTestStore();
  fetchMock.mockReturnValue(new Promise(() => undefined));
  store.dispatch(thingsResource.request());
  store.dispatch(thingsResource.schedule());
  await jest.advanceTimersByTimeAsync(0);
  expect(fetchMock).toHaveBeenCalledTimes(1);
});

test('the ETag of one query is not sent with another', async () => {
  const { store } = createTestStore();
  fetchMock.mockImplementation(async () => createResponse({ body: [], headers: { etag: 'a' } }));
  store.dispatch({ type: 'things/FETCH_REQUEST', query: { objectId: '1' } });
  await settle();
  store.dispatch({ type: 'things/FETCH_REQUEST', query: { objectId: '2' } });
  await settle();
  expect(new Headers(fetchMock.mock.lastCall?.[1].headers).get('if-none-match')).toBeNull();
});

test('five requests with an expired token cause one refresh and all succeed', async () => {
  const { run, store, tokens } = createTestStore();
  fetchMock.mockImplementation(async (url, options) => {
    if (isTokenRequest(url)) return createResponse({ body: createTokenResponse('anna', 2) });
    const isOld = new Headers(options.headers).get('authorization')?.includes(tokens.accessToken);
    // An empty body must not hide the 401.
    return isOld ? createResponse({ status: 401 }) : createResponse({ body: [] });
  });
  const calls = Array.from({ length: 5 }, () => run(fetchApiAction, apiAction.get('objects')));
  await settle();
  await Promise.all(calls.map((call) => call.toPromise()));
  expect(requests().filter(isTokenRequest)).toHaveLength(1);
  expect(selectAuthAccessToken(store.getState())).not.toBe(tokens.accessToken);
});

test.each([
  ['a read whose response is lost', 'get', () => Promise.reject(new TypeError('lost')), 10],
  ['a write whose response is lost', 'post', () => Promise.reject(new TypeError('lost')), 1],
  ['a read that gets a 404', 'get', async () => createResponse({ status: 404 }), 1],
  ['a read that gets a 500', 'get', async () => createResponse({ status: 500 }), 10],
  ['a read that gets truncated JSON', 'get', async () => createResponse({ body: '[{"thing' }), 10],
] as const)(
  '%s is retried only where that is safe and useful',
  async (_, method, respond, tries) => {
    const { run } = createTestStore();
    fetchMock.mockImplementation(respond);
    const failure = run(fetchApiAction, apiAction[method]('objects'))
      .toPromise()
      .catch((error) => error);
    await settle();
    expect(await failure).toBeInstanceOf(Error);
    expect(fetchMock).toHaveBeenCalledTimes(tries);
  },
);

test('a read that gets an HTML page fails', async () => {
  const { store } = createTestStore();
  fetchMock.mockImplementation(async () =>
    createResponse({ body: '<html>', headers: { 'content-type': 'text/html' } }),
  );
  store.dispatch({ type: 'things/FETCH_REQUEST' });
  await settle();
  expect(store.getState()).toHaveProperty('things.data', {});
  expect(store.getState()).toHaveProperty('things.fetchState', 'rejected');
});

test('a request times out if the server never responds', async () => {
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

/** Takes a minute, and ends as given. */
function respondSlowly(signal: RequestInit['signal'], end: 'close' | 'error', status = 200) {
  const body = new ReadableStream({
    async start(stream) {
      signal?.addEventListener('abort', () => stream.error(new Error('aborted')));
      for (const part of ['[{"thingId":"1"}', ',{"thingId":"2"}', ']']) {
        await new Promise((resolve) => setTimeout(resolve, 20_000));
        stream.enqueue(Buffer.from(part));
      }
      stream[end]();
    },
  });
  return { body, headers: createResponse().headers, status } as unknown as Response;
}

test.each([
  ['keeps arriving is not aborted', 'close', 1],
  ['breaks off is repeated', 'error', 2],
] as const)('a slow download that %s', async (_, end, tries) => {
  const { run } = createTestStore();
  fetchMock.mockImplementationOnce(async (_url, { signal }) => respondSlowly(signal, end));
  fetchMock.mockImplementation(async () => createResponse({ body: [] }));
  const call = run(fetchApiAction, apiAction.get('objects')).toPromise();
  await settle();
  await settle();
  expect(await call).toMatchObject({ status: 200 });
  expect(fetchMock).toHaveBeenCalledTimes(tries);
});

test('a refused write does not wait for the rest of a slow response', async () => {
  const { run } = createTestStore();
  fetchMock.mockImplementation(async (_url, { signal }) => respondSlowly(signal, 'close', 400));
  const start = Date.now();
  const call = run(fetchApiAction, apiAction.post('orders')).toPromise();
  const duration = call.catch(() => Date.now() - start);
  await settle();
  expect(await duration).toBe(30_000);
});

test('a read can wait for a connection until the earlier downloads end, a write cannot', async () => {
  const { run } = createTestStore();
  const start = Date.now();
  fetchMock.mockImplementation(async (url, { signal }) => {
    if (url.endsWith('/objects')) return respondSlowly(signal, 'close');
    return new Promise((resolve, reject) => {
      signal?.addEventListener('abort', () => reject(new Error('aborted')));
      if (url.endsWith('/drivers')) setTimeout(() => resolve(createResponse({ body: [] })), 80_000);
    });
  });
  const send = (call: ApiCall) =>
    run(fetchApiAction, call)
      .toPromise()
      .then(
        () => 'loaded',
        (error) => `${error.name} after ${(Date.now() - start) / 1000} s`,
      );
  const download = send(apiAction.get('objects'));
  await jest.advanceTimersByTimeAsync(5000);
  const waiting = [
    apiAction.get('addresses'),
    apiAction.get('drivers'),
    apiAction.post('orders'),
  ].map(send);
  const poll = send(apiAction.get('objects'));
  await settle();
  await settle();
  expect(await Promise.all([download, ...waiting, poll])).toEqual([
    'loaded',
    'TimeoutError after 90 s',
    'loaded',
    'TimeoutError after 35 s',
    'loaded',
  ]);
});

test('tokens that arrive after sign-out are dropped', async () => {
  const { run, store } = createTestStore();
  let resolveRefresh: (response: Response) => void = () => undefined;
  fetchMock.mockImplementation(async (url) => {
    if (isTokenRequest(url)) return new Promise((resolve) => (resolveRefresh = resolve));
    return createResponse({ status: 401 });
  });
  const call = run(fetchApiAction, apiAction.get('objects'))
    .toPromise()
    .catch((error) => error);
  await jest.advanceTimersByTimeAsync(10);
  store.dispatch(revokeAuthorization());
  resolveRefresh(createResponse({ body: createTokenResponse('anna', 2) }));
  await settle();
  await call;
  expect(selectAuthAccessToken(store.getState())).toBe('');
});

test.each([
  ['success', { body: createTokenResponse('anna', 2) }],
  ['rejection', { status: 400 }],
])('the late %s of a refresh does not affect the next user', async (_, lateResponse) => {
  const { run, store } = createTestStore();
  let resolveRefresh: (response: Response) => void = () => undefined;
  fetchMock.mockImplementation(async (url, { body }) => {
    if (!isTokenRequest(url)) return createResponse({ status: 401 });
    if (String(body).includes('bert'))
      return createResponse({ body: createTokenResponse('bert', 1) });
    return new Promise((resolve) => (resolveRefresh = resolve));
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
  resolveRefresh(createResponse(lateResponse));
  await settle();
  expect(selectAuthAccessToken(store.getState())).toBe(createAccessToken('bert', 1));
});

test('neither the response nor a retry of a request carries over to the next user', async () => {
  const { run, store } = createTestStore();
  const responders: ((response: Response) => void)[] = [];
  fetchMock.mockImplementation(async (url, { body, method }) => {
    if (isTokenRequest(url)) {
      const user = String(body).includes('bert') ? 'bert' : 'anna';
      return createResponse({ body: createTokenResponse(user, 2) });
    }
    if (method === 'POST') return createResponse({ status: url.endsWith('/orders') ? 401 : 200 });
    return new Promise((resolve) => responders.push(resolve));
  });
  store.dispatch({ type: 'things/FETCH_REQUEST' });
  run(createRecordSaga(thingsResource), { routeSuffix: '1' });
  const order = run(fetchApiAction, apiAction.post('orders')).toPromise();
  const failure = order.catch((error) => error.name);
  await jest.advanceTimersByTimeAsync(10);
  store.dispatch(revokeAuthorization());
  store.dispatch(
    requestAuthorization({ accountName: 'acct', password: 'geheim', userName: 'bert' }),
  );
  await jest.advanceTimersByTimeAsync(10);
  for (const respond of responders) respond(createResponse({ body: [{ thingId: '1' }] }));
  const orders = () => requests().filter((request) => request.endsWith('/orders')).length;
  const ordersOfAnna = orders();
  await settle();
  expect(store.getState()).toHaveProperty('things.data', {});
  expect(await failure).toBe('SessionEndedError');
  expect(orders()).toBe(ordersOfAnna);
});

test.each([
  [400, false],
  [429, true],
  [503, true],
])('after a refresh that gets a %i the user is still signed in: %s', async (status, isSignedIn) => {
  const { run, store } = createTestStore();
  fetchMock.mockImplementation(async (url) =>
    createResponse({ status: isTokenRequest(url) ? status : 401 }),
  );
  const call = run(fetchApiAction, apiAction.get('objects'));
  await settle();
  await expect(call.toPromise()).rejects.toThrow();
  expect(Boolean(selectAuthAccessToken(store.getState()))).toBe(isSignedIn);
});

test('a silent sign-in server does not keep a write waiting for minutes', async () => {
  const { run } = createTestStore();
  fetchMock.mockImplementation(async (url) => {
    if (!isTokenRequest(url)) return createResponse({ status: 401 });
    await new Promise((resolve) => setTimeout(resolve, 25_000));
    throw new TypeError('timeout');
  });
  const failure = run(fetchApiAction, apiAction.post('orders'))
    .toPromise()
    .catch((error) => error.name);
  await settle();
  expect(requests().filter(isTokenRequest)).toHaveLength(2);
  expect(await failure).toBe('UnauthorizedError');
});

test.each([
  ['a 401', async () => createResponse({ status: 401 }), 10],
  ['no response', () => new Promise<Response>(() => undefined), 5010],
])('sign-out after a rejected refresh ends when a step gets %s', async (_, respond, duration) => {
  const { run, store, tokens } = createTestStore([
    function* unregister() {
      yield* fetchApiAction(apiAction.delete('pushNotificationRegistrations'));
    },
  ]);
  fetchMock.mockImplementation(async (url, { method }) =>
    method === 'DELETE' ? respond() : createResponse({ status: isTokenRequest(url) ? 400 : 401 }),
  );
  run(fetchApiAction, apiAction.get('objects'))
    .toPromise()
    .catch(() => undefined);
  await jest.advanceTimersByTimeAsync(duration);
  expect(selectAuthAccessToken(store.getState())).toBe('');

  await settle();
  const stepTokens = fetchMock.mock.calls
    .filter(([, { method }]) => method === 'DELETE')
    .map(([, { headers }]) => new Headers(headers).get('authorization'));
  expect(stepTokens).toEqual([`Bearer ${tokens.accessToken}`]);
  expect(requests().filter(isTokenRequest)).toHaveLength(1);
});

test('iOS straightens curly apostrophes in the names, but never in the password', async () => {
  const { store } = createTestStore();
  store.dispatch(
    requestAuthorization({ accountName: 'd’or', password: 'd’or', userName: 'o’brien' }),
  );
  await settle();
  const form = new URLSearchParams(String(fetchMock.mock.lastCall?.[1].body));
  expect(Object.fromEntries(form)).toMatchObject({ password: 'd’or', username: "o'brien@d'or" });
});

test('a sign-in whose token names no service is rejected with a message', async () => {
  const { store } = createTestStore();
  const token = createToken({ iat: 1 });
  fetchMock.mockResolvedValue(
    createResponse({ body: { access_token: token, expires_in: 300, refresh_token: token } }),
  );
  store.dispatch(requestAuthorization({ accountName: 'a', password: 'b', userName: 'c' }));
  await settle();
  expect(selectAuthAccessToken(store.getState())).toBe('');
  expect(selectAuthError(store.getState())).toContain('no access to the service');
});

test.each(['text/plain', 'application/json'])(
  'a write acknowledged with "OK" as %s fails only if a record is expected',
  async (type) => {
    const { run, things } = createTestStore();
    fetchMock.mockImplementation(async () =>
      createResponse({ body: 'OK', headers: { 'content-type': type } }),
    );
    const command = run(fetchApiAction, apiAction.post('objects'));
    const creation = run(things.postSaga, { payload: { name: 'new' } });
    await settle();
    expect(await command.toPromise()).toMatchObject({ status: 200 });
    expect(await creation.toPromise()).toHaveProperty('error');
  },
);
