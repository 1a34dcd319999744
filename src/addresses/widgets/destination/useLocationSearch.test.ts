import { act, renderHook } from '@testing-library/react-native';
import { createResponse } from '@/testing/testService';
import { useLocationSearch } from './useLocationSearch';

const pending = new Map<string, (response: Response) => void>();

const respond = (term: string, status = 200, renderDelay = 0) =>
  act(async () => {
    const results = [{ id: term, position: { lat: 54, lon: 10 } }];
    pending.get(term)?.(createResponse({ body: { results, summary: { numResults: 1 } }, status }));
    await jest.advanceTimersByTimeAsync(renderDelay);
  });

test('shows only the latest term, and tells a failure from an empty result', async () => {
  jest.useFakeTimers();
  global.fetch = ((url: string) =>
    new Promise((resolve) => {
      pending.set(/(\w+)\.json/.exec(url)?.[1] ?? '', resolve);
    })) as typeof fetch;
  const { rerender, result } = await renderHook(useLocationSearch, { initialProps: 'k' });
  const getIds = () => result.current.locations.map(({ locationId }) => locationId);

  await rerender('kiel');
  await respond('kiel');
  await respond('k');
  expect(getIds()).toEqual(['kiel']);
  await rerender('husum');
  expect(getIds()).toEqual(['kiel']);
  await act(() => jest.advanceTimersByTimeAsync(500));
  expect(getIds()).toEqual([]);
  await rerender('kiel');
  await respond('kiel');
  await rerender('');
  expect(getIds()).toEqual([]);

  await rerender('husum');
  await respond('husum', 503);
  expect(result.current.hasFailed).toBe(true);
  await act(async () => result.current.retry());
  await respond('husum');
  expect([result.current.hasFailed, getIds()]).toEqual([false, ['husum']]);

  await rerender('sylt');
  await respond('sylt', 200, 500);
  expect([result.current.isPending, getIds()]).toEqual([false, ['sylt']]);
});
