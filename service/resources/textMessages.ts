/*
 * Supplies the text messages between dispatchers and vehicles: generated ones at the start, new
 * ones through the send route. Generated rows are order reports followed by conversations, cut to
 * the requested number. Sending stores a message as SENT and schedules steps on the store's
 * timeline that mark it received, then read, and finally add a reply from the vehicle. Those steps
 * find the message again by its ID, so the ID has to exist before the steps are scheduled.
 */
import * as v from 'valibot';
import { DAY, HOUR, iso, MINUTE, SECOND } from '../core/clock.ts';
import type { Row } from '../core/collection.ts';
import { equals, select, within } from '../core/query.ts';
import { createRandom, cycle } from '../core/random.ts';
import { action, defineResource, found, write } from '../core/resource.ts';
import type { Store } from '../core/store.ts';
import { unitAt } from '../world/history.ts';
import { createOrders } from '../world/orders.ts';
import { findUnit, incomingMessage, messageTime, receiveMessage } from '../world/reports.ts';
import type { World } from '../world/world.ts';

const FROM_VEHICLE = [
  'Bin in 20 Minuten da.',
  'Stau auf der A 7, komme später.',
  'Kunde nicht da, was nun?',
  'Ware angenommen, zwei Paletten beschädigt. Bilder habe ich an die Zentrale geschickt, bitte noch vor Feierabend mit dem Lager klären.',
  'Tankkarte geht nicht 🤔',
  'Die Papiere fehlen noch.',
];
const TO_VEHICLE = [
  'Bitte danach nach Lübeck fahren.',
  'Tor 4 ist frei.',
  'Rückruf in der Zentrale, danke!',
  'Auftrag 4711 wurde storniert.',
  'Bitte die Leerpaletten mitnehmen.',
  'Wann bist du beim Kunden?',
  'Die Papiere liegen beim Pförtner.',
];
const REPLIES = ['Alles klar, wird gemacht.', 'Verstanden 👍', 'Geht in Ordnung, melde mich dann.'];
const STATUS_TEXTS = ['Beladen', 'Entladen', 'Leerfahrt'];

/** Generates one long conversation, many short ones, and some vehicles without messages. */
function createConversations({ vehicles, sizes, now, seed }: World): Row[] {
  // Caps the conversations at 2000 vehicles; the reports do not count towards this.
  const talkative = vehicles.slice(0, 2000);
  return talkative.flatMap((unit, position) => {
    const random = createRandom(seed + position);
    // The first vehicle gets 40 messages, and positions 3, 7, 11 and so on get none. A requested
    // total overrides this pattern.
    const usual = position % 4 === 3 ? 0 : position === 0 ? 40 : random.whole(1, 6);
    // A requested total is spread evenly.
    const count =
      sizes.messages === undefined
        ? usual
        : Math.ceil((sizes.messages - position) / talkative.length);
    // With 333 messages and 40 vehicles, positions 0 to 12 get 9 each and the other 27 get 8,
    // which adds up to 333. Positions beyond a small total get 0, because the quotient stays above
    // -1.
    return Array.from({ length: count }, (_, index) => {
      // Each message falls at a random point in its own slot of the last 6.9 days, so times rise
      // with the index. With four messages, the first is between 5.175 and 6.9 days old.
      const time = now - ((count - index - random.between(0, 1)) / count) * 6.9 * DAY;
      const isStatus = random.chance(0.15);
      // Status messages come from the vehicle only. The second draw is skipped for them, so
      // changing this order shifts the random values that follow.
      const isFromVehicle = isStatus || random.chance(0.55);
      // Anything older than twelve hours counts as read; of the newer messages, about half do.
      const isRead = now - time > 0.5 * DAY || random.chance(0.5);
      const vehicle = {
        type: 'UNIT',
        objectId: unit.objectId,
        driverId: unit.driverId || undefined,
      };
      const dispatcher = { type: 'DISPATCHER', userId: random.pick(['u1', 'u2']) };
      // An unread message to a vehicle stays SENT without an acknowledgeTime. The read time is
      // seven minutes after creation but capped at now, so a fresh message is not read in the
      // future.
      return {
        textMessageId: `m${position + 1}-${index + 1}`,
        type: isStatus ? 'TEXT_STATUS' : 'TEXT',
        status: isRead ? 'READ' : isFromVehicle ? 'RECEIVED' : 'SENT',
        text: isStatus ? '' : cycle(isFromVehicle ? FROM_VEHICLE : TO_VEHICLE, position + index),
        ...(isStatus ? { statusText: random.pick(STATUS_TEXTS) } : {}),
        sender: isFromVehicle ? vehicle : dispatcher,
        receiver: isFromVehicle ? dispatcher : vehicle,
        creationTime: iso(time),
        ...(isRead || isFromVehicle ? { acknowledgeTime: iso(time) } : {}),
        ...(isRead ? { readTime: iso(Math.min(now, time + 7 * MINUTE)) } : {}),
        lastModifiedTime: iso(Math.min(now, time + 7 * MINUTE)),
        tripMode: 'BUSINESS',
      };
    });
  });
}

