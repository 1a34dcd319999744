import { isValidString } from '@/core/strings';
import { getTimeInMs } from '@/intl/model/dates';
import { LogBookModes } from '@/vocabulary/logbook';
import type { MaybeObject } from './enrichedObject';
import {
  getObjectEta,
  getObjectLastGpsTime,
  getObjectLogbookMode,
  getObjectStandStill,
  getObjectStandstillMsgTime,
  getObjectStealthMode,
  getObjectStealthModeMsgTime,
} from './objectGetters';

const STEALTH_MODES = { ACTIVATED: 'ACTIVATED', DEACTIVATED: 'DEACTIVATED' } as const;

/** Fails safe: a missing stealth mode counts as activated. */
const isStealthModeActivated = (stealthMode: unknown): boolean =>
  !isValidString(stealthMode) || stealthMode.toUpperCase() === STEALTH_MODES.ACTIVATED;

/** An ETA more than two days in the past is stale. */
function isValidEta(eta: string | null | undefined): boolean {
  const limit = new Date();
  limit.setDate(limit.getDate() - 2);
  return getTimeInMs(eta) > limit.getTime();
}

export const shouldHideObjectDestination = (object: MaybeObject): boolean =>
  isStealthModeActivated(getObjectStealthMode(object)) ||
  getObjectLogbookMode(object) === LogBookModes.PRIVATE ||
  !isValidEta(getObjectEta(object));

/** The time of the last report that stealth mode allows showing, or '' if there is none. */
export function getObjectTime(object: MaybeObject): string {
  const stealthMode = getObjectStealthMode(object);
  const stealthTime = getObjectStealthModeMsgTime(object);
  const standstillTime = getObjectStandStill(object) ? getObjectStandstillMsgTime(object) : '';
  if (stealthMode && isStealthModeActivated(stealthMode)) return stealthTime;
  if (!standstillTime) return getObjectLastGpsTime(object);
  return stealthMode && getTimeInMs(stealthTime) > getTimeInMs(standstillTime)
    ? stealthTime
    : standstillTime;
}
