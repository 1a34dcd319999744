/*
 * Keeps the orders moving while the demo runs. `simulateOrders` plans each initial order and adds
 * new ones at a steady pace; `plan` either resumes an order whose drive already exists or
 * schedules `carryOut`, which sends the vehicle. From then on, `follow` puts one timer per
 * remaining state on the store's timeline. Timers are not cancelled: each one looks at the stored
 * order when it fires and does nothing if the order has changed in the meantime.
 */
import { DAY, HOUR, iso, MINUTE, SECOND } from '../core/clock.ts';
import type { Row } from '../core/collection.ts';
import type { Store } from '../core/store.ts';
import { distance } from './geometry.ts';
import { orderFactory } from './orders.ts';
import { type Stop, stopAt } from './region.ts';
import { findUnit, openEvent, orderEventMessage, raiseEvent, receiveMessage } from './reports.ts';
import { isMobile } from './schedule.ts';
import { driveTo } from './traffic.ts';
import type { Drive, Unit, World } from './world.ts';

interface Step {
  state: string;
  time: number;
  /** The driver's report, which arrives as a message. */
  report?: string;
}

/** What follows from the vehicle's drive to the destination. */
function stepsOf(orderType: unknown, { startTime, endTime }: Drive, now: number): readonly Step[] {
  const type = String(orderType).replace('_ORDER', '');
  // Counted from now if the vehicle arrived earlier, so that an order resumed after the arrival
  // still has its unloading ahead.
  const unloading = Math.max(endTime, now) + MINUTE;
  return [
    { state: 'SENT', time: now },
    { state: 'RECEIVED', time: now + 5 * SECOND },
    { state: 'READ', time: now + 10 * SECOND },
    { state: 'ACCEPTED', time: now + 20 * SECOND, report: 'Angenommen' },
    { state: `${type}_STARTED`, time: startTime, report: 'Unterwegs' },
    { state: `${type}_ARRIVAL`, time: endTime, report: 'Am Ziel' },
    { state: type === 'DELIVERY' ? 'DELIVERY_START' : `${type}_BEGIN`, time: unloading },
    { state: `${type}_COMPLETED`, time: unloading + 2 * MINUTE },
    { state: 'COMPLETED', time: unloading + 3 * MINUTE, report: 'Erledigt' },
  ];
}

function takeStep(store: Store, orderId: string, unit: Unit, userId: string, step: Step): void {
  const now = store.timeline.now();
  const { report, state } = step;
  const hasArrived = state.endsWith('_ARRIVAL');
  // The patched row is needed below for the event's message, and it is missing if the order no
  // longer exists.
  const order = store.records('orders').patch(orderId, {
    currentState: state,
    lastModifiedTime: iso(now),
    ...(hasArrived ? { timeOfArrival: iso(now) } : {}),
  });
  if (report) {
    receiveMessage(store, unit, userId, { type: 'ORDER_STATUS', orderId, statusText: report });
  }
  if (order && hasArrived) {
    raiseEvent(store, openEvent(unit, 'MESSAGE', orderEventMessage(order), now));
  }
}

/** Moves the order through its states, until something else does or it is sent again. */
function follow(store: Store, order: Row, unit: Unit, drive: Drive, userId: string): void {
  const { records, timeline } = store;
  const orderId = String(order.orderId);
  drive.orderId = orderId;
  const steps = stepsOf(order.orderType, drive, timeline.now());
  let { currentState } = order;
  // Only the states after the current one are played. A state that is not among the steps, such as
  // `SUSPENDED`, ends it here, and after `COMPLETED` nothing is left.
  const index = steps.findIndex(({ state }) => state === currentState);
  if (index < 0) return;
  // Shared by all timers of this call. Once one of them finds the order changed, the later ones
  // stay silent, even if the order returns to the expected state.
  let isCurrent = true;
  let time = timeline.now();
  for (const step of steps.slice(index + 1)) {
    // The vehicle may have set off before the order was accepted.
    time = Math.max(step.time, time + SECOND);
    // Each step comes at least a second after the one before. If the vehicle sets off 5 seconds
    // from now but the order is accepted after 20, the start is reported after 21.
    timeline.at(time, () => {
      const current = records('orders').get(orderId);
      // Sending the order again stores another arrival time, which ends the timers of the earlier
      // drive.
      const isSameDrive = current?.estimatedTimeOfArrival === iso(drive.endTime);
      isCurrent &&= isSameDrive && current.currentState === currentState;
      if (!isCurrent) return;
      // The next timer expects to find this state in the store, where `takeStep` writes it.
      currentState = step.state;
      takeStep(store, orderId, unit, userId, step);
    });
  }
}

