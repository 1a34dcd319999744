import { renderHook } from '@testing-library/react-native';
import { Provider } from 'react-redux';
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

test('repeats what could not be read while the screen is open, except what was refused', async () => {
  jest.useFakeTimers();
  let isReachable = false;
  const fetchMock = jest.fn(async (url: string) => {
    if (url.endsWith('inputs')) return createResponse({ status: 403 });
    return isReachable ? createResponse({ body: { fuelLevel: 50 } }) : Promise.reject(new Error());
  });
  global.fetch = fetchMock as typeof fetch;
  const store = createFeatureStore(RESOURCES);
  const getStatuses = () =>
    RESOURCES.map((resource) => resource.createSelectStatus('a')(store.getState()));
  const { unmount } = await renderHook(() => useObjectRequests(['a'], RESOURCES), {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });
  await jest.advanceTimersByTimeAsync(100_000);
  expect(getStatuses()).toEqual(['failed', 'failed']);

  isReachable = true;
  await jest.advanceTimersByTimeAsync(30_000);
  expect(getStatuses()).toEqual(['loaded', 'failed']);

  await unmount();
  store.dispatch(objectDetailsResource.error('a', 'temporary'));
  fetchMock.mockClear();
  await jest.advanceTimersByTimeAsync(100_000);
  expect(fetchMock).not.toHaveBeenCalled();
});
