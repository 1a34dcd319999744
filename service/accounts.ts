/** A demo user's credentials and permissions. */
export interface User {
  /**
   * Numbered by position in `ENTRIES`, from `u1`. Inserting an entry before others changes their
   * ids, which `foundOwn` and `ownRecords` compare with the `userId` of records.
   */
  userId: string;
  userName: string;
  accountName: string;
  password: string;
  realName: string;
  /** The description shown in the account list. */
  purpose: string;
  controlFlags: readonly string[];
  /**
   * The defaults in `SETTINGS`, overlaid with the entry's own. Values are text, even for numbers
   * and switches.
   */
  settings: Readonly<Record<string, string>>;
}

/** The OAuth client id, and the secret that the legacy sign-in requires. */
export const CLIENT_ID = 'mxcunycz_ejcacktt';
export const CLIENT_SECRET = 'local';

/**
 * Shared with the restricted users: a flag added here also reaches Vera, Mona and Dora, besides
 * everyone with `ALL_PERMISSIONS`.
 */
const VEHICLES = [
  'vehicles',
  'viewObject',
  'viewObjectGroup',
  'assets',
  'currentPosition',
  'map',
  'detailMap',
  'mapTypeHalvex',
  'mapTypeHalvexTraffic',
];
const MESSAGES = ['messages', 'users', 'viewUser', 'drivers', 'viewDriver'];
/**
 * Lacks `LITE`, which Lino alone carries, as his single flag.
 */
const ALL_PERMISSIONS = [
  ...VEHICLES,
  ...MESSAGES,
  'mapFindLocation',
  'mapSmartSearch',
  'mapClickPoint',
  'mapTypeGoogleRoad',
  'mapTypeGoogleSatelite',
  'streetViewPreview',
  'notifications',
  'viewMessage',
  'orders',
  'viewOrder',
  'editOrder',
  'viewDriverGroup',
  'driversTrimoScore',
  'driversEcoDriver',
  'drivingTimes',
  'addresses',
  'viewAddress',
  'insertAddress',
  'editAddress',
  'deleteAddress',
  'viewAddressGroup',
  'editAddressGroup',
  'deleteAddressGroup',
  'areas',
  'trips',
  'viewTripRelatedData',
  'track',
  'standstills',
  'viewTpmsData',
  'viewTireData',
  'deviceHeartbeatSupport',
  'deviceHeartbeatConfigurationEnabled',
  'welcomeWizard',
];

/**
 * An entry overrides single keys: Vera gets `Hide.Speed` as `1` and keeps the other seven values.
 * Keys absent here, such as `CoBrandingStyle`, are simply added.
 */
const SETTINGS = {
  'Hide.Speed': '0',
  TrackingDataHidden: '0',
  DutchLogbookEnabled: '0',
  SpeedingDisplayEnabled: '1',
  ObjectGreyDays: '7',
  DriverScoreBounds: '33;66',
  LowFuelEventThreshold: '150',
  AddressColorLabels: '0|Kunden\\10|Depots\\60|Werkstätten',
};

/**
 * The login has the form `user@account` and is split when `users` is built. Entries without
 * settings get just the defaults.
 */
type Entry = [
  login: string,
  realName: string,
  purpose: string,
  controlFlags: readonly string[],
  settings?: Record<string, string>,
];

/**
 * Append new entries at the end, since the order determines the user ids. Logins must be unique,
 * because `findUser` returns the first match.
 */
const ENTRIES: readonly Entry[] = [
  ['anna@demo', 'Anna Berg', 'all permissions', ALL_PERMISSIONS],
  [
    'boris@demo',
    'Boris Lindqvist',
    'all permissions, a second user of the account',
    ALL_PERMISSIONS,
  ],
  ['jana@nordkueste.example@demo', 'Jana Öztürk', 'a user name that is an e-mail', ALL_PERMISSIONS],
  ['vera@vehicles', 'Vera Sommer', 'only vehicles, speeds hidden', VEHICLES, { 'Hide.Speed': '1' }],
  ['mona@messages', 'Mona Paulsen', 'vehicles and messages, no orders', [...VEHICLES, ...MESSAGES]],
  ['lino@lite', 'Lino Krüger', 'an account without the app', ['LITE']],
  ['paul@pelmora', 'Paul Meer', 'edition Pelmora', ALL_PERMISSIONS, { CoBrandingStyle: 'pelmora' }],
  [
    'tom@torgaline',
    'Tom Ricken',
    'edition TorgaLine',
    ALL_PERMISSIONS,
    { CoBrandingStyle: 'TorgaLine' },
  ],
  [
    'mia@markvane',
    'Mia Vogt',
    'edition MarkVane',
    ALL_PERMISSIONS,
    { CoBrandingStyle: 'MarkVane' },
  ],
  ['quinn@qvexa', 'Quinn Hayes', 'edition qVexa', ALL_PERMISSIONS, { CoBrandingStyle: 'qVexa' }],
  [
    'dora@drivers',
    'Dora Lassen',
    'drivers and driving times, no scores or driver groups',
    [...VEHICLES, 'drivers', 'viewDriver', 'drivingTimes'],
  ],
];

/** The password is always "demo". */
export const users: readonly User[] = ENTRIES.map(
  ([login, realName, purpose, controlFlags, settings], index) => {
    const at = login.lastIndexOf('@');
    return {
      userId: `u${index + 1}`,
      userName: login.slice(0, at),
      accountName: login.slice(at + 1),
      password: 'demo',
      realName,
      purpose,
      controlFlags,
      settings: { ...SETTINGS, ...settings },
    };
  },
);

/** The username that the sign-in form sends: `user@account`. */
export const loginOf = (user: User): string => `${user.userName}@${user.accountName}`;

/**
 * Compares the whole login, including case and account, so `anna` alone finds nothing and yields
 * `undefined`.
 */
export const findUser = (login: string): User | undefined =>
  users.find((user) => loginOf(user) === login);

/** Formats the accounts as a table for the terminal. */
export const accountList = (): string =>
  users
    .map((user) => `  ${user.userName.padEnd(24)}${user.accountName.padEnd(12)}${user.purpose}`)
    .join('\n');
