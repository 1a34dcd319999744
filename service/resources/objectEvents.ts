import * as v from 'valibot';
import { iso, MINUTE } from '../core/clock.ts';
import type { Row } from '../core/collection.ts';
import { equals, within } from '../core/query.ts';
import { createRandom, type Random } from '../core/random.ts';
import { action, type Call, defineResource, found, write } from '../core/resource.ts';
import type { Store } from '../core/store.ts';
import { AREAS, type Crossing, crossingsOn } from '../world/areas.ts';
import { createEvent, EVENT_KINDS } from '../world/events.ts';
import { drivesOf, unitAt } from '../world/history.ts';
import { createOrders } from '../world/orders.ts';
import { areaEvent, openEvent, orderEventMessage, raiseEvent } from '../world/reports.ts';
import type { World } from '../world/world.ts';

const READ = ['notifications', 'viewMessage'];

const MOST = 1500;
const KINDS = AREAS.length + 1 + EVENT_KINDS.length;

/** When vehicles last entered, or in the case of every other area left, the area. Latest first. */
function findCrossings({ ordinary, now }: World): Crossing[][] {
  const crossings = ordinary
    .slice(0, 25)
    .flatMap((unit) =>
      drivesOf(unit, now)
        .slice(-10)
        .flatMap((drive) => crossingsOn(unit, drive)),
    )
    .filter(({ time }) => time < now)
    .sort((a, b) => b.time - a.time);
  return AREAS.map((area, index) =>
    crossings.filter((it) => it.area === area && it.isEntry === (index % 2 === 0)),
  );
}

/** An order's vehicle has set off or arrived. Those that are under way come first. */
function createOrderEvents(world: World): Row[] {
  const { now, units } = world;
  const events = createOrders(world).flatMap((order) => {
    const { currentState, objectId, orderType, timeOfArrival } = order;
    const unit = units.find((candidate) => candidate.objectId === objectId);
    const isStarted = String(currentState).endsWith('_STARTED');
    if (!unit || !(isStarted || timeOfArrival)) return [];
    const state = isStarted ? currentState : String(orderType).replace('ORDER', 'ARRIVAL');
    const time = isStarted ? unitAt(unit, now).since : Date.parse(String(timeOfArrival));
    const message = orderEventMessage({ ...order, currentState: state });
    return { isStarted, event: openEvent(unit, 'MESSAGE', message, time) };
  });
  return events.sort((a, b) => Number(b.isStarted) - Number(a.isStarted)).map((it) => it.event);
}

/** The first event of each kind is recent and open; later ones may have been handled. */
function createEvents(world: World): Row[] {
  const { units, sizes, now, seed } = world;
  const length = units.length && (sizes.events ?? Math.min(units.length, MOST));
  const crossings = findCrossings(world);
  const orderEvents = createOrderEvents(world);

  const create = (index: number, time: number, random: Random): Row => {
    const kind = index % KINDS;
    const orderEvent =
      kind === AREAS.length && orderEvents[Math.floor(index / KINDS) % orderEvents.length];
    const candidates = crossings[kind] ?? [];
    // The latest one before that time, or else the oldest.
    const [crossing] = candidates.splice(
      candidates.findIndex((it) => it.time <= time),
      1,
    );
    if (crossing) return areaEvent(crossing);
    return orderEvent || createEvent(Math.max(0, kind - AREAS.length - 1), world, time, random);
  };

  return Array.from({ length }, (_, index) => {
    const random = createRandom(seed + index);
    const isFirst = index < KINDS;
    const age = isFirst ? 5 + index * 11 : random.between(10, (index % 3 ? 8 : 0.3) * 24 * 60);
    const resolved = !isFirst && index % 4 === 3;
    const acknowledged = resolved || (!isFirst && index % 5 === 2);
    const handled = { time: iso(now - 5 * MINUTE), userId: 'u2' };
    return {
      ...create(index, now - age * MINUTE, random),
      eventId: String(7001 + index),
      ...(acknowledged
        ? { acknowledged, acknowledgement: handled, controlFlags: ['resolveEvent'] }
        : {}),
      ...(resolved ? { resolved, resolution: handled, controlFlags: [] } : {}),
      ...(index % 7 === 0 ? { repeatCount: 3 } : {}),
    };
  });
}

/** Raises the other kinds of events in turn. */
function raiseEvents(store: Store): void {
  const { timeline, world } = store;
  if (!world.units.length) return;
  const random = world.randomFor('events');
  let raised = 0;
  timeline.every(MINUTE, () => {
    raiseEvent(store, createEvent(raised, world, timeline.now(), random));
    raised += 1;
  });
}

const handled = ({ user }: Call) => ({ time: iso(Date.now()), userId: user.userId });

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
