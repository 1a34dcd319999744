import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { useIntl } from '@/intl/model/useIntl';
import { MapMarker } from '@/platform/map/MapMarker';
import { useTheme } from '@/theme/ThemeContext';
import { EvChargerPinIcon } from '@/ui/icons/EvChargerPinIcon';
import type { MapPoint } from '../../model/clusters';
import {
  selectMapViewChargingStationsClusteringEnabled,
  selectMapViewShowChargingStations,
} from '../../state/mapView';
import { getMarkerIds } from '../markers/getMarkerIds';
import { PIN_ANCHOR } from '../markers/PinIcon';
import { type LayerProps, MapLayer } from './MapLayer';
import { useChargingStations } from './useChargingStations';

function ChargingStationMarker({ id, ...props }: MapPoint & { description?: string }) {
  const theme = useTheme();
  const { translate } = useIntl();
  return (
    <MapMarker
      {...props}
      {...getMarkerIds('charging-station-marker', id)}
      anchor={PIN_ANCHOR}
      title={translate('cvl_charging_station')}
    >
      <EvChargerPinIcon
        height={theme.chargingStationsMarkerIconHeight}
        width={theme.chargingStationsMarkerIconWidth}
      />
    </MapMarker>
  );
}

export function MapLayerChargingStationsConnected(props: LayerProps) {
  const { translate } = useIntl();
  const isShown = useSelector(selectMapViewShowChargingStations);
  const { showNotice, viewport } = props;
  const { hasFailed, stations } = useChargingStations(isShown, viewport);
  useEffect(
    () => (hasFailed ? showNotice('app_charging_stations_failed') : undefined),
    [hasFailed, showNotice],
  );
  const byId = new Map(stations.map((station) => [station.locationId, station]));
  const points = Array.from(byId, ([id, { position }]) => ({ id, position }));
  return (
    <MapLayer
      {...props}
      clusteringEnabled={useSelector(selectMapViewChargingStationsClusteringEnabled)}
      clusterKind={{
        Icon: EvChargerPinIcon,
        label: translate('cvl_charging_station'),
        testId: 'charging-station-marker-cluster',
      }}
      points={points}
      renderMarker={(point) => (
        <ChargingStationMarker {...point} description={byId.get(point.id)?.formattedAddress} />
      )}
    />
  );
}
