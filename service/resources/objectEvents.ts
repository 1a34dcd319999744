/*
 * Creates a history of events, raises new ones while the simulation runs, and lets users
 * acknowledge or resolve them. The history mixes events taken from the vehicles' drives and orders
 * with generated ones, so that it agrees with the other resources where it can. `acknowledge` and
 * `resolve` do the patching for both the single routes and the bulk routes. An event's
 * `controlFlags` follow its state: `resolveEvent` remains after acknowledging, and nothing remains
 * after resolving.
 */
import * as v from 'valibot';
import { HOUR, iso, MINUTE, SECOND } from '../core/clock.ts';
import type { Row } from '../core/collection.ts';
import { equals, within } from '../core/query.ts';
import { createRandom } from '../core/random.ts';
import { action, type Call, defineResource, found, write } from '../core/resource.ts';
import type { Store } from '../core/store.ts';
import { AREAS, crossingsOn } from '../world/areas.ts';
import { createDrivingEvent, createEvent, EVENT_KINDS } from '../world/events.ts';
import { drivesOf } from '../world/history.ts';
import { createOrders } from '../world/orders.ts';
import { areaEvent, openEvent, orderEventMessage, raiseEvent } from '../world/reports.ts';
import type { World } from '../world/world.ts';

const READ = ['notifications', 'viewMessage'];

/**
 * Limits the number of events only when `sizes.events` is not set; otherwise there is one event
 * per unit up to this number.
 */
const MOST = 1500;

/** For each area, when vehicles entered or left it. */
function createAreaEvents({ ordinary, now }: World): Row[][] {
  // Looks at no more than 25 units and the last ten drives of each, which bounds the work.
  // Crossings that still lie ahead of the world's time are dropped below.
  const crossings = ordinary
    .slice(0, 25)
    .flatMap((unit) =>
      drivesOf(unit, now)
        .slice(-10)
        .flatMap((drive) => crossingsOn(unit, drive)),
    )
    .filter(({ time }) => time < now);
  return AREAS.map((area) => crossings.filter((it) => it.area === area).map(areaEvent));
}

/** When vehicles arrived with an order. */
function createOrderEvents(world: World): Row[] {
  return createOrders(world).flatMap((order) => {
    const unit = world.units.find(({ objectId }) => objectId === order.objectId);
    if (!unit || !order.timeOfArrival) return [];
    // Turns PICKUP_ORDER into PICKUP_ARRIVAL, for example, so the message reports the arrival
    // instead of the order's stored state.
    const currentState = String(order.orderType).replace('ORDER', 'ARRIVAL');
    const message = orderEventMessage({ ...order, currentState });
    // A second later, the vehicle stands.
    const time = Date.parse(String(order.timeOfArrival)) + SECOND;
    return [openEvent(unit, 'MESSAGE', message, time)];
  });
}

