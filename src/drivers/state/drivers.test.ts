import { createActions } from '@/core/resource/actions';
import type { AnyAction } from '@/core/types';
import { DRIVERS_RESOURCE_NAME, handleDrivers } from './drivers';

const { diffAction, patchAction, receiveAction } = createActions({
  resourceName: DRIVERS_RESOURCE_NAME,
});
const anna = { driverId: 'a', name: 'Anna' };
const boris = { driverId: 'b', name: 'Boris' };
const secrets = { pin: '1234', privatePhone: '+49 170 1234' };

it('strips private data from responses and live updates', () => {
  const reduce = (state: ReturnType<typeof handleDrivers> | undefined, action: object) =>
    handleDrivers(state, action as AnyAction);

  const received = reduce(undefined, receiveAction([{ ...anna, ...secrets }, boris]));
  expect(received.data).toEqual({ a: anna, b: boris });

  const streamed = reduce(received, diffAction({ drivers: [{ ...anna, ...secrets }] }));
  const patched = reduce(streamed, patchAction({ drivers: { a: { ...secrets, number: '7' } } }));
  expect(patched.data).toEqual({ a: { ...anna, number: '7' }, b: boris });
  // An unchanged driver keeps its identity, so its row does not re-render.
  expect(patched.data.b).toBe(received.data.b);
});
