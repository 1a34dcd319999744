import { render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { legacy_createStore } from 'redux';
import { controlFlagsResource } from '@/account/state/controlFlags';
import { combineSlices } from '@/core/defineSlice';
import { createActions } from '@/core/resource/actions';
import { driversResource } from '@/drivers/state/drivers';
import ObjectsDetails from '@/objectDetails/screens/ObjectsDetails';
import { VehicleObjectModel } from '@/vocabulary/vehicleObject';
import { selectObjectsModuleListSorted } from '../../state/filteredObjects';
import { objectsResource } from '../../state/objects';
import { ObjectsListItemConnected } from './ObjectsListItemConnected';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  ...jest.requireActual('@/testing/mocks/reactNavigation'),
}));

const receive = (resourceName: string, body: unknown) =>
  createActions({ resourceName }).receive(body);

test.each([5, 'x', true, null, {}, [null], { a: {} }])(
  'a vehicle with %j in every field does not break the list',
  async (value) => {
    const store = legacy_createStore(
      combineSlices([controlFlagsResource, driversResource, objectsResource]),
    );
    const odd = Object.fromEntries(Object.values(VehicleObjectModel).map((name) => [name, value]));
    const objectAssignment = { driverRole: 'DRIVER', objectId: '1' };
    store.dispatch(receive('controlFlags', { controlFlags: ['assets', 'currentPosition'] }));
    store.dispatch(receive('drivers', [{ driverId: 'd', name: value, objectAssignment }]));
    store.dispatch(
      receive('objects', [
        { ...odd, objectId: '1' },
        { objectId: '2', name: 'Van' },
      ]),
    );
    expect(selectObjectsModuleListSorted(store.getState())).toHaveLength(2);
    await render(
      <Provider store={store}>
        <ObjectsListItemConnected objectId="1" />
        <ObjectsDetails objectId="1" />
      </Provider>,
    );
    expect(JSON.stringify(screen.toJSON())).not.toMatch(/NaN|undefined|Invalid|\[object/);
  },
);
