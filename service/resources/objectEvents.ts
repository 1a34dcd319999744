import * as v from 'valibot';
import { iso, MINUTE } from '../core/clock.ts';
import type { Row } from '../core/collection.ts';
import { equals, within } from '../core/query.ts';
import { createRandom } from '../core/random.ts';
import { action, type Call, defineResource, found, write } from '../core/resource.ts';
import type { Store } from '../core/store.ts';
import { createEvent, EVENT_KINDS } from '../world/events.ts';
import { raiseEvent } from '../world/reports.ts';
import type { World } from '../world/world.ts';

const READ = ['notifications', 'viewMessage'];

const MOST = 1500;

/** The first event of each kind is recent and open; later ones may have been handled. */
function createEvents(world: World): Row[] {
  const { units, sizes, now, seed } = world;
  const length = units.length && (sizes.events ?? Math.min(units.length, MOST));
  return Array.from({ length }, (_, index) => {
    const random = createRandom(seed + index);
    const isFirst = index < EVENT_KINDS.length;
    const age = isFirst ? 5 + index * 11 : random.between(10, (index % 3 ? 8 : 0.3) * 24 * 60);
    const resolved = !isFirst && index % 4 === 3;
    const acknowledged = resolved || (!isFirst && index % 5 === 2);
    const handled = { time: iso(now - 5 * MINUTE), userId: 'u2' };
    return {
      ...createEvent(index, world, now - age * MINUTE, random),
      eventId: String(7001 + index),
      ...(acknowledged
        ? { acknowledged, acknowledgement: handled, controlFlags: ['resolveEvent'] }
        : {}),
      ...(resolved ? { resolved, resolution: handled, controlFlags: [] } : {}),
      ...(index % 7 === 0 ? { repeatCount: 3 } : {}),
    };
  });
}

/** Raises one event a minute, going through the kinds in turn. */
function raiseEvents(store: Store): void {
  const { world } = store;
  if (!world.units.length) return;
  const random = world.randomFor('events');
  let raised = 0;
  store.timeline.every(MINUTE, (rounds) => {
    // A long fast-forward raises each kind once.
    for (let left = Math.min(rounds, EVENT_KINDS.length); left > 0; left -= 1) {
      raiseEvent(store, createEvent(raised, world, Date.now(), random));
      raised += 1;
    }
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
