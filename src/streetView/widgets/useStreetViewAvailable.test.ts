import { act, renderHook, waitFor } from '@testing-library/react-native';
import { buildSettings } from '@/core/buildSettings';
import { useStreetViewAvailable } from './useStreetViewAvailable';

const BERLIN = { latitude: 52.5, longitude: 13.4 };
const SEA = { latitude: 55, longitude: 5 };

const fetchMock = jest.spyOn(globalThis, 'fetch');
const respondWith = (status: string) => fetchMock.mockResolvedValueOnce(Response.json({ status }));

const start = (position: object, isAllowed = true) =>
  renderHook((next: object) => useStreetViewAvailable(next, isAllowed), { initialProps: position });

test('requests once per position and keeps the result only for one nearby', async () => {
  respondWith('OK');
  const { rerender, result } = await start(BERLIN);
  await waitFor(() => expect(result.current).toBe(true));
  await rerender({ ...BERLIN });
  expect(fetchMock).toHaveBeenCalledTimes(1);
  expect(String(fetchMock.mock.calls[0]?.[0])).toMatch(/location=52\.5,13\.4$/);

  fetchMock.mockImplementationOnce(
    (_, init) => new Promise((_, reject) => init?.signal?.addEventListener('abort', reject)),
  );
  await rerender({ ...BERLIN, longitude: 13.41 });
  expect(result.current).toBe(true);

  fetchMock.mockRejectedValueOnce(new Error('no network'));
  await rerender(SEA);
  expect(result.current).toBe(false);
  respondWith('ZERO_RESULTS');
  await rerender({ latitude: 55, longitude: 6 });
  expect(result.current).toBe(false);
});

test('repeats a failed request', async () => {
  jest.useFakeTimers();
  fetchMock.mockRejectedValueOnce(new Error('no network'));
  const { result } = await start(BERLIN);
  respondWith('OK');
  await act(() => jest.advanceTimersByTimeAsync(60_000));
  expect(result.current).toBe(true);
  jest.useRealTimers();
});

test.each([
  { what: 'a user without the permission', position: BERLIN, isAllowed: false },
  { what: 'an invalid position', position: { latitude: 91, longitude: 0 }, isAllowed: true },
  { what: 'a missing position', position: {}, isAllowed: true },
])('sends no request for $what', async ({ position, isAllowed }) => {
  const { result } = await start(position, isAllowed);
  expect(result.current).toBe(false);
  expect(fetchMock).not.toHaveBeenCalled();
});

test('sends no position to the server that hosts the app', async () => {
  jest.replaceProperty(buildSettings, 'streetViewUrl', '');
  const { result } = await start(BERLIN);
  expect(result.current).toBe(false);
  expect(fetchMock).not.toHaveBeenCalled();
});
