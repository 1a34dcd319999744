/*
 * Checks which actions an order offers, given its state, its vehicle and whether the user may send
 * to that vehicle.
 */
import type { OrderStates } from '@/vocabulary/orders';
import { getOrderActions } from './orderActions';

test.each<[OrderStates, 'allowed' | 'forbidden' | 'no', string[]]>([
  ['UNSENT', 'allowed', ['canDelete', 'canEdit', 'canSend']],
  ['SUSPENDED', 'allowed', ['canCancel', 'canEdit']],
  ['PICKUP_COMPLETED', 'allowed', ['canCancel', 'canDelete', 'canEdit']],
  ['PICKUP_DEPARTED', 'allowed', ['canCancel', 'canEdit']],
  ['COMPLETED', 'allowed', ['canDelete']],
  ['REJECTED', 'allowed', ['canDelete', 'canEdit', 'canSend']],
  ['DISCARDED', 'allowed', ['canCancel', 'canDelete', 'canEdit']],
  ['UNSENT', 'forbidden', ['canEdit']],
  ['SENT', 'forbidden', []],
  ['UNSENT', 'no', ['canDelete', 'canEdit']],
  ['CANCELLED', 'no', ['canDelete']],
])('%s with %s vehicle offers %j', (currentState, vehicle, expected) => {
  // "forbidden" and "no" both pass `false` below; they differ in whether the order has a vehicle
  // at all.
  const objectId = vehicle === 'no' ? null : 'v1';
  const order = { currentState, executionDateTime: '', isExecutionTimeSet: false, objectId };
  const actions = Object.entries(getOrderActions(order, vehicle === 'allowed'));
  // Names come out in the key order of `getOrderActions`, so the expected lists have to follow it.
  expect(actions.flatMap(([name, isOffered]) => (isOffered ? name : []))).toEqual(expected);
});
