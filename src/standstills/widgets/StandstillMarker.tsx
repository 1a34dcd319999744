import { useSelector } from 'react-redux';
import { selectAddressesData } from '@/addresses/state/addresses';
import { useIntl } from '@/intl/model/useIntl';
import { getMarkerIds } from '@/map/widgets/markers/getMarkerIds';
import { PIN_ANCHOR } from '@/map/widgets/markers/PinIcon';
import { TRIP_MARKER_TYPES, TripMarkerIcon } from '@/map/widgets/markers/TripMarkerIcon';
import { MapMarker } from '@/platform/map/MapMarker';
import { useTheme } from '@/theme/ThemeContext';
import { ParkingIcon } from '@/ui/icons/ParkingIcon';
import type { Standstill } from '@/vocabulary/standstills';
import { formatStandstillPosition, formatStandstillTitle } from '../model/formatStandstill';

/** Keeps its own colour: a plate in the pin's white would hide the letter. */
function ParkingGlyph() {
  return <ParkingIcon fill={useTheme().parkingIconFill} />;
}

export function StandstillMarker({ standstill }: { standstill: Standstill }) {
  const { localize } = useIntl();
  const addresses = useSelector(selectAddressesData);
  return (
    <MapMarker
      {...getMarkerIds('standstill-marker', standstill.standstillId ?? '')}
      anchor={PIN_ANCHOR}
      description={localize(formatStandstillPosition, standstill, addresses)}
      position={standstill.position}
      title={localize(formatStandstillTitle, standstill)}
    >
      <TripMarkerIcon EndIcon={ParkingGlyph} type={TRIP_MARKER_TYPES.END} />
    </MapMarker>
  );
}
