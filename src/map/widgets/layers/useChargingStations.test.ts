import { act, renderHook } from '@testing-library/react-native';
import { createResponse } from '@/testing/testService';
import { useChargingStations } from './useChargingStations';

const view = (longitude: number, longitudeDelta = 0.5) => ({
  latitude: 52,
  latitudeDelta: 0.5,
  longitude,
  longitudeDelta,
  width: 1080,
});

test('stations follow the view without flickering, ignore late responses and report a failure', async () => {
  const requests: { respond: (id: string, status?: number) => Promise<void>; url: string }[] = [];
  global.fetch = (url) =>
    new Promise((resolve) =>
      requests.push({
        respond: (id, status) =>
          act(async () => {
            const results = [{ id, position: '52.1,4.9' }];
            resolve(createResponse({ body: { results, summary: { numResults: 1 } }, status }));
            await new Promise((done) => setTimeout(done, 20));
          }),
        url: String(url),
      }),
    );
  const { rerender, result } = await renderHook(
    ({ isShown = true, viewport }: { isShown?: boolean; viewport: ReturnType<typeof view> }) =>
      useChargingStations(isShown, viewport),
    { initialProps: { viewport: view(5, 2) } },
  );
  await rerender({ isShown: false, viewport: view(5) });
  expect(requests).toEqual([]);

  await rerender({ viewport: view(5) });
  expect(requests[0]?.url).toMatch(
    /\/search\/2\/poiSearch\/Electric%20Vehicle%20Charging%20Station\.json\?limit=1000&key=[^&]*&language=\w\w-\w\w&topLeft=52\.25%2C4\.75&btmRight=51\.75%2C5\.25$/,
  );
  await requests[0]?.respond('first');
  await rerender({ viewport: view(5.1) });
  await rerender({ viewport: view(5.2) });
  await requests[1]?.respond('late');
  expect(result.current.stations).toMatchObject([{ locationId: 'first' }]);
  await requests[2]?.respond('third');
  expect(result.current.stations).toMatchObject([{ locationId: 'third' }]);

  await rerender({ viewport: view(5.3) });
  await requests[3]?.respond('', 500);
  expect(result.current).toEqual({ hasFailed: true, stations: [] });
});
