import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { controlFlagsResource } from '@/account/state/controlFlags';
import { settingsResource } from '@/account/state/settings';
import { mapViewSlice } from '@/map/state/mapView';
import { objectsResource } from '@/objects/state/objects';
import { mapMethods } from '@/testing/mocks/reactNativeMaps';
import { createFeatureStore } from '@/testing/testFeature';
import { createResponse } from '@/testing/testService';
import { traceResource } from '../state/tracks';
import { ObjectDetailsTabTraces } from './ObjectDetailsTabTraces';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  ...jest.requireActual('@/testing/mocks/reactNavigation'),
}));

test('a reopened trace is fitted again once it is up to date, but not on later reloads', async () => {
  jest.useFakeTimers();
  let end = 51;
  global.fetch = jest.fn(async () =>
    createResponse({
      body: [50, end].map((latitude) => ({ position: { latitude, longitude: 8 } })),
    }),
  );
  const store = createFeatureStore([
    controlFlagsResource,
    mapViewSlice,
    objectsResource,
    settingsResource,
    traceResource,
  ]);
  store.dispatch(controlFlagsResource.receive({ controlFlags: ['detailMap'] }));
  store.dispatch(settingsResource.receive([]));
  const van = { objectId: 'van', controlFlags: ['viewObject', 'viewTrack'] };
  store.dispatch(objectsResource.receive([van]));
  const settle = () => act(() => jest.advanceTimersByTimeAsync(20_000));
  const getFittedEnds = () =>
    mapMethods.fitToCoordinates.mock.calls.map(([corners]) => Math.round(corners.at(-1).latitude));
  const open = () =>
    render(
      <Provider store={store}>
        <ObjectDetailsTabTraces objectId="van" />
      </Provider>,
    );
  const measureMap = () => {
    const frame = screen.getByTestId('detail-map').parent;
    if (!frame) throw new Error('The map has no frame');
    return fireEvent(frame, 'layout', { nativeEvent: { layout: { height: 600, width: 300 } } });
  };

  await open();
  await settle();
  await screen.unmount();

  end = 53;
  await open();
  await measureMap();
  expect(getFittedEnds()).toEqual([51]);
  await settle();
  expect(getFittedEnds()).toEqual([51, 53]);

  end = 55;
  await act(async () => void store.dispatch(traceResource.refresh()));
  await settle();
  expect(traceResource.selectData(store.getState())).toMatchObject([
    {},
    { position: { latitude: 55 } },
  ]);
  expect(getFittedEnds()).toEqual([51, 53]);

  // Nor if the user has zoomed by then.
  await screen.unmount();
  end = 57;
  await open();
  await measureMap();
  const map = screen.getByTestId('detail-map');
  await fireEvent(map, 'regionChangeStart', {}, { isGesture: true });
  await settle();
  expect(getFittedEnds()).toEqual([51, 53, 55]);
});
