/*
 * Checks on a simulated clock that the card keeps asking for the outputs after a command, until a
 * late change becomes visible.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { objectOutputsSaga } from '@/objects/effects/objectOutputs';
import { objectOutputsResource } from '@/objects/state/objectOutputs';
import { createFeatureStore } from '@/testing/testFeature';
import { createResponse } from '@/testing/testService';
import { ObjectIoCardConnected } from './ObjectIoCardConnected';

test('shows a command that is carried out long after it was accepted', async () => {
  jest.useFakeTimers();
  let state = 'OFF';
  // A GET reports whatever state holds at that moment, so the test plays the vehicle by
  // reassigning it. Any other method is the command and is simply accepted.
  const fetchMock = jest.fn(async (_: string, { method }: RequestInit) => {
    const output = { controlFlags: ['performObjectFunctions'], index: 0, objectId: 'a', state };
    return createResponse(method === 'GET' ? { body: [output] } : {});
  });
  global.fetch = fetchMock as unknown as typeof fetch;
  const store = createFeatureStore([objectOutputsResource], objectOutputsSaga);
  const pass = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));
  await render(
    <Provider store={store}>
      <ObjectIoCardConnected objectId="a" />
    </Provider>,
  );
  await act(async () => void store.dispatch(objectOutputsResource.request('a')));
  await pass(60_000);
  // A minute without a command brings no second request.
  expect(fetchMock).toHaveBeenCalledTimes(1);

  await fireEvent.press(screen.getByRole('switch'));
  await pass(60_000);
  // A minute after the command the outputs still report OFF. One further interval of 10 seconds is
  // enough to pick up ON.
  expect(screen.getByRole('switch')).not.toBeChecked();
  state = 'ON';
  await pass(10_000);
  expect(screen.getByRole('switch')).toBeChecked();
});
