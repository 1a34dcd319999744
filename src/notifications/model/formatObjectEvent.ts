/*
 * Turns the fields of an object event into the texts shown to the user. The functions accept
 * `undefined`, so callers can format an event that has not been loaded, and most fall back to a
 * dash or a given text. Messages take one of three paths: the event's own text, a notification
 * with a text per language, or a translation chosen by the message type. The results depend on the
 * current locale, so they have to be formatted again when it changes.
 */
import { formatRovantaUserName } from '@/account/model/userNames';
import { formatLocationOrFallbackToShortPosition } from '@/addresses/model/formatPlace';
import { isValidNumber } from '@/core/numbers';
import type { Records } from '@/core/records';
import { combineStrings, isValidString } from '@/core/strings';
import { getCurrentLocale } from '@/intl/model/dictionary';
import { formatDateTime, formatTime } from '@/intl/model/formatDates';
import { formatMessage } from '@/intl/model/formatMessage';
import { HTML_ENTITIES } from '@/intl/model/htmlEntities';
import { replacePlaceholders, translate } from '@/intl/model/translate';
import type { EventMessage, ObjectEvent } from '@/vocabulary/objectEvents';
import type { User } from '@/vocabulary/users';
import type { ObjectEventStatus } from './objectEvents';

type MaybeEvent = ObjectEvent | undefined;

const { MDASH } = HTML_ENTITIES;

/** Sent by a customer's own system, with one text per language in its parameters. */
const MSG_TYPE_EXTERNAL_NOTIFICATION = '80001020';

/**
 * The level becomes part of the translation key in lower case: `ALARM1` looks up
 * `mdx_notifications_event_level_alarm1`.
 */
export const formatEventLevel = (level: string | null | undefined): string =>
  isValidString(level) ? translate(`mdx_notifications_event_level_${level.toLowerCase()}`) : MDASH;

export const formatEventStatus = (status: ObjectEventStatus): string =>
  translate(`cvl_notifications_type_${status.toLowerCase()}`);

/**
 * Shows the level that the event started with, not `currentEventLevel`. The filter compares the
 * same field.
 */
export const formatObjectEventLevel = (event: MaybeEvent): string =>
  formatEventLevel(event?.originalEventLevel);

export const formatObjectEventListTime = (event: MaybeEvent): string =>
  formatTime(event?.eventTime);
export const formatObjectEventTime = (event: MaybeEvent, fallback: string = MDASH): string =>
  formatDateTime(event?.eventTime, false, fallback);
export const formatObjectEventPositionTime = (
  event: MaybeEvent,
  fallback: string = MDASH,
): string => formatDateTime(event?.positionTime, false, fallback);

/**
 * Gives the key under which the parameters hold a text: `en-US` becomes `us`, while `en-GB`
 * becomes `en` and `fr-FR` becomes `fr`.
 */
function getLanguageKey(): string {
  const [language = '', region] = getCurrentLocale().split('-');
  return region === 'US' ? 'us' : language;
}

function formatExternalMessage({ params }: EventMessage): string {
  // `d` holds a language code, not a text. It is taken out so that the last resort, the first of
  // the remaining values, cannot show a code such as "de" to the user.
  const { d: defaultLanguage, ...texts } = params ?? {};
  // With `{ en: 'Hi', d: 'de', de: 'Hallo' }` and `en-US` there is no `us`, so the default
  // language gives "Hallo". `||` also skips a default text that is empty.
  const text = texts[getLanguageKey()]
    ? formatMessage(MSG_TYPE_EXTERNAL_NOTIFICATION, params)
    : texts[defaultLanguage ?? ''] || Object.values(texts)[0];
  return text ? `${translate('mdx_external_notification_prefix')}: ${text}` : '';
}

/** Returns '' if the event has no message. */
function getFormattedMessage(event: MaybeEvent): string {
  const message = event?.eventMessage;
  // A text in the event takes precedence over its type, even over that of an external
  // notification. "$d° too warm" with `d: '4'` becomes "4° too warm".
  if (isValidString(message?.text)) return replacePlaceholders(message.text, message.params);
  if (message?.type === MSG_TYPE_EXTERNAL_NOTIFICATION) return formatExternalMessage(message);
  const text = formatMessage(message?.type, message?.params);
  // "Order {$order}: Arrived" has a gap if the order has no number.
  return message?.params?.orderId && !message.params.order ? text.replace(' :', ':') : text;
}

/** The message with its repeat count: "Door open (3x)". */
export function formatObjectEventMessage(event: MaybeEvent, fallback: string = MDASH): string {
  const count = event?.repeatCount;
  const repeats = isValidNumber(count) ? `(${count}x)` : '';
  // Either part may be empty: without a message, a count of 2 gives "(2x)". The fallback appears
  // only if both are empty.
  return combineStrings([getFormattedMessage(event), repeats]) || fallback;
}

/** Get `formatKnownAddress` from `selectFormatKnownAddress`. */
export const formatObjectEventLocation = (
  event: MaybeEvent,
  formatKnownAddress: (addressId: string | null | undefined) => string,
): string =>
  formatKnownAddress(event?.addressId) ||
  formatLocationOrFallbackToShortPosition(event?.locationDescription, event?.positionDescription);

/** When the event was resolved and, if known, by whom. */
export function formatObjectEventResolutionStatus(
  event: MaybeEvent,
  users: Records<User>,
  fallback: string = MDASH,
): string {
  const resolution = event?.resolution;
  // Without a time there is nothing to show, even if the user is known.
  if (!resolution?.time) return fallback;
  const time = formatDateTime(resolution.time);
  // The fallback also applies to the name, so with '' an unknown user leaves just the time:
  // "17/12/2020 10:00".
  const user = formatRovantaUserName(users, resolution.userId, fallback);
  return user ? translate('mdx_notifications_action_by', { time, user }) : time;
}
