import { iso, MINUTE, SECOND } from '../core/clock.ts';
import type { Row } from '../core/collection.ts';
import type { Store } from '../core/store.ts';
import { findUnit, openEvent, orderEventMessage, raiseEvent, receiveMessage } from './reports.ts';

interface Step {
  /** Seconds since the order was sent. */
  at: number;
  state: string;
  /** The driver's report, which arrives as a message. */
  report?: string;
  /** Seconds until the expected arrival. */
  eta?: number;
}

const stepsOf = (type: string): readonly Step[] => [
  { at: 5, state: 'RECEIVED' },
  { at: 10, state: 'READ' },
  { at: 20, state: 'ACCEPTED', report: 'Angenommen' },
  { at: 30, state: `${type}_STARTED`, report: 'Unterwegs', eta: 150 },
  { at: 90, state: `${type}_STARTED`, eta: 330 },
  { at: 180, state: `${type}_STARTED`, eta: 120 },
  { at: 300, state: `${type}_ARRIVAL`, report: 'Am Ziel' },
  { at: 360, state: type === 'DELIVERY' ? 'DELIVERY_START' : `${type}_BEGIN` },
  { at: 480, state: `${type}_COMPLETED` },
  { at: 540, state: `${type}_DEPARTED` },
  { at: 600, state: 'COMPLETED', report: 'Erledigt' },
];

function takeStep(store: Store, orderId: string, userId: string, { state, report, eta }: Step) {
  const now = Date.now();
  const hasArrived = state.endsWith('_ARRIVAL');
  const order = store.records('orders').patch(orderId, {
    currentState: state,
    lastModifiedTime: iso(now),
    ...(eta ? { estimatedTimeOfArrival: iso(now + eta * SECOND) } : {}),
    ...(hasArrived ? { timeOfArrival: iso(now) } : {}),
  });
  const unit = findUnit(store, order?.objectId);
  if (!order || !unit) return;
  if (report) {
    receiveMessage(store, unit, userId, { type: 'ORDER_STATUS', orderId, statusText: report });
  }
  if (hasArrived) raiseEvent(store, openEvent(unit, 'MESSAGE', orderEventMessage(order), now));
}

/** Moves a sent order through its states. Stops if something else changes the state. */
export function carryOut(store: Store, order: Row, userId: string): void {
  const orderId = String(order.orderId);
  const follow = (last: Step, [next, ...rest]: readonly Step[]) => {
    if (!next) return;
    store.timeline.after((next.at - last.at) * SECOND, () => {
      if (store.records('orders').get(orderId)?.currentState !== last.state) return;
      takeStep(store, orderId, userId, next);
      follow(next, rest);
    });
  };
  follow({ at: 0, state: 'SENT' }, stepsOf(String(order.orderType).replace('_ORDER', '')));
}

/** Nudges the arrival estimates of the orders that are under way from the start. */
export function driftEstimates(store: Store): void {
  const orders = store.records('orders');
  const random = store.world.randomFor('estimates');
  const isUnderWay = (order?: Row) => String(order?.currentState).endsWith('_STARTED');
  const orderIds = [...orders.all()].filter(isUnderWay).map(({ orderId }) => String(orderId));
  store.timeline.every(MINUTE, () => {
    for (const orderId of orderIds) {
      const order = orders.get(orderId);
      const estimate = Date.parse(String(order?.estimatedTimeOfArrival));
      if (!isUnderWay(order) || Number.isNaN(estimate)) continue;
      orders.patch(orderId, {
        estimatedTimeOfArrival: iso(estimate + random.pick([-2, -1, 1, 2, 3]) * MINUTE),
        lastModifiedTime: iso(Date.now()),
      });
    }
  });
}
