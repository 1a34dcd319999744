import { renderHook } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { setIsFocused } from '@/testing/mocks/reactNavigation';
import { createFeatureStore } from '@/testing/testFeature';
import { createResponse } from '@/testing/testService';
import { objectDetailsResource } from '../state/objectDetails';
import { objectInputsResource } from '../state/objectInputs';
import { useObjectRequests } from './useObjectRequests';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  ...jest.requireActual('@/testing/mocks/reactNavigation'),
}));

const RESOURCES = [objectDetailsResource, objectInputsResource];

test('repeats what could not be read while the screen is visible, a refused read ever more rarely', async () => {
  jest.useFakeTimers();
  let statuses = [500, 403];
  const fetchMock = jest.fn(async (url: string) =>
    url.endsWith('inputs')
      ? createResponse({ body: [], status: statuses[1] })
      : createResponse({ body: {}, status: statuses[0] }),
  );
  global.fetch = fetchMock as typeof fetch;
  const store = createFeatureStore(RESOURCES);
  const getStatuses = () =>
    RESOURCES.map((resource) => resource.createSelectStatus('a')(store.getState()));
  const open = () =>
    renderHook(() => useObjectRequests(['a'], RESOURCES), {
      wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
    });
  const countAfter = async (minutes: number) => {
    fetchMock.mockClear();
    await jest.advanceTimersByTimeAsync(minutes * 60_000);
    return fetchMock.mock.calls.length;
  };

  const first = await open();
  await countAfter(0.5);
  expect(getStatuses()).toEqual(['failed', 'failed']);
  statuses = [200, 403];
  // Once for the failed read, and after 1, 2, 4 and 8 minutes for the refused one.
  expect(await countAfter(10)).toBe(1 + 4);
  expect(getStatuses()).toEqual(['loaded', 'failed']);

  // Opening the screen again reads everything, but does not begin the minutes anew.
  await first.unmount();
  expect(await countAfter(1)).toBe(0);
  const { rerender } = await open();
  expect(await countAfter(4)).toBe(0);
  expect(await countAfter(2)).toBe(1);

  setIsFocused(false);
  await rerender({});
  expect(await countAfter(60)).toBe(0);
  statuses = [200, 200];
  setIsFocused(true);
  await rerender({});
  await countAfter(0);
  expect(getStatuses()).toEqual(['loaded', 'loaded']);
});
