import type { Row } from '../core/collection.ts';
import { cycle, type Random } from '../core/random.ts';
import { addressText, townNamed } from './region.ts';
import { openEvent, orderEventMessage } from './reports.ts';
import { parkingSpot, type Unit, type World } from './world.ts';

interface EventKind {
  level: string;
  /** The text for each message type is in the translations. */
  message: Row;
  /** By default, or if the fleet lacks it, any vehicle. */
  objectId?: string;
  /** Overrides the unit's current position. */
  place?(unit: Unit): Row;
}

const ENTER = '50000428';
const LEAVE = '50000429';

function areaEvent(type: string, areaId: string, area: string, townName: string): EventKind {
  const { position, zip, name } = townNamed(townName);
  return {
    level: type === ENTER ? 'NOTICE' : 'WARNING',
    message: { type, params: { areaId, area } },
    place: () => ({ position, locationDescription: { address: `${zip} ${name}` } }),
  };
}

const atAddress = (unit: Unit): Row => ({
  addressId: unit.site.addressId,
  position: parkingSpot(unit),
  locationDescription: { address: addressText(unit.site) },
});

const nowhere = (): Row => ({
  position: undefined,
  positionTime: undefined,
  locationDescription: undefined,
});

export const EVENT_KINDS: readonly EventKind[] = [
  areaEvent(ENTER, 'r1', 'Hafen Kiel', 'Kiel'),
  areaEvent(LEAVE, 'r2', 'Umweltzone Hamburg', 'Hamburg'),
  areaEvent(ENTER, 'r3', 'Gewerbepark Neumünster', 'Neumünster'),
  areaEvent(LEAVE, 'r4', 'Trasse Lübeck–Eutin', 'Eutin'),
  {
    level: 'MESSAGE',
    message: orderEventMessage({
      orderId: 'o3',
      number: 'A-1003',
      currentState: 'SERVICE_STARTED',
    }),
    objectId: '1004',
  },
  {
    level: 'ALARM1',
    message: { type: '80001090', params: {} },
    objectId: '1007',
    place: atAddress,
  },
  { level: 'WARNING', message: { type: '80002110', params: {} }, objectId: '1014', place: nowhere },
  {
    level: 'ALARM2',
    message: {
      type: '80001093',
      params: { axle: '1', wheel: 'L1', issue: 'rv_tpms_issue_low_pressure' },
    },
    objectId: '1003',
  },
  { level: 'ALARM3', message: { type: '61100532', params: {} } },
  {
    level: 'WARNING',
    message: { type: '1', text: 'Laderaum {$degrees} °C zu warm', params: { degrees: '4' } },
    objectId: '1010',
  },
  {
    level: 'NOTICE',
    message: {
      type: '80001020',
      params: {
        de: 'Die Hauptuntersuchung ist im nächsten Monat fällig',
        en: 'The general inspection is due next month',
        d: 'de',
      },
    },
    objectId: '1001',
  },
  { level: 'ALARM3', message: { type: '80000810', params: {} } },
  {
    level: 'WARNING',
    message: {
      type: '80001070',
      params: { drivername: 'Łukasz Yıldız', infringement: 'rv_infringement_level_minor' },
    },
    objectId: '1006',
  },
];

/** An open event of the kind that `number` selects. */
export function createEvent(number: number, world: World, time: number, random: Random): Row {
  const { level, message, objectId, place } = cycle(EVENT_KINDS, number);
  const named = objectId ? world.units.find((unit) => unit.objectId === objectId) : undefined;
  const unit = named ?? random.pick(world.vehicles);
  return { ...openEvent(unit, level, message, time), ...place?.(unit) };
}
