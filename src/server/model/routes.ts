/*
 * Turns the name of a server configuration and a sign-in mode into a table of full URLs, and
 * builds request URLs from such a table. getRoutes merges the special paths with those of the
 * sign-in mode, falls back to `/api/<name>` and puts the configured host in front. getUrl then
 * looks up one route and appends encoded path segments and the query. The names of the
 * configurations are also listed, checked and filtered here.
 */
import { buildSettings, type HostConfig } from '@/core/buildSettings';
import { isDevelopment, isTestBuild } from '@/core/config';
import type { Query, QueryValue } from '@/core/resource/actions';
import { BadRequestError } from './errors';

/** The hosts of a server configuration. */
const HOSTS = { AUTH: 'auth', BETAPI: 'betapi', KEYCLOAK: 'keycloak' } as const;

/**
 * The values are keys of `buildSettings.servers`. A name without an entry there still counts as
 * valid and gets the hosts of the default configuration.
 */
const API_CONFIGS = {
  PROD: 'prod',
  STAGE: 'stage',
  EXTERNAL_SDEV11: 'external-sdev11',
  INTERNAL_SDEV11: 'internal-sdev11',
  INTERNAL_SDEV13: 'internal-sdev13',
  PURE_LOCAL: 'pure-local',
  LOCAL: 'local',
} as const;
export const DEFAULT_API_CONFIG = API_CONFIGS.PROD;

/**
 * A test build tries once without a delay, so a failing request does not hold up a test.
 */
export const HTTP_RETRY_OPTIONS = isTestBuild()
  ? { delayInMilliseconds: 0, maxTries: 1 }
  : { delayInMilliseconds: 2000, maxTries: 10 };

/**
 * The values, not the keys, index the route table and form the default path: OBJECT_IMAGES leads
 * to `/api/vehicleImages`. Changing a value therefore changes the URL.
 */
export const ROUTES = {
  ACTIVE_COUPLINGS: 'activeCouplings',
  ADDRESSES: 'addresses',
  ADDRESS_GROUPS: 'addressGroups',
  ADDRESS_GROUP_ADDRESSES: 'addressGroupAddresses',
  AREAS: 'areas',
  AUTHORIZE: 'authorize',
  CHASSIS: 'chassis',
  CONTROL_FLAGS: 'controlFlags',
  COUNTRIES: 'countries',
  DRIVERS: 'drivers',
  DRIVER_GROUPS: 'driverGroups',
  DRIVER_GROUP_DRIVERS: 'driverGroupDrivers',
  DRIVER_KPIS: 'driverKpis',
  ELECTRIC_VEHICLE_STATES: 'electricVehicleStates',
  ME: 'me',
  OBJECTS: 'objects',
  OBJECT_AVAILABILITIES: 'objectAvailabilities',
  OBJECT_EVENTS: 'objectEvents',
  OBJECT_GROUPS: 'objectGroups',
  OBJECT_GROUP_OBJECTS: 'objectGroupObjects',
  OBJECT_IMAGES: 'vehicleImages',
  OBJECT_TIRE_ISSUES: 'objectTireIssues',
  ORDERS: 'orders',
  PUSH_NOTIFICATION_APPS: 'pushNotificationApps',
  PUSH_NOTIFICATION_APP_CONFIGS: 'pushNotificationAppConfigs',
  PUSH_NOTIFICATION_REGISTRATIONS: 'pushNotificationRegistrations',
  PUSH_NOTIFICATION_SUBSCRIPTIONS: 'pushNotificationSubscriptions',
  RDT: 'rdt',
  REQUEST_PASSWORD_RESET: 'requestPasswordReset',
  REVOKE: 'revoke',
  ROVANTA_USERS: 'rovantaUsers',
  SETTINGS: 'settings',
  SOCKET: 'socket',
  STANDSTILLS: 'standstills',
  TEXT_MESSAGES: 'textMessages',
  TIRES: 'tires',
  TOKEN: 'token',
  TRACKS: 'tracks',
  TRANSLATIONS: 'translations',
  TRIPS: 'trips',
  USER_FEEDBACKS: 'userFeedbacks',
} as const;
export type RouteName = (typeof ROUTES)[keyof typeof ROUTES];

/** Route name to full URL, for one server configuration and sign-in mode. */
export type RouteTable = Readonly<Partial<Record<RouteName, string>>>;

interface RouteConfigEntry {
  /**
   * A key into the configured hosts, not an address.
   */
  readonly host: keyof HostConfig;
  /**
   * Appended to the host without a separator, so it starts with a slash or is empty.
   */
  readonly route: string;
}
type RouteConfig = Partial<Record<RouteName, RouteConfigEntry>>;

const KEYCLOAK_ROUTE = '/auth/realms/rovanta/protocol/openid-connect';

/** Routes whose path is not `/api/<name>`. */
const SPECIAL_ROUTES: RouteConfig = {
  rdt: { host: HOSTS.BETAPI, route: '/api/dtsRemainingDrivingTimes' },
  requestPasswordReset: { host: HOSTS.AUTH, route: '/uaa/api/users' },
  settings: { host: HOSTS.BETAPI, route: '/api/effectiveUserSettings' },
  socket: { host: HOSTS.BETAPI, route: '' },
};

/**
 * Defines the same five routes as LEGACY_ROUTES. A route missing from one of the two would fall
 * back to `/api/<name>` in that mode.
 */
