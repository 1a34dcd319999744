import { addressesResource } from '@/addresses/state/addresses';
import {
  addressesSmartFilterSlice,
  changeAddressSmartFilterColor,
} from '@/addresses/state/addressesSmartFilter';
import { inModule } from '@/navigation/state/currentModule';
import { createFeatureStore } from '@/testing/testFeature';
import { selectMapModuleAddressesIdsFiltered } from './mapAddresses';
import { changeMapViewShowAddresses, mapViewSlice } from './mapView';

const position = { latitude: 54.3, longitude: 10.1 };

test('the map shows the visible addresses that pass its filter, unless they are switched off', () => {
  const store = createFeatureStore([addressesResource, addressesSmartFilterSlice, mapViewSlice]);
  const getIds = () =>
    selectMapModuleAddressesIdsFiltered({
      ...store.getState(),
      navigation: { data: { moduleName: 'map' } },
    });
  store.dispatch(
    addressesResource.receive([
      { addressId: 'red', color: 'darkred', position, visible: true },
      { addressId: 'blue', color: 'dark-blue', position, visible: true },
      { addressId: 'hidden', color: 'darkred', position, visible: false },
      { addressId: 'lost', color: 'darkred', visible: true },
    ]),
  );
  expect(getIds()).toEqual(['red', 'blue']);
  store.dispatch(inModule('map', changeAddressSmartFilterColor('darkred')));
  expect(getIds()).toEqual(['red']);
  store.dispatch(changeMapViewShowAddresses(false));
  expect(getIds()).toEqual([]);
});
