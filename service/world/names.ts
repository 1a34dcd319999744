/**
 * Holds the fixed lists from which the demo world is put together: sites, people, vehicle and
 * asset models, and colours. Other code steps through most of them by index and starts again at
 * the end, so the order of the entries and the length of a list shape the world. The first three
 * sites must stay the depots, because `createUnit` picks homes by position. Moving an entry of
 * `KINDS` changes which unit has which model, and events that name a unit by id then hit a
 * different one.
 */
export type SiteGroup = 'Kunden' | 'Depots' | 'Werkstätten';

/** Customers, depots and workshops of the demo company. */
export const SITES: readonly (readonly [name1: string, name2: string, group: SiteGroup])[] = [
  ['Nordküste Logistik', 'Zentrale', 'Depots'],
  ['Nordküste Logistik', 'Depot Süd', 'Depots'],
  ['Nordküste Logistik', 'Depot West', 'Depots'],
  ['Bäckerei Möller', '', 'Kunden'],
  ['Baustoffe Petersen', 'Lager 2', 'Kunden'],
  ['Nutzfahrzeuge Carstens', '', 'Werkstätten'],
  ['Gärtnerei Sörensen', 'Gewächshaus', 'Kunden'],
  ['Klinikum am Park', 'Wareneingang, Tor C', 'Kunden'],
  ['Fischfeinkost Jürgensen', '', 'Kunden'],
  ['Reifendienst Thomsen', '', 'Werkstätten'],
  ['Möbelhaus Brömse', 'Auslieferung', 'Kunden'],
  ['Molkerei Ostholstein', '', 'Kunden'],
  ['Tischlerei Åkesson', '', 'Kunden'],
  ['Getränke Hansen & Söhne', 'Leergut', 'Kunden'],
  ['Stadtwerke', 'Betriebshof', 'Kunden'],
  ['Druckerei Wagner', '', 'Kunden'],
];

// biome-ignore format: one per line would be too long
export const FIRST_NAMES: readonly string[] = [
  'Jürgen', 'Anna', 'Sören', 'Marie-Luise', 'Łukasz', 'Katrin', 'Ömer', 'Björn', 'Svetlana',
  'Thomas', 'Zoë', 'Hauke', 'Beate', 'Mohammed', 'Inga', 'Piotr', 'Renate', 'Tjark', 'Aylin',
  'Detlef', 'Silke', 'Ivo', 'Gesa', 'Holger', 'Fatma', 'Lars', 'Ulrike', 'Nils', 'Dörte',
];

// biome-ignore format: one per line would be too long
export const LAST_NAMES: readonly string[] = [
  'Möller', 'Petersen', 'von der Heide-Hansen', 'Nowak', 'Yıldız', 'Groß', 'Jürgensen',
  'Schröder', 'Kowalczyk', 'Lorenzen', 'Ivanova', 'Brandt', 'Thießen', 'Öztürk', 'Clausen',
  'Paulsen', 'Weiß', 'Andresen', 'Kühl', 'Matthiesen', 'Özdemir', 'Sievers', 'Boysen',
  'Wulff', 'Rohde', 'Ahrens', 'Dünnebier',
];

/**
 * `createWorld` treats only `VEHICLE` as a vehicle that can have a driver, and only `TRAILER` can
 * be coupled.
 */
type ObjectClass = 'VEHICLE' | 'TRAILER' | 'MACHINERY' | 'EQUIPMENT' | 'GENERIC';

/** A vehicle or asset model: picture type, German label, tracking device and wheels per axle. */
export interface Kind {
  type: string;
  /**
   * More than a display text: `couple` finds the pulling vehicles by `Lkw` and `Sattelzug`, and
   * `createDrivers` recognises cars by their labels. A changed label must be changed there too.
   */
  label: string;
  objectClass: ObjectClass;
  device: string;
  fuel: 'DIESEL' | 'PETROL' | 'ELECTRIC' | 'HYBRID_PETROL' | 'UNKNOWN';
  /** Litres. */
  tank: number;
  /**
   * One number per axle, so `[2, 4, 4]` is three axles with ten wheels. It is empty for assets
   * without wheel data.
   */
  wheels: readonly number[];
}

/**
 * Electric vehicles pass a tank of 0.
 */
const vehicle = (
  type: string,
  label: string,
  device: string,
  fuel: Kind['fuel'],
  tank: number,
  wheels: readonly number[],
): Kind => ({ type, label, objectClass: 'VEHICLE', device, fuel, tank, wheels });

/**
 * Assets have no fuel of their own, hence `UNKNOWN` and an empty tank.
 */
const asset = (
  type: string,
  label: string,
  objectClass: ObjectClass,
  device: string,
  wheels: readonly number[] = [],
): Kind => ({ type, label, objectClass, device, fuel: 'UNKNOWN', tank: 0, wheels });

/** A repeating pattern of eleven vehicles and four assets. */
export const KINDS: readonly Kind[] = [
  vehicle('truck', 'Lkw', 'MERVANTH', 'DIESEL', 400, [2, 4, 4]),
  vehicle('van', 'Transporter', 'VORLA', 'DIESEL', 80, [2, 2]),
  asset('trailer', 'Auflieger', 'TRAILER', 'TPMSASSET', [2, 2, 2]),
  vehicle('heavy_truck', 'Sattelzug', 'CORMISTA', 'DIESEL', 600, [2, 4]),
  vehicle('car', 'Pkw', 'OSTIRA', 'ELECTRIC', 0, [2, 2]),
  vehicle('sprinter', 'Kastenwagen', 'VORLA', 'DIESEL', 75, [2, 2]),
  asset('excavator', 'Bagger', 'MACHINERY', 'NIVOLA'),
  vehicle('tanker_truck', 'Tankwagen', 'FENDRAK', 'DIESEL', 450, [2, 4, 2]),
  vehicle('pickup', 'Pritsche', 'VORLA', 'PETROL', 70, [2, 2]),
  vehicle('truck', 'Kühlwagen', 'MERVANTH', 'DIESEL', 380, [2, 4]),
  asset('truck_trailer', 'Anhänger', 'TRAILER', 'TPMSASSET', [2, 2]),
  vehicle('bus', 'Bus', 'FENDRAK', 'DIESEL', 300, [2, 4, 2]),
  vehicle('car_station_wagon', 'Kombi', 'OSTIRA', 'HYBRID_PETROL', 45, [2, 2]),
  vehicle('multivan', 'Servicewagen', 'NIVOLA', 'ELECTRIC', 0, [2, 2]),
  asset('boom_lift', 'Arbeitsbühne', 'EQUIPMENT', 'ZARNEK'),
];

/**
 * White is listed twice, so a random pick gives it in two of nine cases.
 */
export const COLORS: readonly string[] = [
  'white',
  'blue',
  'white',
  'red',
  'grey',
  'green',
  'yellow',
  'black',
  'orange',
];