/** Reports on a finished order, on one that is under way, and on one that was deleted. */
function createOrderReports(world: World): Row[] {
  // Takes the first and third orders and skips the second. With fewer orders these are undefined,
  // and the reports that depend on them drop out below.
  const [finished, , started] = createOrders(world);
  const unitOf = (order?: Row) =>
    world.vehicles.find(({ objectId }) => objectId === order?.objectId);
  const driving = unitOf(started);
  // The start of the vehicle's current state serves as the departure, so the acceptance report can
  // be placed five minutes before it.
  const departure = driving ? unitAt(driving, world.now).since : world.now;
  const reports = [
    [finished, 'Erledigt', Date.parse(String(finished?.timeOfArrival)) + 4 * MINUTE],
    [started, 'Angenommen', departure - 5 * MINUTE],
    [started, 'Unterwegs', departure],
    [{ ...started, orderId: 'gone' }, 'Abgelehnt', world.now - 50 * HOUR],
  ] as const;
  // A report without a matching vehicle or with an unparsable time is left out. The index counts
  // dropped entries too, so the remaining IDs keep their numbers.
  return reports.flatMap(([order, statusText, time], index) => {
    const unit = unitOf(order);
    if (!unit || Number.isNaN(time)) return [];
    // Later keys override those of the incoming message. Only the departure report keeps that
    // message's own status; the others are marked as read at the moment they were created.
    return {
      ...incomingMessage(unit, 'u1', iso(time)),
      ...(statusText === 'Unterwegs' ? {} : { status: 'READ', readTime: iso(time) }),
      textMessageId: `report${index + 1}`,
      type: 'ORDER_STATUS',
      orderId: order?.orderId,
      statusText,
    };
  });
}

/** The driver receives the message, reads it and replies. */
function deliver(store: Store, textMessageId: string, objectId: string, userId: string): void {
  const unit = findUnit(store, objectId);
  // For an unknown or inactive vehicle nothing is scheduled, so the message stays SENT.
  if (!unit || unit.oddity === 'inactive') return;
  // Returns a function so that the time is taken when the step runs, not when it is scheduled.
  const advanceTo = (status: string, timeField: string) => () => {
    const time = messageTime(store);
    store
      .records('textMessages')
      .patch(textMessageId, { status, [timeField]: time, lastModifiedTime: time });
  };
  // The number in the ID selects the reply: "sent1" gives index 0, the first text.
  const text = cycle(REPLIES, Number(textMessageId.replace('sent', '')) - 1);
  store.timeline.after(3 * SECOND, advanceTo('RECEIVED', 'acknowledgeTime'));
  store.timeline.after(12 * SECOND, advanceTo('READ', 'readTime'));
  // Comes last, so the reply follows 13 seconds after the message was read.
  store.timeline.after(25 * SECOND, () => receiveMessage(store, unit, userId, { text }));
}

/**
 * A request needs at least one message, and each text has 1 to 500 characters. Fields not named
 * here are rejected.
 */
const outgoing = v.pipe(
  v.array(
    v.strictObject({
      receiver: v.strictObject({
        type: v.literal('UNIT'),
        objectId: v.string(),
        userId: v.optional(v.string()),
      }),
      text: v.pipe(v.string(), v.minLength(1), v.maxLength(500)),
    }),
  ),
  v.minLength(1),
);

export const textMessages = defineResource({
  name: 'textMessages',
  key: 'textMessageId',
  permissions: ['messages'],
  filters: {
    'creationTime-interval': within('creationTime'),
    type: equals('type'),
  },
  // Reports come first, so a requested total cuts conversation rows from the end before it touches
  // them. Without a total, slice keeps everything.
  records: (world) =>
    [...createOrderReports(world), ...createConversations(world)].slice(0, world.sizes.messages),
  routes: {
    'GET /findTextMessagesByTime': {
      permissions: ['messages'],
      handle({ records, query }) {
        // This route's name for the interval is mapped to the filter's name. Absent parameters are
        // not added, and the remaining ones are passed on unchanged.
        const { 'time-interval': interval, type, ...rest } = query;
        return select(
          records.all(),
          {
            ...rest,
            ...(interval && { 'creationTime-interval': interval }),
            ...(type && { type }),
          },
          textMessages.filters,
        );
      },
    },
    'POST /:id/markAsRead': action(['messages'], (call) => {
      const now = iso(Date.now());
      const { receiver } = found(call);
      // Spreading the old receiver keeps its other fields while the reader's user ID is added.
      // Object() turns a missing receiver into an empty object.
      call.records.patch(call.params.id ?? '', {
        receiver: { ...Object(receiver), userId: call.user.userId },
        status: 'READ',
        readTime: now,
        lastModifiedTime: now,
      });
    }),
    'POST /send': write(['messages'], outgoing, ({ store, records, user }, messages) => {
      for (const { receiver, text } of messages) {
        const now = messageTime(store);
        const textMessageId = records.nextId('sent');
        // The steps lie at least three seconds ahead, so the record stored next exists by the time
        // they patch it.
        deliver(store, textMessageId, receiver.objectId, user.userId);
        // A message to an unknown vehicle is stored as well, without a driverId.
        records.put({
          textMessageId,
          type: 'TEXT',
          status: 'SENT',
          text,
          sender: { type: 'DISPATCHER', userId: user.userId },
          receiver: {
            type: 'UNIT',
            objectId: receiver.objectId,
            driverId: findUnit(store, receiver.objectId)?.driverId || undefined,
          },
          creationTime: now,
          lastModifiedTime: now,
          tripMode: 'BUSINESS',
        });
      }
    }),
  },
});
