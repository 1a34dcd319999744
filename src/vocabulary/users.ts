/*
 * Describes users of an account and the signed-in user, which use different state tables. An
 * account user must have an id, a name and a state, while no field of the signed-in user is
 * required. Linked users and external identities nest into the signed-in user.
 */
import * as v from 'valibot';
import type { ValueOf } from '@/core/types';
import { ControlFlags } from './controlFlags';
import * as s from './schema';

export const UserStates = {
  ACTIVE: 'ACTIVE',
  BLOCKED: 'BLOCKED',
  DEACTIVATED: 'DEACTIVATED',
  EXPIRED: 'EXPIRED',
  FUTURE: 'FUTURE',
} as const;
export type UserStates = ValueOf<typeof UserStates>;

/**
 * Differs from `UserStates`: 'ACTIVE' is invalid here and 'ENABLED' is invalid there, so the two
 * cannot be compared directly.
 */
export const CurrentUserStates = {
  DISABLED: 'DISABLED',
  ENABLED: 'ENABLED',
  EXPIRED: 'EXPIRED',
  FUTURE: 'FUTURE',
} as const;
export type CurrentUserStates = ValueOf<typeof CurrentUserStates>;

export const PasswordStatus = {
  EXPIRED: 'EXPIRED',
  INITIALIZED: 'INITIALIZED',
  RESET: 'RESET',
  VALID: 'VALID',
} as const;
export type PasswordStatus = ValueOf<typeof PasswordStatus>;

/** A user of the account. */
export const userPropType = s.record({
  company: s.text,
  controlFlags: s.listOf(v.literal(ControlFlags.RESET_PASSWORD)),
  email: s.text,
  enabled: s.boolean,
  failedLogins: s.number,
  lastLoginTime: s.text,
  lastPasswordChangeTime: s.text,
  passwordInfo: s.record({ forceChange: s.boolean, status: s.oneOf(PasswordStatus) }),
  profileId: s.text,
  realName: s.text,
  state: s.required(s.oneOf(UserStates)),
  userId: s.required(s.text),
  userInfo: s.text,
  userName: s.required(s.text),
  validFromDate: s.text,
  validToDate: s.text,
});
/**
 * `controlFlags` accepts a single literal, so any other flag fails the whole user. `enabled` is
 * separate from `state`, and the schema does not keep them consistent.
 */
export type User = s.RecordOf<typeof userPropType>;

export const linkedUserPropType = s.record({
  accountId: s.id,
  displayName: s.text,
  state: s.oneOf(CurrentUserStates),
  userId: s.id,
});
export type LinkedUser = s.RecordOf<typeof linkedUserPropType>;

/**
 * The external id may be a number or a string, and 42 === '42' is false, so convert both sides
 * before comparing.
 */
export const multiAccountPropType = s.record({
  displayUserName: s.text,
  externalIdentityId: s.anyOf(s.number, s.text),
  preferredUsername: s.text,
});
export type MultiAccount = s.RecordOf<typeof multiAccountPropType>;

/**
 * The signed-in user. `sub` is "user@account". The sign-in name arrives as either
 * `preferredUsername` or `preferred_username`.
 */
export const currentUserPropType = s.record({
  accountId: s.id,
  displayUserName: s.text,
  email: s.text,
  isUserFromAuthServer: s.boolean,
  isUserFromUMS: s.boolean,
  keyCloakId: s.id,
  linkedRovantaUsers: s.listOf(linkedUserPropType),
  passwordStatus: s.oneOf(PasswordStatus),
  preferredUsername: s.text,
  preferred_username: s.text,
  state: s.oneOf(CurrentUserStates),
  sub: s.text,
  userId: s.id,
  usersLinkedToExternalUser: s.listOf(multiAccountPropType),
});
/**
 * Password status sits directly on this record, but inside `passwordInfo` on `User`. Since both
 * spellings of the sign-in name are optional, a valid record may have neither.
 */
export type CurrentUser = s.RecordOf<typeof currentUserPropType>;
