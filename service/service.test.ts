/*
 * Tests the service over real HTTP and WebSocket connections, with one instance shared by all
 * tests. Its data is reset before each test, and time moves on only when a test asks for it
 * through the control routes. Helpers sign in, send requests with the token and read or change
 * records directly. Tests therefore depend on the generated IDs, such as vehicle 1001 or order
 * o13.
 */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { io } from 'socket.io-client';
import { CLIENT_ID, CLIENT_SECRET, users } from './accounts.ts';
import { DAY, iso, SECOND } from './core/clock.ts';
import type { Row } from './core/collection.ts';
import { type Service, startService } from './server.ts';
import { duration, REST } from './world/shifts.ts';

const IDENTITY_SERVER = '/auth/realms/rovanta/protocol/openid-connect';

let service: Service;

beforeAll(async () => {
  // A free port avoids clashes with a running service. With moving off, nothing happens by itself,
  // so tests can count exact seconds.
  service = await startService({ port: 0, moving: false });
});
afterAll(() => service.close());
// Undoes what the previous test changed, including its records and scheduled steps.
beforeEach(() => control('POST', 'reset'));

const json = (body: unknown) => ({
  headers: { 'content-type': 'application/json' },
  body: JSON.stringify(body),
});

/**
 * Calls the control routes, which take no token here. Without a body no content type is sent,
 * since Fastify rejects an empty body that is declared as JSON.
 */
const control = async (method: string, path: string, body?: unknown) => {
  const response = await fetch(`${service.url}/control/${path}`, {
    method,
    ...(body === undefined ? {} : json(body)),
  });
  return response.json();
};

/**
 * URLSearchParams makes fetch send a URL-encoded form with the matching content type.
 */
const submit = (path: string, fields: Record<string, string>) =>
  fetch(service.url + path, {
    method: 'POST',
    body: new URLSearchParams({ client_id: CLIENT_ID, ...fields }),
  });

const signIn = async (username = 'anna@demo') => {
  const fields = { grant_type: 'password', username, password: 'demo' };
  return (await submit(`${IDENTITY_SERVER}/token`, fields)).json();
};

const get = (path: string, token: string, headers: Record<string, string> = {}) =>
  fetch(`${service.url}/api/${path}`, {
    headers: { authorization: `Bearer ${token}`, ...headers },
  });

/** Signs in and returns a function that sends a request and parses the response. */
async function connect(login?: string) {
  const { access_token: token } = await signIn(login);
  return async (method: string, path: string, body?: unknown) => {
    // A request without a body gets no JSON content type, for example when an order is cancelled.
    const { headers, ...rest } = body ? json(body) : { headers: {} };
    const response = await fetch(`${service.url}/api/${path}`, {
      method,
      ...rest,
      headers: { ...headers, authorization: `Bearer ${token}` },
    });
    // An empty response would break JSON.parse, so it is read as null.
    return { status: response.status, body: JSON.parse((await response.text()) || 'null') };
  };
}

describe('sign-in', () => {
  const refresh = (refreshToken: string) =>
    submit(`${IDENTITY_SERVER}/token`, {
      grant_type: 'refresh_token',
      refresh_token: refreshToken,
    });

  test('a refresh token is single-use, and signing out revokes both tokens', async () => {
    // Uses the first refresh token once, then again: the second attempt must fail with 400, while
    // the new access token works.
    const first = await signIn();
    const second = await (await refresh(first.refresh_token)).json();
    expect((await get('objects', second.access_token)).status).toBe(200);
    expect((await refresh(first.refresh_token)).status).toBe(400);

    // Only the refresh token is sent, yet the access token issued with it must stop working too.
    const signOut = { refresh_token: second.refresh_token };
    expect((await submit(`${IDENTITY_SERVER}/logout`, signOut)).status).toBe(204);
    expect((await refresh(second.refresh_token)).status).toBe(400);
    expect((await get('objects', second.access_token)).status).toBe(401);
  });

  test('the legacy sign-in accepts the client secret, and a wrong password is rejected', async () => {
    // FormData is sent as multipart, so this also covers the multipart parser.
    const form = new FormData();
    const fields = { client_secret: CLIENT_SECRET, grant_type: 'password', password: 'demo' };
    for (const [name, value] of Object.entries({ client_id: CLIENT_ID, ...fields })) {
      form.append(name, value);
    }
    form.append('username', 'jana@nordkueste.example@demo');
    const response = await fetch(`${service.url}/uaa/oauth/token`, { method: 'POST', body: form });
    const { access_token: token } = await response.json();
    expect(await (await get('uaa/api/me', token)).json()).toMatchObject({
      sub: 'jana@nordkueste.example@demo',
    });

    // Differs from the right password only in its capital letter, so the comparison must be
    // case-sensitive.
    const wrong = { grant_type: 'password', username: 'anna@demo', password: 'Demo' };
    expect((await submit(`${IDENTITY_SERVER}/token`, wrong)).status).toBe(401);
  });

  test('rejects expired access tokens', async () => {
    const { access_token: token } = await signIn();
    await control('POST', 'expireTokens');
    expect((await get('objects', token)).status).toBe(401);
  });
});

