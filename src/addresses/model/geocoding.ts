import { buildSettings } from '@/core/buildSettings';
import { isNumber } from '@/core/numbers';
import { type Fields, getPath, isRecord } from '@/core/records';
import { combineStrings, isString, isValidString } from '@/core/strings';
import { getCurrentLocale } from '@/intl/model/dictionary';
import { http } from '@/server/model/http';
import type { Position } from '@/vocabulary/basics';
import { getPositionString, isValidPosition } from '@/vocabulary/positions';
import type { LocationAddress, MapLocation } from './locations';

const GEOCODER_TYPES = { FORWARD: 'geocode', REVERSE: 'reverseGeocode' } as const;
const IDX_SET = 'POI,PAD,Str,Xstr,Geo,Addr';
const LIMIT = 25;

const DECIMAL = /^\s*[+-]?(\d+\.?\d*|\.\d+)(e[+-]?\d+)?\s*$/i;

/** Reads "52.37, 4.89". A half-typed "52," is no position. */
function parsePosition(text: string): Position | undefined {
  const [latitude, longitude] = text
    .split(',')
    .map((part) => (DECIMAL.test(part) ? Number(part) : undefined));
  const position = { latitude, longitude };
  return isValidPosition(position) ? position : undefined;
}

const isLatLngSearchTerm = (text: string): boolean => parsePosition(text) !== undefined;

function getPositionFromResponsePosition(position: unknown): Position | undefined {
  if (isString(position)) return parsePosition(position);
  return isRecord(position) ? parsePosition(`${position.lat},${position.lon}`) : undefined;
}

function getAddress(address: unknown): LocationAddress {
  const parts: LocationAddress = Object.fromEntries(
    Object.entries(isRecord(address) ? address : {}).filter(([, part]) => isString(part)),
  );
  return { ...parts, municipality: parts.municipality?.split(',')[0] ?? '' };
}

/** Returns a list so that results without an id or a position can be dropped. */
function toLocations(result: Fields, getId: (position: Position) => unknown): MapLocation[] {
  const position = getPositionFromResponsePosition(result.position);
  const locationId = position && getId(position);
  if (!position || !isValidString(locationId)) return [];
  const address = getAddress(result.address);
  return [
    {
      address,
      formattedAddress: combineStrings([address.freeformAddress, address.country], ', '),
      locationId,
      position,
      ...(isNumber(result.dist) && { distance: result.dist }),
      ...(isNumber(result.score) && { score: result.score }),
    },
  ];
}

/** The results of a search service response; `listName` differs between its endpoints. */
function getResults(body: unknown, listName: string): Fields[] {
  const list = getPath(body, listName);
  return getPath(body, 'summary.numResults') && Array.isArray(list) ? list.filter(isRecord) : [];
}

export const getLocationsFromSearchResponse = (body: unknown): MapLocation[] =>
  getResults(body, 'results').flatMap((result) => toLocations(result, () => result.id));

async function fetchSearch(type: string, text: string, signal?: AbortSignal): Promise<unknown> {
  const key = encodeURIComponent(buildSettings.mapServiceKey);
  // The service supports every language of the app.
  const query = `idxSet=${IDX_SET}&key=${key}&limit=${LIMIT}&typeAhead=true&language=${getCurrentLocale()}`;
  const url = `${buildSettings.mapServiceUrl}/search/2/${type}/${encodeURIComponent(text)}.json?${query}`;
  return (await http.get(url, { isThirdParty: true, signal })).body;
}

/** Rejects if the request fails, so that callers can tell a failure from "nothing found". */
const forwardGeocode = async (text: string, signal?: AbortSignal): Promise<MapLocation[]> =>
  getLocationsFromSearchResponse(await fetchSearch(GEOCODER_TYPES.FORWARD, text, signal));

/** `text` is "latitude, longitude". Rejects if the request fails. */
async function reverseGeocode(text: string, signal?: AbortSignal): Promise<MapLocation[]> {
  const body = await fetchSearch(GEOCODER_TYPES.REVERSE, text, signal);
  return getResults(body, 'addresses').flatMap((result) =>
    toLocations(result, (position) => getPositionString(position, '-')),
  );
}

/** Looks up what the user typed, be it a place or coordinates. Rejects if the request fails. */
export const geocode = (text: string, signal?: AbortSignal): Promise<MapLocation[]> =>
  (isLatLngSearchTerm(text) ? reverseGeocode : forwardGeocode)(text, signal);
