/*
 * Creates orders that fit the histories of the vehicles. `orderFactory` returns a function that
 * first settles type, day and state, then looks for a real drive to match and takes the vehicle,
 * destination and times from it. Drives that have been used are remembered across calls, so the
 * orders for one world should come from one factory, and the result for an index depends on the
 * calls before it. One order is special: it stays unsent for a vehicle that waits nearby.
 */
import { HOUR, iso, MINUTE, startOfDay } from '../core/clock.ts';
import type { Row } from '../core/collection.ts';
import { createRandom, cycle } from '../core/random.ts';
import { unitAt } from './history.ts';
import { durationBetween } from './journey.ts';
import { placeIn, type Stop } from './region.ts';
import type { Drive, World } from './world.ts';

const TYPES = ['DELIVERY', 'PICKUP', 'SERVICE'];
const PAST_STATES = ['COMPLETED', 'DEPARTED', 'REJECTED', 'CANCELLED', 'COMPLETED'];
const TODAYS_STATES = ['STARTED', 'ARRIVAL', 'ACCEPTED', 'READ', 'SUSPENDED'];
const FUTURE_STATES = ['UNSENT', 'SENT', 'RECEIVED', 'ACCEPTED'];
/** In these, the vehicle has not driven to the destination and is not about to. */
const IDLE_STATES = ['UNSENT', 'REJECTED', 'CANCELLED', 'SUSPENDED'];

const TASKS: Readonly<Record<string, string>> = {
  DELIVERY: '12 Paletten, Hebebühne nötig',
  PICKUP: 'Retouren mitnehmen',
  SERVICE: 'Wartung der Kühlung',
};

const HALF_HOUR = 30 * MINUTE;

function stateOf(index: number, day: number, type: string): string {
  const states = day < 0 ? PAST_STATES : day > 0 ? FUTURE_STATES : TODAYS_STATES;
  // Today's orders are eight apart in `createOrders`, so their index is divided by eight to go
  // through the states one by one: 2, 10 and 18 give `STARTED`, `ARRIVAL` and `ACCEPTED`.
  const state = cycle(states, day ? index : Math.floor(index / 8));
  // These three carry the type in their name, as in `PICKUP_ARRIVAL`.
  return ['STARTED', 'ARRIVAL', 'DEPARTED'].includes(state) ? `${type}_${state}` : state;
}

/** Whether an order in that state can belong to the drive. */
function suits(state: string, drive: Drive, next: Drive | undefined, now: number): boolean {
  const { startTime, endTime } = drive;
  if (state.endsWith('_STARTED')) return startTime <= now && now < endTime;
  if (state.endsWith('_ARRIVAL')) {
    // The vehicle must stay for more than five minutes from now. Without a later drive, this is
    // false as well.
    const isUnloading = next !== undefined && now + 5 * MINUTE < next.startTime;
    // At 12:00, a drive that ended at 11:40 fits if the next one starts at 12:10, but not if it
    // starts at 12:03.
    return now - HALF_HOUR < endTime && endTime <= now && isUnloading;
  }
  // For the other states the drive is still ahead, starting in between one minute and one hour.
  return now + MINUTE < startTime && startTime < now + HOUR;
}

/** The order that can be watched from sending to completion: a vehicle waits for it nearby. */
const WATCHED = 12;

function findWatched({ vehicles, now }: World) {
  // A fleet of fewer than 54 units has no such vehicle, and the order is then an ordinary one.
  const unit = vehicles.find(({ oddity }) => oddity === 'onCall');
  if (!unit) return undefined;
  const { site } = unitAt(unit, now);
  const places = site.town.streets.map((street) => placeIn(site.town, street, 1));
  // The longest drive within the town comes first, which leaves the most time to watch.
  const [to] = places.sort((a, b) => durationBetween(site, b) - durationBetween(site, a));
  return to && { unit, to: { ...to, addressId: '' } };
}

const destinationOf = ({ addressId, street, house, town, position }: Stop): Row => ({
  addressId,
  street: `${street.name} ${house}`,
  zip: town.zip,
  city: town.name,
  countryCode: 'DE',
  federalState: '',
  mapcode: '',
  position,
});

/**
 * Returns a function that creates an order for a day, where 0 is today. One that is past or under way
 * belongs to a vehicle that drove there.
 */