test('an unchanged list returns 304, and a removal changes its ETag and modification time', async () => {
  const { access_token: token } = await signIn();
  const first = await get('objects', token);
  const etag = first.headers.get('etag') ?? '';
  // A missing header becomes the text "null" and parses to NaN, which fails the comparison below.
  const timeOf = ({ headers }: Response) =>
    Date.parse(`${headers.get('x-youngest-last-modified')}`);

  const unchanged = await get('objects', token, { 'if-none-match': etag });
  expect([unchanged.status, await unchanged.text()]).toEqual([304, '']);

  // The remaining records are unchanged, so their own times cannot reveal the removal. The list
  // must record it separately, or clients would keep showing the vehicle.
  await control('DELETE', 'records/objects/1005');
  const changed = await get('objects', token, { 'if-none-match': etag });
  expect(changed.status).toBe(200);
  expect(timeOf(changed)).toBeGreaterThan(timeOf(first));
  // Reads the first body only now, as a response body can be consumed once.
  expect(await changed.json()).toHaveLength((await first.json()).length - 1);
});

// The first column completes the test's name; the others are the user, method, path, body and
// expected status.
test.each([
  ['an unknown parameter', 'anna@demo', 'GET', 'drivers?activ=true', undefined, 400],
  ['a broken interval', 'anna@demo', 'GET', 'trips?endTime-interval=today', undefined, 400],
  ['a missing permission', 'mona@messages', 'GET', 'orders', undefined, 403],
  ['an unknown record', 'anna@demo', 'GET', 'objects/7', undefined, 404],
  ['an unknown field', 'anna@demo', 'POST', 'addresses', { name: 'Depot' }, 400],
  ['a number in use', 'anna@demo', 'POST', 'addresses', { number: '5001' }, 409],
  ['editing a read-only address', 'anna@demo', 'PUT', 'addresses/a6', { addressId: 'a6' }, 403],
  ['deleting an address in use', 'anna@demo', 'DELETE', 'addresses/a7', undefined, 400],
])('rejects %s', async (_, user, method, path, body, status) => {
  const request = await connect(user);
  expect((await request(method, path, body)).status).toBe(status);
});

test('a reset gives the requested numbers of records', async () => {
  // The order of these keys must match the paths below, because the counts are compared by
  // position: messages belong to textMessages and events to objectEvents.
  const sizes = { drivers: 70, addresses: 101, messages: 333, events: 90, orders: 80 };
  await control('POST', 'reset', sizes);
  const request = await connect();
  const paths = ['drivers', 'addresses', 'textMessages', 'objectEvents', 'orders'];
  const lists = await Promise.all(paths.map((path) => request('GET', path)));
  expect(lists.map(({ body }) => body.length)).toEqual(Object.values(sizes));
});

test('standstills can be filtered by vehicle group', async () => {
  const request = await connect();
  const objectIds = async (path: string) =>
    new Set((await request('GET', path)).body.map(({ objectId }: Row) => objectId));
  const inGroup = await objectIds('standstills?objectGroupId=g1');
  // Checks a vehicle inside the group and one outside it, so neither an empty list nor an
  // unfiltered one passes.
  expect([inGroup.has('1001'), inGroup.has('1002')]).toEqual([true, false]);
});

