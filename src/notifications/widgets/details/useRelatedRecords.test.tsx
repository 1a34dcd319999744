import { render } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { addressesResource } from '@/addresses/state/addresses';
import { navigationSlice } from '@/navigation/state/navigation';
import { objectsResource } from '@/objects/state/objects';
import { createFeatureStore } from '@/testing/testFeature';
import { useRelatedRecords } from './useRelatedRecords';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  ...jest.requireActual('@/testing/mocks/reactNavigation'),
}));

function OpenedEvent() {
  useRelatedRecords(JSON.parse('{ "addressId": "a1", "eventId": "e1", "objectId": "o1" }'));
  return null;
}

test('loads what is missing without restarting a download of the fleet', async () => {
  jest.useFakeTimers();
  const service = jest.fn((_url: string) => new Promise<Response>(() => undefined));
  global.fetch = service as typeof fetch;
  const store = createFeatureStore([addressesResource, navigationSlice, objectsResource]);
  store.dispatch(objectsResource.request());
  await jest.advanceTimersByTimeAsync(0);
  await render(
    <Provider store={store}>
      <OpenedEvent />
    </Provider>,
  );
  await jest.advanceTimersByTimeAsync(0);
  const paths = service.mock.calls.map(([url]) => new URL(url).pathname);
  expect(paths).toEqual(['/api/objects', '/api/addresses']);
});
