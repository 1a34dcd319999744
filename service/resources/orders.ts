/*
 * Lets users create, edit, send, cancel and delete orders, on top of those that `createOrders`
 * supplies. A new order starts as UNSENT, and sending hands it to `carryOut`, which takes it from
 * there. The state lists decide which step is allowed, and `refuseUnless` answers 400 for the
 * others. Changes to an existing order go through `store`, which also renews the modification
 * time.
 */
import * as v from 'valibot';
import { iso } from '../core/clock.ts';
import type { Row } from '../core/collection.ts';
import { HttpError } from '../core/httpError.ts';
import { equals, within } from '../core/query.ts';
import { action, type Call, defineResource, found, write } from '../core/resource.ts';
import { carryOut, simulateOrders } from '../world/orderProgress.ts';
import { createOrders } from '../world/orders.ts';

/**
 * An order in one of these states can be sent, which includes sending again after a cancellation
 * or rejection, and can also be deleted.
 */
const SENDABLE = ['UNSENT', 'CANCELLED', 'REJECTED'];
const NOT_CANCELABLE = ['UNSENT', 'CANCELLED', 'REJECTED', 'COMPLETED'];
/**
 * The suffix test also covers longer state names that end in COMPLETED. An order that is under
 * way, such as one that is SENT, has to be cancelled before it can be deleted.
 */
const isDeletable = (state: string) =>
  state.endsWith('COMPLETED') || state === 'DISCARDED' || SENDABLE.includes(state);

/**
 * Accepts a missing value, null or a string of up to the given length.
 */
const text = (longest: number) => v.nullish(v.pipe(v.string(), v.maxLength(longest)));
/**
 * Shared by creating and editing. Both wrap it in a strict object, so a client cannot set fields
 * such as `currentState` directly.
 */
const fields = {
  executionDateTime: v.pipe(
    v.string(),
    v.isoTimestamp(),
    v.transform((time) => iso(Date.parse(time))),
  ),
  isExecutionTimeSet: v.boolean(),
  arrivalTolerance: v.optional(v.picklist([0, 15, 30, 60, 120])),
  orderType: v.picklist(['SERVICE_ORDER', 'PICKUP_ORDER', 'DELIVERY_ORDER']),
  number: text(20),
  description: text(2000),
  objectId: v.nullish(v.string()),
  contact: v.strictObject({ name: text(50), phone: text(20) }),
  destinationAddress: v.looseObject({
    addressId: v.nullish(v.string()),
    street: text(50),
    zip: text(10),
    city: text(50),
    federalState: text(50),
    countryCode: text(2),
  }),
};

/**
 * The time comes after the changes, so it replaces one that they may contain.
 */
const store = (call: Call, changes: Row): Row | undefined =>
  call.records.patch(call.params.id ?? '', { ...changes, lastModifiedTime: iso(Date.now()) });

const refuseUnless = (allowed: boolean, state: string) => {
  if (!allowed) throw new HttpError(400, `Not possible in the state ${state}.`);
};

export const orders = defineResource({
  name: 'orders',
  key: 'orderId',
  permissions: ['orders', 'viewOrder'],
  filters: {
    'executionTime-interval': within('executionDateTime'),
    objectId: equals('objectId'),
  },
  records: createOrders,
  simulate: simulateOrders,
  routes: {
    'POST ': write(['editOrder'], v.strictObject(fields), ({ records }, order) => {
      const lastModifiedTime = iso(Date.now());
      // The initial state stands before the spread, yet the body cannot override it, as the strict
      // schema rejects that key.
      return records.put({
        orderId: records.nextId('new'),
        currentState: 'UNSENT',
        ...order,
        lastModifiedTime,
      });
    }),
    'PUT /:id': write(
      ['editOrder'],
      v.strictObject({ ...fields, orderId: v.string() }),
      (call, { orderId: _, contact, ...changes }) => {
        const order = found(call);
        // The contact is merged field by field, so sending just a phone number keeps the stored
        // name. The `orderId` in the body is dropped; the path decides which order changes.
        return store(call, { ...changes, contact: { ...Object(order.contact), ...contact } });
      },
    ),
    'POST /:id/send': action(['editOrder'], (call) => {
      const order = found(call);
      const { currentState, objectId } = order;
      // Accepts whole minutes such as 0, 120 or -60, but not +60, 060 or a missing value.
      if (!/^(0|-?[1-9]\d*)$/.test(call.query.timeZoneOffSet?.[0] ?? '')) {
        throw new HttpError(400, '"timeZoneOffSet" is the minutes east of UTC.');
      }
      refuseUnless(SENDABLE.includes(String(currentState)), String(currentState));
      if (!objectId) throw new HttpError(400, 'The order has no vehicle.');
      // Clears the arrival time of an earlier attempt before the order is carried out again.
      const sent = store(call, { currentState: 'SENT', timeOfArrival: null });
      if (sent) carryOut(call.store, sent, call.user.userId);
      // Reads the order again, so the reply includes what `carryOut` may have changed in the
      // meantime.
      return call.records.get(String(order.orderId));
    }),
    'POST /:id/cancel': action(['editOrder'], (call) => {
      const state = String(found(call).currentState);
      refuseUnless(!NOT_CANCELABLE.includes(state), state);
      return store(call, { currentState: 'CANCELLED' });
    }),
    'DELETE /:id': action(['editOrder'], (call) => {
      const { orderId, currentState } = found(call);
      refuseUnless(isDeletable(String(currentState)), String(currentState));
      call.records.remove(String(orderId));
    }),
  },
});
