import { distance, type Position } from '../world/geometry.ts';
import {
  addressText,
  HOUSES_PER_STREET,
  type Place,
  placeIn,
  type Town,
  towns,
} from '../world/region.ts';

interface Address {
  freeformAddress: string;
  country: string;
  countryCode: string;
  countrySubdivision: string;
  localName: string;
  municipality: string;
  postalCode: string;
  streetName?: string;
  streetNumber?: string;
}

const townAddress = ({ name, zip }: Town, language: string): Address => ({
  freeformAddress: `${zip} ${name}`,
  country: new Intl.DisplayNames(language, { type: 'region' }).of('DE') ?? 'DE',
  countryCode: 'DE',
  countrySubdivision: name === 'Hamburg' ? 'Hamburg' : 'Schleswig-Holstein',
  localName: name,
  municipality: name,
  postalCode: zip,
});

const placeAddress = (place: Place, language: string): Address => ({
  ...townAddress(place.town, language),
  freeformAddress: addressText(place),
  streetName: place.street.name,
  streetNumber: String(place.house),
});

const wire = ({ latitude, longitude }: Position) => ({ lat: latitude, lon: longitude });

/** Finds the towns and streets that match every word. A short number is taken as a house number. */
export function findPlaces(text: string, limit: number, language: string) {
  const words = text
    .toLowerCase()
    .split(/[\s,]+/)
    .filter(Boolean);
  const house = Number(words.find((word) => /^\d{1,3}$/.test(word)) ?? 1);
  const names = words.filter((word) => !/^\d{1,3}$/.test(word));
  const isFound = (name: string) => names.every((word) => name.toLowerCase().includes(word));
  if (!names.length) return [];

  const found = towns.flatMap((town) => [
    ...(isFound(`${town.zip} ${town.name}`)
      ? [{ position: town.position, address: townAddress(town, language) }]
      : []),
    ...town.streets
      .filter((street) => isFound(`${street.name} ${town.zip} ${town.name}`))
      .map((street) => placeIn(town, street, Math.min(1, (house - 1) / HOUSES_PER_STREET)))
      .map((place) => ({ position: place.position, address: placeAddress(place, language) })),
  ]);
  return found.slice(0, limit).map(({ position, address }, index) => ({
    id: `r${index + 1}`,
    score: 10 - index / 10,
    position: wire(position),
    address,
  }));
}

/** Reverse geocoding. Returns `undefined` if no town is nearby. */
export function nearestPlace(position: Position): Place | undefined {
  const houses = towns
    .filter((town) => distance(town.position, position) < 6000)
    .flatMap((town) =>
      town.streets.flatMap((street) =>
        [0.1, 0.3, 0.5, 0.7, 0.9].map((share) => placeIn(town, street, share)),
      ),
    );
  return houses.sort((a, b) => distance(a.position, position) - distance(b.position, position))[0];
}

export const findAddress = (position: Position, language: string): Address[] => {
  const place = nearestPlace(position);
  return place ? [placeAddress(place, language)] : [];
};

/** Every town has two stations. */
export function chargingStations(topLeft: Position, bottomRight: Position, limit: number) {
  return towns
    .flatMap((town) => town.streets.slice(0, 2).map((street) => placeIn(town, street, 0.6)))
    .filter(
      ({ position: { latitude, longitude } }) =>
        latitude <= topLeft.latitude &&
        latitude >= bottomRight.latitude &&
        longitude >= topLeft.longitude &&
        longitude <= bottomRight.longitude,
    )
    .slice(0, limit)
    .map((place, index) => ({
      id: `charging-${place.town.name}-${place.street.name}`,
      score: 1 - index / 1000,
      position: wire(place.position),
      address: placeAddress(place, 'en-GB'),
    }));
}
