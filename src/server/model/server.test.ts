/*
 * Checks URL building, token expiry, the splitting of user names and the sending of requests. The
 * URL tests share one route table for `prod` in the identity server's mode, so the build settings
 * must configure its hosts. The last two tests replace the global fetch, so nothing reaches the
 * network.
 */
import { http } from './http';
import { splitLoginFormUser } from './loginFormUser';
import { getRoutes, getUrl } from './routes';
import {
  getRefreshTokenExpirationDate,
  isAccessTokenExpired,
  shouldRevokeAuthorization,
} from './tokens';

jest.mock('@/platform/device', () => ({
  ...jest.requireActual('@/platform/device'),
  // Characters outside Latin-1 are not allowed in a header value, so this name cannot be sent as
  // it is.
  getModel: () => '红米 9',
}));

const routes = getRoutes('prod', true);

test('ids and query values are encoded once, except interval separators', () => {
  const url = getUrl({
    query: {
      interval: '2026-12-09T23:00:00Z/2026-12-10T22:59:59Z',
      name: 'a&b=c',
      none: undefined,
    },
    route: 'objects',
    routeSuffix: ['1/2 ü', 'details'],
    routes,
  });
  // The slash in the id is encoded, the one in the interval is not, and `none` leaves no trace.
  expect(url).toBe(
    `${routes.objects}/1%2F2%20%C3%BC/details?interval=2026-12-09T23:00:00Z/2026-12-10T22:59:59Z&name=a%26b%3Dc`,
  );
});

// The id follows another segment because a lone empty string would mean no suffix.
test.each(['..', '.', ''])('the id "%s" is rejected as a path segment', (id) => {
  expect(() => getUrl({ route: 'objects', routeSuffix: ['1', id], routes })).toThrow();
});

test('the sign-in mode selects the token and user routes', () => {
  const legacy = getRoutes('prod', false);
  expect(legacy.token).toMatch('/uaa/oauth/token');
  expect(legacy.me).toMatch('/uaa/api/me');
  expect(routes.token).toMatch('/auth/realms/rovanta/protocol/openid-connect/token');
  expect(routes.me).toMatch('/api/uaa/api/me');
});

test('access tokens expire a minute early; refresh token expiry depends on the sign-in mode', () => {
  const inSeconds = (seconds: number) => ({
    accessTokenExpirationDate: new Date(Date.now() + seconds * 1000).toISOString(),
  });
  // With a margin of 60 seconds, 90 seconds left is enough and 30 is not; a missing date counts as
  // expired.
  expect([inSeconds(90), inSeconds(30), {}].map((data) => isAccessTokenExpired(data))).toEqual([
    false,
    true,
    true,
  ]);
  expect(getRefreshTokenExpirationDate({ exp: 1, iat: 0 }, false)).toBe('1970-01-01T00:00:01.000Z');
  // The identity server's mode is the default and ignores `exp`: 43,200 minutes after `iat` are 30
  // days.
  expect(getRefreshTokenExpirationDate({ exp: 1, iat: 0 })).toBe('1970-01-31T00:00:00.000Z');
  expect([400, 499, 408, 500, undefined].map(shouldRevokeAuthorization)).toEqual([
    true,
    true,
    false,
    false,
    false,
  ]);
});

test('a user name may be an e-mail address', () => {
  // Only the last "@" separates the account.
  expect(splitLoginFormUser('anna@firm.com@acct')).toEqual({
    accountName: 'acct',
    userName: 'anna@firm.com',
  });
  expect(splitLoginFormUser('anna')).toEqual({ accountName: '', userName: 'anna' });
});

test('the service learns the name of the phone in a valid header, other hosts do not', async () => {
  const fetchMock = jest.spyOn(globalThis, 'fetch').mockResolvedValue(new Response());
  await http.post('https://host.example');
  await http.get('https://maps.example', { isThirdParty: true });
  const [own, other] = fetchMock.mock.calls.map(([, options]) => new Headers(options?.headers));
  // The class from space to tilde is printable ASCII; the 9 of the mocked model must survive.
  expect(own?.get('user-agent')).toMatch(/^Rovanta Mobile\/[ -~]+ 9\)$/);
  expect(other?.has('user-agent')).toBe(false);
});

test.each(['', '/token', 'undefined/token'])('nothing is sent to "%s"', async (url) => {
  const fetchMock = jest.spyOn(globalThis, 'fetch').mockResolvedValue(new Response());
  // spyOn returns an existing spy if there is one, so calls from an earlier test would be counted
  // without this.
  fetchMock.mockClear();
  await expect(http.post(url)).rejects.toThrow();
  expect(fetchMock).not.toHaveBeenCalled();
});
