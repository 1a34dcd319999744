import { act, render, screen, within } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { controlFlagsResource } from '@/account/state/controlFlags';
import { createFeatureStore } from '@/testing/testFeature';
import { createResponse } from '@/testing/testService';
import { standstillsResource } from '../state/standstills';
import {
  changeSelectedInterval,
  standstillsSmartFilterSlice,
} from '../state/standstillsSmartFilter';
import StandstillDetails from './StandstillDetails';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => true,
}));

test('an open standstill of today stays after midnight', async () => {
  jest.useFakeTimers({ now: new Date('2026-01-01T20:00:00Z') });
  const standstill = { endTime: '2026-01-01T08:41:00Z', standstillId: 's1' };
  global.fetch = jest
    .fn(async () => createResponse({ body: [] }))
    .mockResolvedValueOnce(createResponse({ body: [standstill] }));
  const store = createFeatureStore([
    controlFlagsResource,
    standstillsResource,
    standstillsSmartFilterSlice,
  ]);
  store.dispatch(controlFlagsResource.receive({ controlFlags: ['standstills'] }));
  store.dispatch(changeSelectedInterval('PERIOD_TODAY'));
  await render(
    <Provider store={store}>
      <StandstillDetails addressId="a1" standstillId="s1" />
    </Provider>,
  );
  await act(() => jest.advanceTimersByTimeAsync(1000));
  jest.setSystemTime(new Date('2026-01-02T20:00:00Z'));
  await act(() => {
    store.dispatch(controlFlagsResource.receive({ controlFlags: ['standstills'] }));
    return jest.advanceTimersByTimeAsync(1000);
  });
  expect(within(screen.getByTestId('standstill-card')).getByText(/09:41$/)).toBeVisible();
});
