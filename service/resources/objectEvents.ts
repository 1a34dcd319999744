import * as v from 'valibot';
import { DAY, iso, MINUTE } from '../core/clock.ts';
import type { Row } from '../core/collection.ts';
import { equals, within } from '../core/query.ts';
import { createRandom, cycle } from '../core/random.ts';
import { action, type Call, defineResource, found, write } from '../core/resource.ts';
import { addressText } from '../world/region.ts';
import { parkingSpot, type World } from '../world/world.ts';

const READ = ['notifications', 'viewMessage'];

/** The text for each message type is in the translations. */
const MESSAGES: readonly (readonly [level: string, message: Row])[] = [
  ['NOTICE', { type: '50000428', params: { areaId: 'r1', area: 'Hafen Kiel' } }],
  ['WARNING', { type: '50000429', params: { areaId: 'r2', area: 'Umweltzone Hamburg' } }],
  [
    'ALARM2',
    { type: '80001093', params: { axle: '1', wheel: 'L1', issue: 'rv_tpms_issue_low_pressure' } },
  ],
  ['ALARM3', { type: '61100532', params: {} }],
  [
    'MESSAGE',
    { type: '110000760', params: { orderId: 'o3', order: 'A-1003', state: 'rv_orderstate_102' } },
  ],
  ['ALARM1', { type: '80001090', params: {} }],
  ['WARNING', { type: '1', text: 'Laderaum {$degrees} °C zu warm', params: { degrees: '4' } }],
  [
    'NOTICE',
    {
      type: '80001020',
      params: {
        de: 'Die Hauptuntersuchung ist im nächsten Monat fällig',
        en: 'The general inspection is due next month',
        d: 'de',
      },
    },
  ],
];

const MOST = 1500;

function createEvents({ units, sizes, now, seed }: World): Row[] {
  const length = units.length && (sizes.events ?? Math.min(units.length, MOST));
  return Array.from({ length }, (_, index) => {
    const random = createRandom(seed + index);
    const unit = random.pick(units);
    const [level, eventMessage] = cycle(MESSAGES, index);
    const eventTime = iso(now - random.between(0, index % 3 ? 8 : 0.3) * DAY);
    const resolved = index % 4 === 3;
    const acknowledged = resolved || index % 5 === 2;
    const handled = { time: iso(now - 5 * MINUTE), userId: 'u2' };
    return {
      eventId: String(7001 + index),
      objectId: unit.objectId,
      eventTime,
      messageTime: eventTime,
      positionTime: eventTime,
      originalEventLevel: level,
      currentEventLevel: level,
      eventMessage,
      acknowledged,
      resolved,
      ...(acknowledged ? { acknowledgement: handled } : {}),
      ...(resolved ? { resolution: handled } : {}),
      controlFlags: [
        ...(acknowledged ? [] : ['acknowledgeEvent']),
        ...(resolved ? [] : ['resolveEvent']),
      ],
      position: parkingSpot(unit),
      locationDescription: { address: addressText(unit.site) },
      odometer: unit.odometer,
      ...(index % 7 === 0 ? { repeatCount: 3 } : {}),
    };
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
  routes: {
    'POST /:id/acknowledge': action(READ, (call) => acknowledge(call, found(call))),
    'POST /:id/resolve': action(READ, (call) => resolve(call, found(call))),
    'POST /acknowledge': each(acknowledge),
    'POST /resolve': each(resolve),
  },
});