/** The first event of each kind is recent and open; later ones may have been handled. */
function createEvents(world: World): Row[] {
  const { units, sizes, now, seed } = world;
  // Without units the length is 0, even if `sizes.events` asks for more, as an event needs a unit.
  const length = units.length && (sizes.events ?? Math.min(units.length, MOST));
  // One list per area, then one for the orders, each sorted with the newest event first.
  const fromDrives = [...createAreaEvents(world), createOrderEvents(world)].map((events) =>
    events.sort((a, b) => String(b.eventTime).localeCompare(String(a.eventTime))),
  );
  const kinds = fromDrives.length + EVENT_KINDS.length;

  return Array.from({ length }, (_, index) => {
    const random = createRandom(seed + index);
    const isFirst = index < kinds;
    // The first events are 11 minutes apart, so index 3 is 5 + 33 = 38 minutes old. Later ones are
    // between 10 minutes and 8 days old, or at most 432 minutes when the index is divisible by 3.
    const age = isFirst ? 5 + index * 11 : random.between(10, (index % 3 ? 8 : 0.3) * 24 * 60);
    const kind = index % kinds;
    // The kinds take turns, and each full round moves one place down the lists: index `kinds + 2`
    // takes the second event of list 2. When a list has run out, `Math.abs` keeps the number for
    // `createEvent` from being negative: with six lists, kind 4 passes 2.
    const event =
      fromDrives[kind]?.[Math.floor(index / kinds)] ??
      createEvent(Math.abs(kind - fromDrives.length), world, now - age * MINUTE, random);
    const resolved = !isFirst && index % 4 === 3;
    // A resolved event also counts as acknowledged, so both sets of fields are written below; the
    // later spread then empties `controlFlags`.
    const acknowledged = resolved || (!isFirst && index % 5 === 2);
    // Handling takes place five minutes after the event, but no later than the world's time.
    const time = Math.min(now, Date.parse(String(event.eventTime)) + 5 * MINUTE);
    const handled = { time: iso(time), userId: 'u2' };
    return {
      ...event,
      eventId: String(7001 + index),
      ...(acknowledged
        ? { acknowledged, acknowledgement: handled, controlFlags: ['resolveEvent'] }
        : {}),
      ...(resolved ? { resolved, resolution: handled, controlFlags: [] } : {}),
      ...(index % 7 === 0 ? { repeatCount: 3 } : {}),
    };
  });
}

/** Raises each of the rarer kinds once an hour. */
function raiseEvents(store: Store): void {
  const { timeline, world } = store;
  if (!world.units.length) return;
  const random = world.randomFor('events');
  let raised = 0;
  // Spreads the kinds evenly over the hour. `raised` is not reset, so it grows beyond the number
  // of kinds.
  timeline.every(HOUR / EVENT_KINDS.length, () => {
    raiseEvent(store, createEvent(raised, world, timeline.now(), random));
    raised += 1;
  });
  timeline.every(2 * MINUTE, () => {
    const event = createDrivingEvent(world, timeline.now(), random);
    if (event) raiseEvent(store, event);
  });
}

const handled = ({ user }: Call) => ({ time: iso(Date.now()), userId: user.userId });

/**
 * Acknowledging an event that is already resolved must not offer resolving again, hence the empty
 * flags in that case.
 */
const acknowledge = (call: Call, event: Row): Row | undefined =>
  call.records.patch(String(event.eventId), {
    acknowledged: true,
    acknowledgement: handled(call),
    controlFlags: event.resolved ? [] : ['resolveEvent'],
  });

const resolve = (call: Call, event: Row): Row | undefined =>
  call.records.patch(String(event.eventId), {
    acknowledged: true,
    resolved: true,
    resolution: handled(call),
    controlFlags: [],
  });

const wholeEvents = v.array(v.looseObject({ eventId: v.string() }));

/**
 * Builds a bulk route. Just the id of each event sent is used, and the stored event is what gets
 * changed; ids without a stored event are skipped, so the rest still goes through.
 */
const each = (change: typeof resolve) =>
  write(READ, wholeEvents, (call, events) =>
    events.flatMap(({ eventId }) => {
      const event = call.records.get(eventId);
      return event ? [change(call, event)] : [];
    }),
  );

export const objectEvents = defineResource({
  name: 'objectEvents',
  key: 'eventId',
  permissions: READ,
  stamp: (time) => ({ lastModified: iso(time) }),
  filters: {
    'eventTime-interval': within('eventTime'),
    resolved: equals('resolved'),
    objectId: equals('objectId'),
    // One value may name several types, separated by commas. `Object` lets an event without a
    // message pass through as one without a type, which matches nothing.
    messageType(values) {
      const types = values.flatMap((value) => value.split(','));
      return ({ eventMessage }) => types.includes(Object(eventMessage).type);
    },
  },
  records: createEvents,
  simulate: raiseEvents,
  routes: {
    'POST /:id/acknowledge': action(READ, (call) => acknowledge(call, found(call))),
    'POST /:id/resolve': action(READ, (call) => resolve(call, found(call))),
    'POST /acknowledge': each(acknowledge),
    'POST /resolve': each(resolve),
  },
});
