import { render, screen } from '@testing-library/react-native';
import { Platform } from 'react-native';
import { Provider } from 'react-redux';
import { controlFlagsResource } from '@/account/state/controlFlags';
import { subscribe } from '@/core/eventBus';
import { objectsResource } from '@/objects/state/objects';
import { setIsFocused } from '@/testing/mocks/reactNavigation';
import { createFeatureStore } from '@/testing/testFeature';
import { FIT_MAIN_MAP_TO_OBJECT_ID } from '../model/topics';
import { mapViewSlice } from '../state/mapView';
import { DetailMapConnected } from './DetailMapConnected';
import { ObjectMarkerConnected } from './markers/ObjectMarkerConnected';

jest.mock('@react-navigation/native', () => jest.requireActual('@/testing/mocks/reactNavigation'));

test('the main map follows to the object of a detail map once, not with each return to it', async () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  const store = createFeatureStore([controlFlagsResource, mapViewSlice, objectsResource]);
  store.dispatch(controlFlagsResource.receive({ controlFlags: ['detailMap'] }));
  const position = { latitude: 50, longitude: 8 };
  store.dispatch(objectsResource.receive([{ objectId: 'van', position }]));
  const follow = jest.fn();
  subscribe(FIT_MAIN_MAP_TO_OBJECT_ID, follow);
  const createMap = () => (
    <Provider store={store}>
      <DetailMapConnected fitToPositions={[position]} objectId="van">
        <ObjectMarkerConnected isSelected objectId="van" />
      </DetailMapConnected>
    </Provider>
  );
  await render(createMap());
  for (const isFocused of [false, true]) {
    setIsFocused(isFocused);
    await screen.rerender(createMap());
    expect(screen.queryAllByTestId(/object-marker$/)).toHaveLength(Number(isFocused));
  }
  expect(follow.mock.calls).toEqual([['van']]);
});
