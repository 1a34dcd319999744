/*
 * Checks how a session starts, survives reloads, gets new tokens and ends, in one tab and across
 * two tabs that share a browser context. The app is judged by its screens, by the text of its
 * storage and by the service's request log. Where the log is evaluated, it is cleared shortly
 * before, so that requests of the sign-in do not count. After signing in, the tests poll the
 * storage before they reload or open a second tab, since saving may end later than the sign-in.
 */
import { expect, signIn, submitSignIn, test } from './support/fixtures.ts';
import { readStorage } from './support/storage.ts';

const LOGOUT = '/auth/realms/rovanta/protocol/openid-connect/logout';
const TOKEN = '/auth/realms/rovanta/protocol/openid-connect/token';

/**
 * Matches sign-ins and refreshes alike, as both use this path.
 */
const isTokenRequest = ({ path }: { path: string }) => path === TOKEN;

test('the session survives a reload, and signing out clears storage', async ({
  openApp,
  service,
}) => {
  const page = await openApp();
  const { licensePlate } = await service.getRecord('objects', '1001');
  // Starts to listen before the sign-in: the first request with a token could otherwise pass
  // unseen. The promise is awaited further down.
  const request = page.waitForRequest((each) => 'authorization' in each.headers());
  await signIn(page);
  // Waits for real data in the storage. Until then, the check that no token is stored could pass
  // merely because nothing is.
  await expect.poll(() => readStorage(page), { timeout: 30_000 }).toContain(licensePlate);
  // The access token and the refresh token start with the same header.
  const { authorization = '' } = (await request).headers();
  // "Bearer aaa.bbb.ccc" splits at the space and the dots into Bearer, aaa, bbb and ccc; the
  // second part is the token's header.
  const [, tokenHeader = ''] = authorization.split(/[ .]/);
  expect(await readStorage(page)).not.toContain(tokenHeader);

  await service.clearRequests();
  await page.reload();
  await expect(page.getByTestId('tab-bar')).toBeVisible();
  await expect(page.getByTestId('input_login_password')).toHaveCount(0);
  // Cached lists are not downloaded again. Many servers send no 304 for `no-cache`.
  const readAddresses = async () =>
    (await service.getRequests()).find(({ path }) => path === '/api/addresses');
  // Until the request is logged, the result is undefined and the poll goes on. Status 304 means
  // that the app asked with a validator and kept its own copy.
  await expect.poll(readAddresses).toMatchObject({
    headers: { 'cache-control': expect.not.stringContaining('no-cache') },
    status: 304,
  });

  await page.getByTestId('tab-bar-button-more').click();
  await page.getByTestId('more-navigation-list-item-logout').click();
  await expect(page.getByTestId('input_login_password')).toBeVisible();
  await expect.poll(() => readStorage(page)).not.toContain(licensePlate);
  // A reload shows that nothing is left from which the session could be restored.
  await page.reload();
  await expect(page.getByTestId('input_login_password')).toBeVisible();
});

test('requires the terms, shows errors for bad credentials or an unreachable server, and allows a retry', async ({
  openApp,
  service,
}) => {
  const page = await openApp();
  // Once connected, the live channel has failed requests repeated.
  await page.routeWebSocket('**/socket.io/**', () => undefined);
  const terms = page.getByTestId('switch-toggle-button-terms-and-conditions');
  await expect(terms).not.toBeChecked();
  await submitSignIn(page, 'anna@demo', 'wrong');
  await expect(page.getByText('Invalid user credentials')).toBeVisible();

  await page.getByTestId('input_login_password').fill('demo');
  await expect(page.getByTestId('button-continue')).toBeEnabled();
  // The button was enabled a moment ago, so only the withdrawn consent can disable it.
  await terms.uncheck();
  await expect(page.getByTestId('button-continue')).toBeDisabled();

  // The high number lets the fault outlast repeated attempts until it is cleared.
  await service.addFault({ path: '/auth/*', kind: 'drop', times: 99 });
  await submitSignIn(page, 'anna@demo', 'demo');
  await expect(page.getByText('The service cannot be reached')).toBeVisible();

  await service.clearFaults();
  // Now the credentials are accepted, but the user's rights cannot be loaded. The app must offer
  // another try instead of opening with none.
  await service.addFault({ path: '/api/controlFlags', kind: 'status', status: 503, times: 99 });
  await submitSignIn(page, 'anna@demo', 'demo');
  await expect(page.getByTestId('button-try-again')).toBeVisible({ timeout: 30_000 });
  await service.clearFaults();
  await page.getByTestId('button-try-again').click();
  await expect(page.getByTestId('tab-bar')).toBeVisible();
});

test('concurrent requests with an expired token share one refresh', async ({
  openApp,
  service,
}) => {
  const page = await openApp();
  await signIn(page);
  await expect.poll(() => readStorage(page)).toContain('anna@demo');
  // The old token has to be invalid before the reload, so that the first requests of the new page
  // run into it.
  await service.expireTokens();
  await service.clearRequests();
  await page.reload();
  await expect(page.getByTestId('tab-bar')).toBeVisible();

  const requests = await service.getRequests();
  // Several rejected requests are the precondition of this test: with just one, a single refresh
  // would prove nothing.
  expect(requests.filter(({ status }) => status === 401).length).toBeGreaterThan(1);
  expect(requests.filter(isTokenRequest)).toHaveLength(1);
});

