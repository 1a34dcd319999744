import { createResponse, createTestStore, thingsResource } from '@/testing/testService';
import { refreshLoadedResources } from './refresh';

test('a refresh restarts a running request and skips resources that were never requested', async () => {
  jest.useFakeTimers();
  const fetchMock = jest.fn();
  global.fetch = fetchMock;
  const { run, store } = createTestStore();
  fetchMock.mockReturnValueOnce(new Promise(() => undefined));
  fetchMock.mockImplementation(async () => createResponse({ body: [{ thingId: '1' }] }));
  run(refreshLoadedResources, [thingsResource]);
  expect(fetchMock).not.toHaveBeenCalled();
  store.dispatch({ type: 'things/FETCH_REQUEST' });
  run(refreshLoadedResources, [thingsResource]);
  await jest.advanceTimersByTimeAsync(10);
  expect(store.getState()).toMatchObject({ things: { data: { '1': {} }, fetchState: 'resolved' } });
});