describe('the simulation', () => {
  const advance = (seconds: number) => control('POST', 'traffic', { advance: seconds });
  const record = (path: string) => control('GET', `records/${path}`);

  test("a sent order is its vehicle's next destination, and done within ten minutes", async () => {
    const request = await connect();
    const send = (id: string) => request('POST', `orders/${id}/send?timeZoneOffSet=0`);
    // Sent one after the other, so that o13 is first in line and becomes the destination.
    for (const id of ['o13', 'o37']) await send(id);
    await advance(40);
    const order = await record('orders/o13');
    expect(order.currentState).toBe('DELIVERY_STARTED');
    expect(await record(`objects/${order.objectId}`)).toMatchObject({
      destinationPosition: order.destinationAddress.position,
      eta: order.estimatedTimeOfArrival,
      standStill: false,
    });

    // Cancels both orders while the vehicle is driving, then sends only o13 again.
    for (const id of ['o13', 'o37']) await request('POST', `orders/${id}/cancel`);
    // The drive under way serves it.
    await send('o13');
    // With the first 40 seconds this makes 600, the ten minutes of the test's name.
    await advance(560);
    expect((await record('orders/o13')).currentState).toBe('COMPLETED');
    expect((await record('orders/o37')).currentState).toBe('CANCELLED');
    expect(await record(`objects/${order.objectId}`)).toMatchObject({
      destination: null,
      standStill: true,
    });
    const { body } = await request('GET', 'textMessages?type=ORDER_STATUS&orderBy=creationTime');
    // The first pair comes from the first sending, the second pair from sending again. Arrival and
    // completion must appear once, and cancelling adds no report.
    expect(
      body.filter(({ orderId }: Row) => orderId === 'o13').map(({ statusText }: Row) => statusText),
    ).toEqual(['Angenommen', 'Unterwegs', 'Angenommen', 'Unterwegs', 'Am Ziel', 'Erledigt']);
  });

  test('a sent message is delivered, read and answered, unless a reset intervenes', async () => {
    const request = await connect();
    const send = (objectId: string) =>
      request('POST', 'textMessages/send', [{ receiver: { type: 'UNIT', objectId }, text: 'Hi' }]);
    // This message is scheduled when the reset comes. Its steps must be dropped, and numbering
    // must restart, so that the message to 1002 is sent1 again.
    await send('1001');
    await control('POST', 'reset');
    await send('1002');
    await advance(3);
    expect((await record('textMessages/sent1')).status).toBe('RECEIVED');
    // Reaches second 25 in total: the message was read at second 12, and the reply arrives right
    // at the end.
    await advance(22);
    expect((await record('textMessages/sent1')).status).toBe('READ');
    const { body } = await request(
      'GET',
      'textMessages?type=TEXT&orderBy=creationTime-desc&limit=1',
    );
    // The newest text must be the reply of vehicle 1002. One from 1001 would mean that a step had
    // survived the reset.
    expect(body).toMatchObject([{ status: 'RECEIVED', sender: { objectId: '1002' } }]);
  });

  test('driving times count down and vehicles report events, however time is split', async () => {
    const toMinutes = (text: string) => {
      // Takes the first two groups of digits as hours and minutes, so 2 and 5 give 125. Text
      // without digits gives 0.
      const [hours = 0, minutes = 0] = (text.match(/\d+/g) ?? []).map(Number);
      return hours * 60 + minutes;
    };
    const getDriven = async () =>
      toMinutes((await record('drivers/406')).workState.dailyDrivingTime);
    const drivenBefore = await getDriven();
    // The steps add up to 180 seconds, but the first two end at 59 and 159, within a minute.
    // Rounding down at each step would lose time and miss the expected three minutes.
    for (const seconds of [59, 100, 21]) await advance(seconds);
    expect(await getDriven()).toBe(drivenBefore + 3);
    const { remainingDailyDrivingTime } = await record('dtsRemainingDrivingTimes/406');
    // Driven and remaining time must always add up to nine hours, so three more minutes driven
    // leave three fewer.
    expect(toMinutes(remainingDailyDrivingTime.duration)).toBe(9 * 60 - drivenBefore - 3);
    const request = await connect();
    // Exactly one new event is expected for each of the two groups, so splitting the time must not
    // report an event twice.
    for (const types of ['80000820,80000830,80000840', '50000428,50000429']) {
      const { body } = await request('GET', `objectEvents?messageType=${types}`);
      expect(body.filter(({ eventId }: Row) => String(eventId).startsWith('new'))).toHaveLength(1);
    }
  });

  test.each([0, 8])('after %i hours, the other lists agree with the trips', async (hours) => {
    // Zero hours checks the generated data, eight hours what the simulation has made of it.
    await advance(hours * 3600);
    const request = await connect();
    // Newest first, which both the backward walk and the use of past[0] below rely on.
    const { body: trips } = await request('GET', 'trips?orderBy=endTime-desc');
    const { body: drivers } = await request('GET', 'drivers');
    for (const { objectAssignment, workState } of drivers) {
      if (objectAssignment?.driverRole !== 'DRIVER') continue;
      const { objectId } = objectAssignment;
      const vehicle = await record(`objects/${objectId}`);
      // A moving vehicle is skipped because its current drive is not among the trips yet, so the
      // sums would differ.
      if (!vehicle.standStill) continue;
      const past = trips.filter((trip: Row) => trip.objectId === objectId);
      let workBegan = Date.now();
      let driven = 0;
      // Walks back from now and adds up the drives until a pause of at least REST separates them.
      // If the latest trip ended that long ago, the sum stays 0. Durations are in seconds, hence
      // the factor of 1000.
      for (const trip of past) {
        if (workBegan - Date.parse(trip.endTime) >= REST) break;
        workBegan = Date.parse(trip.startTime);
        driven += trip.duration * 1000;
      }
      // The ID is part of both sides so that a failure names the vehicle.
      expect([objectId, vehicle.odometer, vehicle.standstillMsgTime]).toEqual([
        objectId,
        past[0].endOdometer,
        past[0].endTime,
      ]);
      expect([objectId, workState.dailyDrivingTime]).toEqual([objectId, duration(driven)]);
    }
    const arrivals = new Set(trips.map(({ endTime }: Row) => endTime));
    const { body: orders } = await request('GET', 'orders');
    for (const { lastModifiedTime, orderId, timeOfArrival: time } of orders) {
      // An order without an arrival passes. Otherwise its arrival must equal the end of a trip to
      // the character and must not be later than the order's last change; ISO times in one format
      // compare correctly as strings.
      const agrees = !time || (arrivals.has(time) && time <= lastModifiedTime);
      expect([orderId, agrees]).toEqual([orderId, true]);
    }
  });

  test('after a week, there are still orders for today', async () => {
    await control('POST', 'reset', { fleet: 5, orders: 16 });
    // Advances 604,800 seconds in one step.
    await advance((7 * DAY) / SECOND);
    const request = await connect();
    const midnight = new Date().setHours(0, 0, 0, 0);
    // Runs from local midnight to one second before the next, so an order for tomorrow at midnight
    // does not count.
    const today = `${iso(midnight)}/${iso(midnight + DAY - SECOND)}`;
    const { body } = await request('GET', `orders?executionTime-interval=${today}`);
    expect(body).not.toHaveLength(0);
  });
});

