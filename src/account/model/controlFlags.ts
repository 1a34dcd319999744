import { isValidArray } from '@/core/lists';
import { type Fields, isRecord } from '@/core/records';
import { isString } from '@/core/strings';
import type { ValueOf } from '@/core/types';
import { ControlFlags } from '@/vocabulary/controlFlags';

/** Every control flag that the app checks. */
export const CONTROL_FLAGS = { ...ControlFlags, WELCOME_WIZARD: 'welcomeWizard' } as const;
export type ControlFlag = ValueOf<typeof CONTROL_FLAGS>;

type Flags = string | readonly string[] | null;

const toList = (flags: Flags | undefined): readonly string[] => {
  if (isString(flags)) return [flags];
  return isValidArray<string>(flags) ? flags : [];
};

const knownFlags = new Set<string>(Object.values(CONTROL_FLAGS));
export const getUnknownControlFlags = (granted?: Flags): string[] =>
  toList(granted).filter((flag) => !knownFlags.has(flag));

function isDisabled(flag: string, limits: Fields | null | undefined): boolean {
  const limit = limits?.[flag];
  return isRecord(limit) && Boolean(limit.disabled);
}

/**
 * True if every required flag is granted and none is disabled by a UI feature limit. Limits apply
 * to account permissions only, not to the permissions on a single record.
 */
export function hasControlFlags(
  required?: Flags,
  granted?: Flags,
  limits?: Fields | null,
): boolean {
  const grantedFlags = toList(granted);
  return toList(required).every((flag) => grantedFlags.includes(flag) && !isDisabled(flag, limits));
}
