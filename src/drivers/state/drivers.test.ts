import { driverKpisResource } from './driverKpis';
import { driversResource } from './drivers';

const { diff, patch, receive, reducer: reduce } = driversResource;
const anna = { driverId: 'a', name: 'Anna' };
const boris = { driverId: 'b', name: 'Boris' };
const secrets = { pin: '1234', privatePhone: '+49 170 1234' };

it('strips private data from responses and live updates', () => {
  const received = reduce(undefined, receive([{ ...anna, ...secrets }, boris]));
  expect(received.data).toEqual({ a: anna, b: boris });

  const streamed = reduce(received, diff([{ ...anna, ...secrets }]));
  const patched = reduce(streamed, patch({ a: { ...secrets, number: '7' } }));
  expect(patched.data).toEqual({ a: { ...anna, number: '7' }, b: boris });
  // An unchanged driver keeps its identity, so its row does not re-render.
  expect(patched.data.b).toBe(received.data.b);
});

it('keeps only the overall score of the indicators', () => {
  const score = { trimoscore_indicator: 0.7 };
  const response = [{ driverId: 1, kpis: { ...score, coasting_time: 60 }, timeSlice: {} }];
  const { data } = driverKpisResource.reducer(undefined, driverKpisResource.receive(response));
  expect(data).toEqual({ 1: { driverId: 1, kpis: score } });
});
