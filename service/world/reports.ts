/*
 * Builds the rows for text messages and events that units send, and puts them into the store.
 * Building and storing are separate steps: openEvent and areaEvent return a row without an ID, and
 * raiseEvent adds the ID when it stores the row. receiveMessage does both for a message.
 */
import { iso } from '../core/clock.ts';
import type { Row } from '../core/collection.ts';
import type { Store } from '../core/store.ts';
import type { Crossing } from './areas.ts';
import { statusOf } from './status.ts';
import type { Unit } from './world.ts';

/** Includes milliseconds, so that a conversation keeps its order. */
export const messageTime = ({ timeline }: Store): string => new Date(timeline.now()).toISOString();

/**
 * Accepts any value, for example from a request. The comparison is strict, so the number 1016 does
 * not find the unit "1016".
 */
export const findUnit = ({ world }: Store, objectId: unknown): Unit | undefined =>
  world.units.find((unit) => unit.objectId === objectId);

/** An unread message from a vehicle. */
export const incomingMessage = (unit: Unit, userId: string, time: string): Row => ({
  type: 'TEXT',
  status: 'RECEIVED',
  text: '',
  sender: { type: 'UNIT', objectId: unit.objectId, driverId: unit.driverId || undefined },
  receiver: { type: 'DISPATCHER', userId },
  creationTime: time,
  acknowledgeTime: time,
  lastModifiedTime: time,
  tripMode: 'BUSINESS',
});

export function receiveMessage(store: Store, unit: Unit, userId: string, content: Row): void {
  // The content is spread last, so it fills in the empty text and can replace any other default,
  // even the ID.
  const messages = store.records('textMessages');
  messages.put({
    ...incomingMessage(unit, userId, messageTime(store)),
    textMessageId: messages.nextId('received'),
    ...content,
  });
}

/** An open event at the unit's current position, if it has one. */
export function openEvent(unit: Unit, level: string, eventMessage: Row, time: number): Row {
  // Asks for the status at the time of the event, which need not be the present. A unit without a
  // position gets an event without the position fields.
  const { position, locationDescription, positionDescription, odometer } = statusOf(unit, time);
  return {
    objectId: unit.objectId,
    eventTime: iso(time),
    messageTime: iso(time),
    originalEventLevel: level,
    currentEventLevel: level,
    eventMessage,
    acknowledged: false,
    resolved: false,
    controlFlags: ['acknowledgeEvent', 'resolveEvent'],
    odometer,
    ...(position
      ? {
          position,
          positionTime: iso(time),
          ...(locationDescription ? { locationDescription } : { positionDescription }),
        }
      : {}),
  };
}

export const areaEvent = ({ unit, area, isEntry, time }: Crossing): Row =>
  openEvent(
    unit,
    isEntry ? 'NOTICE' : 'WARNING',
    { type: isEntry ? '50000428' : '50000429', params: { areaId: area.areaId, area: area.name } },
    time,
  );

export function raiseEvent(store: Store, event: Row): void {
  // The new ID comes after the spread, so it replaces one that the event already has.
  const events = store.records('objectEvents');
  events.put({ ...event, eventId: events.nextId('new') });
}

/**
 * An order without a number shows an empty one. The state becomes part of a text key, so "NEW"
 * gives "mdx_orders_state_new".
 */
export const orderEventMessage = ({ orderId, number, currentState }: Row): Row => ({
  type: '110000760',
  params: {
    orderId,
    order: number ?? '',
    state: `mdx_orders_state_${String(currentState).toLowerCase()}`,
  },
});
