import { act, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { controlFlagsResource } from '@/account/state/controlFlags';
import { createFeatureStore } from '@/testing/testFeature';
import { createResponse } from '@/testing/testService';
import { tripSmartFilterSlice } from '@/trips/state/tripSmartFilter';
import { tripsResource } from '@/trips/state/trips';
import TripDetails from './TripDetails';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => true,
}));

test('an open screen shows the trip that it is given next', async () => {
  jest.useFakeTimers();
  const trips = ['t1', 't2'].map((tripId) => ({
    endLocationDescription: { address: `End of ${tripId}` },
    endTime: '2026-01-01T08:41:00Z',
    objectId: '42',
    startTime: '2026-01-01T08:00:00Z',
    tripId,
  }));
  global.fetch = jest.fn(async () => createResponse({ body: trips }));
  const store = createFeatureStore([controlFlagsResource, tripSmartFilterSlice, tripsResource]);
  store.dispatch(controlFlagsResource.receive({ controlFlags: ['trips', 'viewTripRelatedData'] }));
  const show = (tripId: string) => (
    <Provider store={store}>
      <TripDetails objectId="42" tripId={tripId} />
    </Provider>
  );
  await render(show('t1'));
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(screen.getByText(/09:41, End of t1$/)).toBeVisible();
  await screen.rerender(show('t2'));
  expect(screen.getByText(/09:41, End of t2$/)).toBeVisible();
});
