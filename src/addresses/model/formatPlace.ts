import { isEmpty } from '@/core/records';
import { isString, isValidString } from '@/core/strings';
import { translate } from '@/intl/model/translate';
import type { LocationDescription, PositionDescription } from '@/vocabulary/basics';

/** Removes the stray spaces and punctuation left by empty placeholders. */
const removeGaps = (text: string): string =>
  text
    .replace(/\s{2,}/g, ' ')
    .replace(/\(\s+/g, '(')
    .replace(/\s+\)/g, ')')
    .replace(/\(\)/g, '')
    .replace(/,\s*,/g, ',')
    .replace(/^,/, '')
    .replace(/,\s*$/gm, '')
    .trim();

type Params = Readonly<Record<string, unknown>>;

const formatDescription = (key: string, params: Params): string =>
  removeGaps(translate(key, params));

/** Describes a position relative to a nearby place: "3 km north-east of Kiel". */
const formatPositionFull = (type: string, params: Params): string =>
  formatDescription(`rv_locationtype_${type}`, params);
const formatPositionShort = (type: string, params: Params): string =>
  formatDescription(`rv_locationtype_${type}_short`, params);

/** The API describes a location either by its address or relative to a nearby place. */
export interface DescribedPlace {
  readonly locationDescription?: LocationDescription | null;
  readonly positionDescription?: PositionDescription | null;
}

function formatNearby(
  description: PositionDescription | null | undefined,
  isShort = false,
): string {
  const { params, type } = description ?? {};
  if (!type || !params || isEmpty(params)) return '';
  return isShort ? formatPositionShort(type, params) : formatPositionFull(type, params);
}

export const formatLocationOrPosition = (
  place: DescribedPlace | null | undefined,
  isShort = false,
): string =>
  [place?.locationDescription?.address, formatNearby(place?.positionDescription, isShort)].find(
    isValidString,
  ) ?? translate('cvl_unknown_location');

/** For device reports, where a missing description means that the position is unavailable. */
export function formatLocationOrFallbackToShortPosition(
  locationDescription: LocationDescription | null | undefined,
  positionDescription: PositionDescription | null | undefined,
): string {
  const address = locationDescription?.address;
  if (isString(address)) return address.trim();
  return formatNearby(positionDescription) || translate('mdx_position_unavailable');
}