export function orderFactory(world: World) {
  const { vehicles, sites, now, seed } = world;
  // Units without a driver have an empty `driverId` and are left out.
  const crews = world.ordinary.filter(({ driverId }) => driverId);
  const served = new Set<Drive>();

  const findDrive = (index: number, day: number, state: string) => {
    const [begin, end] = [startOfDay(now, day), startOfDay(now, day + 1)];
    // Begins with a different crew for each index and then tries all others: with three crews,
    // index 7 tries 1, 2 and 0.
    for (const offset of crews.keys()) {
      const unit = cycle(crews, index + offset);
      const drive = unit.drives.find((it, number, drives) => {
        if (served.has(it)) return false;
        if (day === 0) return suits(state, it, drives[number + 1], now);
        // On a past day, the drive must have ended on that day.
        return begin <= it.endTime && it.endTime < end;
      });
      if (!drive) continue;
      served.add(drive);
      return { unit, drive };
    }
    return undefined;
  };

  return (index: number, plannedDay: number): Row => {
    // Each order has its own random stream, so its draws do not depend on how many orders were
    // made before.
    const random = createRandom(seed + index);
    const watched = index === WATCHED ? findWatched(world) : undefined;
    const day = watched ? 0 : plannedDay;
    const type = cycle(TYPES, index);
    const state = watched ? 'UNSENT' : stateOf(index, day, type);
    const isIdle = day > 0 || IDLE_STATES.includes(state);
    const service = isIdle ? undefined : findDrive(index, day, state);
    const { unit, to } = watched ?? {
      unit: service?.unit ?? cycle(crews.length ? crews : vehicles, index),
      to: service?.drive.to ?? random.pick(sites),
    };
    const { startTime: departure, endTime: arrival } = service?.drive ?? {};
    // The latest event that has already happened: the arrival, or else the departure.
    const lastChange = [arrival, departure].find((time) => time && time <= now);

    const [begin, end] = [startOfDay(now, day), startOfDay(now, day + 1)];
    const isExecutionTimeSet = index % 4 !== 3;
    const due = watched ? now + HALF_HOUR : arrival;
    // Counts in half hours. An arrival at 10:10 is planned for 09:30, 10:00 or 10:30, so vehicles
    // come early or late. Without a drive, the time is between 07:00 and 17:00.
    const halfHours = due
      ? Math.round(due / HALF_HOUR + random.between(-1, 1))
      : begin / HALF_HOUR + random.whole(14, 34);
    // Keeps the time within the day, at 23:30 at the latest, even if the shift above crosses
    // midnight.
    const planned = Math.min(Math.max(begin, halfHours * HALF_HOUR), end - HALF_HOUR);
    return {
      orderId: `o${index + 1}`,
      number: `A-${1001 + index}`,
      orderType: `${type}_ORDER`,
      // A small fleet may lack a vehicle for it.
      currentState: isIdle || service ? state : 'CANCELLED',
      ...(state === 'UNSENT' && index % 3 ? {} : { objectId: unit.objectId }),
      description: index % 4 === 2 ? '' : TASKS[type],
      contact: { name: index % 2 ? 'Frau Brömse' : '', phone: index % 2 ? '+49 (0)431 5550' : '' },
      destinationAddress: destinationOf(to),
      executionDateTime: iso(isExecutionTimeSet ? planned : begin),
      isExecutionTimeSet,
      ...(isExecutionTimeSet ? { arrivalTolerance: cycle([0, 15, 30, 60, 120], index) } : {}),
      ...(arrival && day === 0 ? { estimatedTimeOfArrival: iso(arrival) } : {}),
      ...(arrival && arrival <= now ? { timeOfArrival: iso(arrival) } : {}),
      estimatedWorkDuration: 'PT30M',
      lastModifiedTime: iso(lastChange ?? now - random.between(0, 20) * MINUTE),
    };
  };
}

/** Creates orders for the last two days, today and the next five days. */
export function createOrders(world: World): Row[] {
  const { vehicles, sizes } = world;
  // Without vehicles there are no orders, even if a number is requested, as each one needs a unit.
  // The limit of 900 applies only to the default.
  const length = vehicles.length && (sizes.orders ?? Math.min(vehicles.length, 900));
  const create = orderFactory(world);
  // Index 0 is for the day before yesterday, 2 for today and 7 for the fifth day ahead; 8 starts
  // over.
  return Array.from({ length }, (_, index) => create(index, (index % 8) - 2));
}
