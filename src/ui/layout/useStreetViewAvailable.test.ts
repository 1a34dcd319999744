import { renderHook, waitFor } from '@testing-library/react-native';
import { useStreetViewAvailable } from './useStreetViewAvailable';

const BERLIN = { latitude: 52.5, longitude: 13.4 };
const SEA = { latitude: 55, longitude: 5 };

jest.mock('@/core/logger', () => ({ logger: { warn: jest.fn() } }));
const ask = jest.spyOn(globalThis, 'fetch');
const answer = (status: string) => ask.mockResolvedValueOnce(Response.json({ status }));

const start = (position: object, isAllowed = true) =>
  renderHook((next: object) => useStreetViewAvailable(next, isAllowed), { initialProps: position });

test('asks once for each place, and never takes the answer for another one', async () => {
  answer('OK');
  const { rerender, result } = await start(BERLIN);
  await waitFor(() => expect(result.current).toBe(true));
  await rerender({ ...BERLIN });
  expect(ask).toHaveBeenCalledTimes(1);
  expect(String(ask.mock.calls[0]?.[0])).toMatch(/location=52\.5,13\.4$/);

  ask.mockRejectedValueOnce(new Error('no network'));
  await rerender(SEA);
  expect(result.current).toBe(false);
  answer('ZERO_RESULTS');
  await rerender({ latitude: 55, longitude: 6 });
  expect(result.current).toBe(false);
});

test.each([
  { what: 'a user who may not see the pictures', position: BERLIN, isAllowed: false },
  { what: 'a place that there is not', position: { latitude: 91, longitude: 0 }, isAllowed: true },
  { what: 'no place', position: {}, isAllowed: true },
])('asks nothing for $what', async ({ position, isAllowed }) => {
  const { result } = await start(position, isAllowed);
  expect(result.current).toBe(false);
  expect(ask).not.toHaveBeenCalled();
});
