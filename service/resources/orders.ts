import * as v from 'valibot';
import { DAY, HOUR, iso, MINUTE } from '../core/clock.ts';
import type { Row } from '../core/collection.ts';
import { HttpError } from '../core/httpError.ts';
import { equals, within } from '../core/query.ts';
import { createRandom, cycle } from '../core/random.ts';
import { action, type Call, defineResource, found, write } from '../core/resource.ts';
import { carryOut, driftEstimates } from '../world/orderProgress.ts';
import type { Site, World } from '../world/world.ts';

const TYPES = ['DELIVERY', 'PICKUP', 'SERVICE'];
const PAST_STATES = ['COMPLETED', 'DEPARTED', 'REJECTED', 'CANCELLED', 'COMPLETED'];
const TODAYS_STATES = ['STARTED', 'ARRIVAL', 'ACCEPTED', 'READ', 'SENT', 'SUSPENDED'];
const FUTURE_STATES = ['UNSENT', 'SENT', 'RECEIVED', 'ACCEPTED'];

const SENDABLE = ['UNSENT', 'CANCELLED', 'REJECTED'];
const NOT_CANCELABLE = ['UNSENT', 'CANCELLED', 'REJECTED', 'COMPLETED'];
const isDeletable = (state: string) =>
  state.endsWith('COMPLETED') || state === 'DISCARDED' || SENDABLE.includes(state);

const TASKS = ['12 Paletten, Hebebühne nötig', 'Retouren mitnehmen', '', 'Wartung der Kühlung'];

const destinationOf = ({ addressId, street, house, town, position }: Site): Row => ({
  addressId,
  street: `${street.name} ${house}`,
  zip: town.zip,
  city: town.name,
  countryCode: 'DE',
  federalState: '',
  mapcode: '',
  position,
});

function stateOf(index: number, day: number, type: string): string {
  const states = day < 0 ? PAST_STATES : day > 0 ? FUTURE_STATES : TODAYS_STATES;
  const state = cycle(states, day ? index : Math.floor(index / 8));
  return ['STARTED', 'ARRIVAL', 'DEPARTED'].includes(state) ? `${type}_${state}` : state;
}

export function createOrders({ vehicles, sites, sizes, now, seed }: World): Row[] {
  const length = vehicles.length && (sizes.orders ?? Math.min(vehicles.length, 900));
  return Array.from({ length }, (_, index) => {
    const random = createRandom(seed + index);
    const day = (index % 8) - 2;
    const type = cycle(TYPES, index);
    const currentState = stateOf(index, day, type);
    const isExecutionTimeSet = index % 4 !== 3;
    const midnight = new Date(now + day * DAY).setHours(0, 0, 0, 0);
    const time = midnight + (isExecutionTimeSet ? random.whole(14, 34) * 30 * MINUTE : 0);
    const hasArrived = /(ARRIVAL|DEPARTED|COMPLETED)$/.test(currentState);
    const site = random.pick(sites);
    // A vehicle without a name or number shows as a dash, so its order would look unassigned.
    const vehicle = cycle(vehicles, index + Number(cycle(vehicles, index).oddity === 'onlyPlate'));
    return {
      orderId: `o${index + 1}`,
      number: `A-${1001 + index}`,
      orderType: `${type}_ORDER`,
      currentState,
      ...(currentState === 'UNSENT' && index % 3 ? {} : { objectId: vehicle.objectId }),
      description: cycle(TASKS, index),
      contact: { name: index % 2 ? 'Frau Brömse' : '', phone: index % 2 ? '+49 (0)431 5550' : '' },
      destinationAddress: destinationOf(site),
      executionDateTime: iso(time),
      isExecutionTimeSet,
      ...(isExecutionTimeSet ? { arrivalTolerance: cycle([0, 15, 30, 60, 120], index) } : {}),
      ...(day === 0 ? { estimatedTimeOfArrival: iso(time + random.whole(-40, 90) * MINUTE) } : {}),
      ...(hasArrived ? { timeOfArrival: iso(time + random.whole(-20, 50) * MINUTE) } : {}),
      estimatedWorkDuration: 'PT30M',
      lastModifiedTime: iso(now - random.between(0, 20) * HOUR),
    };
  });
}

const text = (longest: number) => v.nullish(v.pipe(v.string(), v.maxLength(longest)));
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
  simulate: driftEstimates,
  routes: {
    'POST ': write(['editOrder'], v.strictObject(fields), ({ records }, order) => {
      const lastModifiedTime = iso(Date.now());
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
        return store(call, { ...changes, contact: { ...Object(order.contact), ...contact } });
      },
    ),
    'POST /:id/send': action(['editOrder'], (call) => {
      const order = found(call);
      const { currentState, objectId } = order;
      if (!/^(0|-?[1-9]\d*)$/.test(call.query.timeZoneOffSet?.[0] ?? '')) {
        throw new HttpError(400, '"timeZoneOffSet" is the minutes east of UTC.');
      }
      refuseUnless(SENDABLE.includes(String(currentState)), String(currentState));
      if (!objectId) throw new HttpError(400, 'The order has no vehicle.');
      carryOut(call.store, order, call.user.userId);
      return store(call, { currentState: 'SENT' });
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