describe('fault injection', () => {
  const path = '/api/countries';

  // Each request uses up the fault set just before it. The last one runs without a new fault and
  // must succeed, which shows that none is left over.
  test('a fault affects one request only', async () => {
    const { access_token: token } = await signIn();
    await control('POST', 'faults', { path, kind: 'status', status: 503 });
    expect((await get('countries', token)).status).toBe(503);

    await control('POST', 'faults', { path, kind: 'html' });
    expect((await get('countries', token)).headers.get('content-type')).toContain('text/html');

    // The body is cut short, so the request itself succeeds and only parsing fails.
    await control('POST', 'faults', { path, kind: 'half' });
    await expect((await get('countries', token)).json()).rejects.toThrow();

    expect(await (await get('countries', token)).json()).toContainEqual(
      expect.objectContaining({ isoCode: 'DE' }),
    );
  });

  test('a dropped write is still processed, and a stalled read resumes when faults are cleared', async () => {
    const { access_token: token } = await signIn();
    await control('POST', 'faults', { path: '/api/addresses', method: 'POST', kind: 'drop' });
    const { headers, body } = json({ number: 'N1' });
    const lost = fetch(`${service.url}/api/addresses`, {
      method: 'POST',
      body,
      headers: { ...headers, authorization: `Bearer ${token}` },
    });
    // The client sees a broken connection and cannot tell whether the address was saved. The list
    // read below shows that it was.
    await expect(lost).rejects.toThrow();

    await control('POST', 'faults', { path: '/api/addresses', kind: 'stall' });
    // Not awaited here, because the response arrives only after the faults are cleared.
    const stalled = get('addresses', token);
    await control('DELETE', 'faults');
    expect(await (await stalled).json()).toContainEqual(expect.objectContaining({ number: 'N1' }));
    // The request log can be read through the control routes, so it must not contain access
    // tokens.
    expect(JSON.stringify(await control('GET', 'requests'))).not.toContain(token);
  });
});

test('the live channel sends changes for subscribed resources only', async () => {
  const { access_token: token } = await signIn();
  const socket = io(service.url, { transports: ['websocket'], query: { authToken: token } });
  // The listener is in place before the connection is made, so the first push cannot be missed.
  const patch = new Promise((resolve) => socket.once('push::patch', resolve));
  await new Promise<void>((resolve) => socket.once('connect', resolve));
  socket.emit('push::config', { objects: '/objects' });
  socket.emit('push::start');
  // Wait for a round trip, so that the service has handled both messages.
  await control('GET', 'requests');

  // Changes the unsubscribed resource first. The listener takes only the first push, so a driver
  // change sent by mistake would arrive there and fail the comparison.
  await control('PATCH', 'records/drivers/401', { name: 'Nobody' });
  await control('PATCH', 'records/objects/1001', { speed: 7 });
  // A push is keyed by resource and record ID and holds just the changed field and the
  // modification time as a number.
  expect(JSON.parse(String(await patch))).toEqual({
    objects: { 1001: { speed: 7, lastModified: expect.any(Number) } },
  });
  socket.close();
});

test('the README lists every account', () => {
  const guide = readFileSync(join(__dirname, '../README.md'), 'utf8');
  for (const { userName, accountName, purpose } of users) {
    // Compares the whole table row, so the order of the columns and the spacing in the README
    // matter.
    expect(guide).toContain(`| ${userName} | ${accountName} | ${purpose} |`);
  }
});