/** `undefined` for an address without a position. */
function destinationOf(order: Row, { sites }: World): Stop | undefined {
  // `Object` turns a missing address into an empty object, so the destructuring does not throw.
  const { addressId, city, position, street, zip } = Object(order.destinationAddress);
  if (!position?.latitude) return undefined;
  const address = [street, `${zip ?? ''} ${city ?? ''}`.trim()].filter(Boolean).join(', ');
  // Within a metre of a known site, that site itself is used, with its name and address id.
  const site = sites.find((candidate) => distance(candidate.position, position) < 1);
  return site ?? stopAt(position, address, addressId ?? '');
}

/** Sends the vehicle of an order that has just been sent, unless nobody is there to read it. */
export function carryOut(store: Store, order: Row, userId: string): void {
  const unit = findUnit(store, order.objectId);
  const destination = destinationOf(order, store.world);
  if (!unit || !isMobile(unit) || !destination) return;
  const drive = driveTo(store, unit, destination);
  // The steps compare this value with the end of the drive, so without it the first one would
  // already stop. `plan` also finds the drive again by it.
  store
    .records('orders')
    .patch(String(order.orderId), { estimatedTimeOfArrival: iso(drive.endTime) });
  follow(store, order, unit, drive, userId);
}

const isPending = (state: unknown): boolean =>
  ['SENT', 'RECEIVED', 'ACCEPTED'].includes(String(state));

/** Continues the order if it is under way, or carries it out in time. */
function plan(store: Store, order: Row): void {
  const { records, timeline } = store;
  const { currentState, estimatedTimeOfArrival: eta, isExecutionTimeSet, orderId } = order;
  const unit = eta ? findUnit(store, order.objectId) : undefined;
  // Matches by the formatted time, as the order has no reference to its drive.
  const drive = unit?.drives.findLast(({ endTime }) => iso(endTime) === eta);
  if (unit && drive) follow(store, order, unit, drive, 'u1');
  else if (isPending(currentState)) {
    const planned = Date.parse(String(order.executionDateTime));
    // With a set time, the vehicle leaves an hour ahead: 13:00 for an order at 14:00. Otherwise
    // the date is the start of the day, and eight hours later is 08:00.
    timeline.at(planned + (isExecutionTimeSet ? -1 : 8) * HOUR, () => {
      const current = records('orders').get(String(orderId));
      // Skips an order that was deleted or has changed its state since it was planned.
      if (current && current.currentState === currentState) carryOut(store, current, 'u1');
    });
  }
}

/** Carries out the orders, and adds new ones. */
export function simulateOrders(store: Store): void {
  const { records, timeline, world } = store;
  const orders = records('orders');
  const initial = [...orders.all()];
  for (const order of initial) plan(store, order);
  // The count doubles as the index of the next order, which continues the numbering.
  let made = initial.length;
  // The initial ones are for eight days.
  timeline.every((8 * DAY) / made, () => {
    const now = timeline.now();
    // The factory is made anew with the current time, so that day 5 counts from the day on which
    // the order is added.
    plan(store, orders.put(orderFactory({ ...world, now })(made, 5)));
    made += 1;
  });
}
