/*
 * Turns addresses and their single fields into display text. An address line is made by filling a
 * template chosen by country and then removing what missing parts leave behind; the name is built
 * separately and put in front. Lookups by id end in the same `formatAddress`, with an optional
 * cache.
 */
import { isValidNumber } from '@/core/numbers';
import { findRecord, type Records } from '@/core/records';
import { combineStrings } from '@/core/strings';
import { getCurrentLocale } from '@/intl/model/dictionary';
import { formatDistanceTiny } from '@/intl/model/formatQuantities';
import { HTML_ENTITIES } from '@/intl/model/htmlEntities';
import { replacePlaceholders, translate } from '@/intl/model/translate';
import {
  ADDRESS_EDIT_MAX_RADIUS,
  type Address,
  getAddressCountryCode,
  getAddressName1,
  getAddressName2,
  getAddressName3,
  getAddressRadius,
  getAddressVisible,
  type MaybeAddress,
} from './addresses';
import { formatPosition } from './formatPosition';

const ZIP_FIRST = '{$street}, {$zip} {$city}, {$countryCode}';
/**
 * Germany and the other listed countries use the template above instead, so "Malmö Skåne 211, SE"
 * shows a federal state but a German address doesn't.
 */
const ZIP_LAST = '{$street}, {$city} {$federalState} {$zip}, {$countryCode}';
const COUNTRIES_WITH_ZIP_FIRST = ['DE', 'DK', 'ES', 'FR', 'IT', 'NL', 'PL', 'PT'];

/** Falls back to the country of the user's locale. */
const getCountryCode = (address: MaybeAddress): string =>
  getAddressCountryCode(address) || getCurrentLocale().slice(-2);

/** Such countries also leave out the federal state. */
export const isZipFirst = (address: MaybeAddress): boolean =>
  COUNTRIES_WITH_ZIP_FIRST.includes(getCountryCode(address));

const getAddressFormat = (address: MaybeAddress): string =>
  isZipFirst(address) ? ZIP_FIRST : ZIP_LAST;

/** Removes the stray spaces and commas left by missing address parts. */
const removeUselessChars = (text: string): string =>
  text
    .replace(/\s*,[\s,]*/g, ', ')
    .replace(/\s{2,}/g, ' ')
    .replace(/^[\s,]+|[\s,]+$/g, '');

/** "Depot North – Gate B" */
export function formatAddressName(address: MaybeAddress): string {
  // Trimming comes first so that a name of only spaces counts as empty and brings no separator
  // with it.
  const [name1, ...others] = [getAddressName1, getAddressName2, getAddressName3].map((getName) =>
    getName(address).trim(),
  );
  // The dash separates `name1` from the rest: "Depot", "Gate", "B" become "Depot – Gate B", and
  // without `name1` just "Gate B".
  return combineStrings([name1, combineStrings(others)], ` ${HTML_ENTITIES.NDASH} `);
}

/** Formats the address on one line, following its country's convention. */
export function formatAddress(address: MaybeAddress, withName = true): string {
  if (!address) return '';
  // With only a street and DE, the filled template is "Hauptstr. 5,  , DE". The run of commas and
  // spaces collapses to one ", ", giving "Hauptstr. 5, DE".
  const line = removeUselessChars(replacePlaceholders(getAddressFormat(address), address));
  // A name may end in a comma itself; "Depot, " has to lose it before the join, or two commas
  // would follow each other.
  const name = withName ? removeUselessChars(formatAddressName(address)) : '';
  return combineStrings([name, line], ', ');
}

export const formatByAddressId = (
  addresses: Records<Address>,
  addressId: string | null | undefined,
): string => formatAddress(findRecord(addresses, addressId));

/** Caches the result per address, because many vehicles are parked at the same few locations. */
export function createFormatKnownAddress(addresses: Records<Address>) {
  // Lives as long as the returned function and is never cleared, so changed addresses need a new
  // formatter.
  const texts = new Map<string, string>();
  return (addressId: string | null | undefined): string => {
    if (!addressId) return '';
    // With `??` an empty text counts as cached too, so an address without text isn't formatted
    // again.
    const text = texts.get(addressId) ?? formatByAddressId(addresses, addressId);
    texts.set(addressId, text);
    return text;
  };
}

export const formatAddressNumber = (address: MaybeAddress): string => address?.number ?? '';

export const formatAddressPosition = (
  address: MaybeAddress,
  fallback: string = HTML_ENTITIES.MDASH,
): string => formatPosition(address?.position) || fallback;

export function formatAddressRadius(address: MaybeAddress): string {
  const radius = getAddressRadius(address);
  // A missing radius arrives here as 0, which isn't valid and gives the dash. Larger values are
  // capped, so 5000 shows as "2,000 m".
  return isValidNumber(radius)
    ? formatDistanceTiny(Math.min(radius, ADDRESS_EDIT_MAX_RADIUS), 0)
    : HTML_ENTITIES.MDASH;
}

export const formatAddressVisible = (address: MaybeAddress): string =>
  translate(getAddressVisible(address) ? 'cvl_yes' : 'cvl_no');