const KEYCLOAK_ROUTES: RouteConfig = {
  authorize: { host: HOSTS.KEYCLOAK, route: `${KEYCLOAK_ROUTE}/auth` },
  me: { host: HOSTS.BETAPI, route: '/api/uaa/api/me' },
  revoke: { host: HOSTS.KEYCLOAK, route: `${KEYCLOAK_ROUTE}/logout` },
  rovantaUsers: { host: HOSTS.BETAPI, route: '/api/uaa/api/rovantaUsers' },
  token: { host: HOSTS.KEYCLOAK, route: `${KEYCLOAK_ROUTE}/token` },
};

const LEGACY_ROUTES: RouteConfig = {
  authorize: { host: HOSTS.AUTH, route: '/uaa/oauth/authorize' },
  me: { host: HOSTS.AUTH, route: '/uaa/api/me' },
  revoke: { host: HOSTS.AUTH, route: '/uaa/oauth/revoke' },
  rovantaUsers: { host: HOSTS.AUTH, route: '/uaa/api/rovantaUsers' },
  token: { host: HOSTS.AUTH, route: '/uaa/oauth/token' },
};

/** Host and path of every route in a sign-in mode. */
function getRoutesConfig(keycloak: boolean): Record<RouteName, RouteConfigEntry> {
  // The routes of the sign-in mode come last, so they would win over a special route of the same
  // name.
  const special = { ...SPECIAL_ROUTES, ...(keycloak ? KEYCLOAK_ROUTES : LEGACY_ROUTES) };
  // The cast holds because every value of ROUTES gets an entry; Object.fromEntries alone loses the
  // key type.
  return Object.fromEntries(
    Object.values(ROUTES).map((name) => [
      name,
      special[name] ?? { host: HOSTS.BETAPI, route: `/api/${name}` },
    ]),
  ) as Record<RouteName, RouteConfigEntry>;
}

/**
 * An unknown name silently gets the hosts of `prod`; the result is undefined only if that entry is
 * missing too.
 */
const getHostConfig = (configName: string): HostConfig | undefined =>
  buildSettings.servers[configName] ?? buildSettings.servers[DEFAULT_API_CONFIG];

/** The route table of a server configuration; routes whose host is not configured are left out. */
export function getRoutes(configName: string, keycloak: boolean): RouteTable {
  const hosts = getHostConfig(configName);
  // With a host H, `trips` becomes `H/api/trips` and `socket` just H. Without any hosts the table
  // is empty.
  return Object.fromEntries(
    Object.entries(getRoutesConfig(keycloak)).flatMap(([name, { host, route }]) =>
      hosts?.[host] ? [[name, `${hosts[host]}${route}`]] : [],
    ),
  );
}

/** The built-in configurations, followed by any defined only in the build settings. */
export const getApiConfigNames = (): string[] => [
  ...new Set([...Object.values<string>(API_CONFIGS), ...Object.keys(buildSettings.servers)]),
];

/**
 * Strict comparison lets no value but a string pass, which makes the type predicate hold.
 */
export const isValidSelectedConfig = (configName: unknown): configName is string =>
  getApiConfigNames().some((name) => name === configName);

const PUBLIC_CONFIGS: readonly string[] = [
  API_CONFIGS.PROD,
  API_CONFIGS.STAGE,
  API_CONFIGS.EXTERNAL_SDEV11,
];

/** Internal systems are offered to developers only. */
export const filterProdApiConfigs = (configName: string): boolean =>
  isDevelopment() || PUBLIC_CONFIGS.includes(configName);

/** Leaves the separators of intervals and lists ("/", ":", ",") readable. */
const encodeQueryValue = (value: QueryValue): string =>
  encodeURIComponent(value).replace(/%(?:2F|3A|2C)/g, decodeURIComponent);

function getQueryString(query: Query = {}): string {
  // An undefined value or an empty array adds no parameter, and an array repeats the name: `{ id:
  // ['1', '2'] }` gives `id=1&id=2`.
  const parameters = Object.entries(query).flatMap(([name, values = []]) =>
    [values].flat().map((value) => `${encodeURIComponent(name)}=${encodeQueryValue(value)}`),
  );
  return parameters.length > 0 ? `?${parameters.join('&')}` : '';
}

/** Ids may be untrusted, so path traversal is rejected. */
function getRouteSuffix(suffix: string | readonly string[] = []): string {
  // A lone empty string means no suffix, but an empty string inside an array is kept and rejected
  // below.
  const segments = typeof suffix === 'string' ? [suffix].filter(Boolean) : suffix;
  return segments
    .map((segment) => {
      // Encoding leaves dots unchanged, so `..` would climb to the parent path when the URL is
      // resolved.
      if (segment === '' || segment === '.' || segment === '..') {
        throw new BadRequestError({}, `Not a path segment: "${segment}"`);
      }
      // A slash inside an id is encoded, so `1/2` stays one segment, `/1%2F2`.
      return `/${encodeURIComponent(segment)}`;
    })
    .join('');
}

export interface UrlParts {
  readonly route: RouteName;
  readonly routes: RouteTable;
  /**
   * Raw values: getUrl encodes them, so `%20` passed in would become `%2520`.
   */
  readonly routeSuffix?: string | readonly string[];
  readonly query?: Query;
}

/** Accepts only route names, so the token is never sent to another host. */
export function getUrl({ route, routes, routeSuffix, query }: UrlParts): string {
  const base = routes[route];
  // The route is absent if its host is not configured; without this check the URL would start with
  // "undefined".
  if (!base) throw new Error(`No URL for the route "${route}"`);
  return `${base}${getRouteSuffix(routeSuffix)}${getQueryString(query)}`;
}