test('two tabs of one browser stay signed in', async ({ openApp, service }) => {
  const page = await openApp();
  await signIn(page);
  await expect.poll(() => readStorage(page)).toContain('anna@demo');
  const other = await page.context().newPage();
  await other.goto(page.url());
  await expect(other.getByTestId('tab-bar')).toBeVisible();

  // The second round starts from the tokens that the first one obtained, so it shows that
  // refreshing works repeatedly.
  for (const _ of ['first', 'second']) {
    await service.clearRequests();
    await service.expireTokens();
    for (const tab of [page, other]) {
      // Reconnecting triggers a refetch, which needs a new token.
      await tab.context().setOffline(true);
      await tab.context().setOffline(false);
    }
    // Two tabs, two requests: each tab refreshes for itself, and neither may make the other's
    // session unusable.
    await expect
      .poll(async () => (await service.getRequests()).filter(isTokenRequest).length)
      .toBe(2);
  }
  for (const tab of [page, other]) await expect(tab.getByTestId('tab-bar')).toBeVisible();

  // Only the other tab gets a new token.
  await service.expireTokens();
  await service.clearRequests();
  await other.reload();
  await expect.poll(async () => (await service.getRequests()).some(isTokenRequest)).toBe(true);
  // This tab still holds an expired token when it signs out. The service must nevertheless accept
  // the logout.
  await page.getByTestId('tab-bar-button-more').click();
  await page.getByTestId('more-navigation-list-item-logout').click();
  // The status matters: a logout request that was refused does not count.
  const isRevoked = async () =>
    (await service.getRequests()).some(({ path, status }) => path === LOGOUT && status === 204);
  await expect.poll(isRevoked).toBe(true);
  // Chromium can hang if the browser context is closed while the other tab reloads.
  for (const tab of [page, other]) {
    await expect(tab.getByTestId('input_login_account-name')).toBeVisible();
  }
});

test('sign-out and the next sign-in reach every tab', async ({ openApp, service }) => {
  const page = await openApp();
  const { licensePlate } = await service.getRecord('objects', '1001');
  await signIn(page);
  await expect.poll(() => readStorage(page), { timeout: 30_000 }).toContain(licensePlate);
  const other = await page.context().newPage();
  await other.goto(page.url());
  await expect(other.getByTestId('tab-bar')).toBeVisible();

  // The tokens stay valid, so that the other tab cannot learn of the sign-out from a 401.
  await service.addFault({ path: LOGOUT, kind: 'status', status: 204 });
  await page.getByTestId('tab-bar-button-more').click();
  await page.getByTestId('more-navigation-list-item-logout').click();
  // Nothing is done in the other tab; it has to follow the sign-out by itself.
  await expect(other.getByTestId('input_login_password')).toBeVisible();
  expect(await readStorage(page)).not.toContain(licensePlate);

  await submitSignIn(page, 'anna@demo', 'demo');
  await expect(other.getByTestId('tab-bar')).toBeVisible();
});

test('every tab explains a session that the service has ended, but not a sign-out', async ({
  openApp,
  service,
}) => {
  const page = await openApp();
  await signIn(page);
  await expect.poll(() => readStorage(page)).toContain('anna@demo');
  const other = await page.context().newPage();
  await other.goto(page.url());
  await expect(other.getByTestId('tab-bar')).toBeVisible();

  // Refuses to renew tokens in either tab. It has to be in place before the tokens expire, or a
  // tab could still fetch a new one.
  await service.addFault({ path: TOKEN, kind: 'status', status: 400, times: 99 });
  await service.expireTokens();
  for (const tab of [page, other]) {
    await expect(tab.getByText('Your session has expired')).toBeVisible();
  }

  await service.clearFaults();
  await submitSignIn(page, 'anna@demo', 'demo');
  await expect(other.getByTestId('tab-bar')).toBeVisible();
  await page.getByTestId('tab-bar-button-more').click();
  await page.getByTestId('more-navigation-list-item-logout').click();
  // The message was on screen earlier in this test. After a deliberate sign-out it must not come
  // back in either tab.
  for (const tab of [page, other]) {
    await expect(tab.getByTestId('input_login_password')).toBeVisible();
    await expect(tab.getByText('Your session has expired')).toHaveCount(0);
  }
});

test('the user can sign in although IndexedDB never opens', async ({ openApp }) => {
  // Triples the time limit: the 150 seconds of the configuration become 450.
  test.slow();
  const page = await openApp();
  await page.addInitScript(() => {
    // The returned object fires neither success nor error, so whoever waits for the database waits
    // forever. The replacement takes effect with the reload below.
    indexedDB.open = () => new EventTarget() as IDBOpenDBRequest;
  });
  await page.reload();
  await signIn(page);
  await expect(page.getByTestId('tab-bar')).toBeVisible();
});
