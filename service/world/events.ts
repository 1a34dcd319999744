/*
 * Makes events for the demo: the kinds of `EVENT_KINDS` in turn, and reports about the way a
 * vehicle is driven. Both creators choose a unit, have `openEvent` build the row and take all
 * chance from the `random` they are given. A kind can be tied to a certain unit and can replace
 * the place that the event reports.
 */
import type { Row } from '../core/collection.ts';
import { cycle, type Random } from '../core/random.ts';
import { unitAt } from './history.ts';
import { addressText } from './region.ts';
import { openEvent } from './reports.ts';
import { statusOf } from './status.ts';
import type { Unit, World } from './world.ts';

interface EventKind {
  level: string;
  /** The text for each message type is in the translations. */
  message: Row;
  /** By default, or if the fleet lacks it, any ordinary vehicle. */
  objectId?: string;
  /** Overrides the unit's position. */
  place?(unit: Unit, time: number): Row;
}

/**
 * During a drive, this is the address where the drive began, because that is what `unitAt` gives
 * as the site.
 */
function atAddress(unit: Unit, time: number): Row {
  const { site } = unitAt(unit, time);
  return { addressId: site.addressId, locationDescription: { address: addressText(site) } };
}

/**
 * The keys are present although their values are undefined. Only so do they overwrite the fields
 * of the event when `createEvent` spreads them over it.
 */
const nowhere = (): Row => ({
  position: undefined,
  positionTime: undefined,
  locationDescription: undefined,
});

/** The rarer events, apart from those of orders and areas. */
export const EVENT_KINDS: readonly EventKind[] = [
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
  // With eight kinds, number 8 selects the first one again.
  const { level, message, objectId, place } = cycle(EVENT_KINDS, number);
  // The ids are 1001 plus the unit's index, so they depend on the order of `KINDS`: `1010` has
  // index 9, the `Kühlwagen`, which fits a message about its hold. A fleet of five ends at `1005`
  // and lacks it.
  const named = objectId && world.units.find((unit) => unit.objectId === objectId);
  const unit = named || random.pick(world.ordinary.length ? world.ordinary : world.units);
  return { ...openEvent(unit, level, message, time), ...place?.(unit, time) };
}

const HARSH_BRAKING = '80000820';
const SHARP_CORNERING = '80000830';
const SPEEDING = '80000840';

/** One of the driving vehicles reports how it is driven. */
export function createDrivingEvent(world: World, time: number, random: Random): Row | undefined {
  const driving = world.ordinary.filter((unit) => unitAt(unit, time).drive);
  // At a time when no ordinary vehicle is on the road, there is nothing to report, and callers
  // must expect that.
  if (!driving.length) return undefined;
  const unit = random.pick(driving);
  // A missing speed becomes `NaN`, which is not above 80, so the choice then includes cornering.
  const isOnMotorway = Number(statusOf(unit, time).speed) > 80;
  const type = random.pick([HARSH_BRAKING, isOnMotorway ? SPEEDING : SHARP_CORNERING]);
  return openEvent(unit, 'NOTICE', { type, params: {} }, time);
}
