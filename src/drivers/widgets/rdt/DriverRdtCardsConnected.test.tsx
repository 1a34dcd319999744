/*
 * Checks that a failed request for driving times adds a failure notice while the cards stay
 * visible. The store first receives the times of one driver and the component renders them without
 * a notice. An error is then dispatched, and both the notice and today's card have to be on the
 * screen.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { controlFlagsResource } from '@/account/state/controlFlags';
import { createFeatureStore } from '@/testing/testFeature';
import { rdtResource } from '../../state/rdt';
import { DriverRdtCardsConnected } from './DriverRdtCardsConnected';

test('driving times that could not be updated are shown with the failure', async () => {
  const store = createFeatureStore([controlFlagsResource, rdtResource]);
  store.dispatch(controlFlagsResource.receive({ controlFlags: ['drivingTimes'] }));
  const times = [{ driverId: '1', remainingDailyDrivingTime: { duration: 'PT4H' } }];
  store.dispatch(rdtResource.receive(times, null, null, 'all'));
  await render(
    <Provider store={store}>
      <DriverRdtCardsConnected driverId="1" />
    </Provider>,
  );
  expect(screen.queryByTestId('load-failure')).toBeNull();

  await act(async () => void store.dispatch(rdtResource.error('all')));
  expect(screen.getByTestId('load-failure')).toBeOnTheScreen();
  expect(screen.getByTestId('driver-rdt-today-card')).toBeOnTheScreen();
});
