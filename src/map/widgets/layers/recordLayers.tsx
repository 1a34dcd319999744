import { useDispatch, useSelector } from 'react-redux';
import { useIntl } from '@/intl/model/useIntl';
import { AddressIcon } from '@/ui/icons/AddressIcon';
import { LocationIcon } from '@/ui/icons/LocationIcon';
import { VehicleIcon } from '@/ui/icons/VehicleIcon';
import { selectLocations } from '../../state/locations';
import {
  changeMapModuleSelectedLocationId,
  selectMapModuleSelectedAddressId,
  selectMapModuleSelectedLocationId,
  selectMapModuleSelectedPosition,
} from '../../state/mapModule';
import {
  selectAddressPoints,
  selectLocationPoints,
  selectObjectPoints,
  selectSelectedPointId,
} from '../../state/mapPoints';
import {
  selectMapViewAddressesClusteringEnabled,
  selectMapViewClusteringEnabled,
  selectMapViewMarkerSettingColorCluster,
  selectMapViewMarkerSettingColorPoints,
} from '../../state/mapView';
import { selectPointOnMap } from '../../state/pointOnMap';
import { AddressMarkerConnected } from '../markers/AddressMarkerConnected';
import { LocationMarker } from '../markers/LocationMarker';
import { ObjectMarkerConnected } from '../markers/ObjectMarkerConnected';
import { Z_INDEX } from '../markers/zIndex';
import { type LayerProps, MapLayer } from './MapLayer';

export function MapLayerObjectsConnected(props: LayerProps) {
  const { translate } = useIntl();
  return (
    <MapLayer
      {...props}
      clusteringEnabled={useSelector(selectMapViewClusteringEnabled)}
      clusterKind={{
        Icon: VehicleIcon,
        label: translate('cvl_vehicles'),
        markerSettingColor: useSelector(selectMapViewMarkerSettingColorPoints),
        markerSettingColorOption: useSelector(selectMapViewMarkerSettingColorCluster),
        testId: 'object-marker-cluster',
        zIndex: Z_INDEX.OBJECT,
      }}
      points={useSelector(selectObjectPoints)}
      renderMarker={({ id }) => <ObjectMarkerConnected objectId={id} />}
      selectedId={useSelector(selectSelectedPointId)}
    />
  );
}

export function MapLayerAddressesConnected(props: LayerProps) {
  const { translate } = useIntl();
  return (
    <MapLayer
      {...props}
      clusteringEnabled={useSelector(selectMapViewAddressesClusteringEnabled)}
      clusterKind={{
        Icon: AddressIcon,
        label: translate('mdx_addresses'),
        testId: 'address-marker-cluster',
      }}
      points={useSelector(selectAddressPoints)}
      renderMarker={({ id }) => <AddressMarkerConnected addressId={id} />}
      selectedId={useSelector(selectMapModuleSelectedAddressId)}
    />
  );
}

export function MapLayerLocationsConnected(props: LayerProps) {
  const { translate } = useIntl();
  const dispatch = useDispatch();
  const locations = useSelector(selectLocations);
  const selectedId = useSelector(selectMapModuleSelectedLocationId);
  return (
    <MapLayer
      {...props}
      clusteringEnabled={useSelector(selectMapViewClusteringEnabled)}
      clusterKind={{
        Icon: LocationIcon,
        label: translate('mdx_locations'),
        testId: 'location-marker-cluster',
      }}
      points={useSelector(selectLocationPoints)}
      renderMarker={({ id, position }) => (
        <LocationMarker
          isSelected={id === selectedId}
          location={locations.find(({ locationId }) => locationId === id)}
          onPress={() => dispatch(changeMapModuleSelectedLocationId(id))}
          position={position}
          testId="location-marker"
        />
      )}
      selectedId={selectedId}
    />
  );
}

/** Marks the pressed point itself; the place found there can lie some way off. */
export const PointOnMapMarkerConnected = () => (
  <LocationMarker
    isSelected
    location={useSelector(selectPointOnMap)}
    position={useSelector(selectMapModuleSelectedPosition)}
    testId="point-on-map-marker"
  />
);
