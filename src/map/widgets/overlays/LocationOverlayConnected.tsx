import { useSelector } from 'react-redux';
import { createSelectLocationByLocationId } from '../../state/locations';
import { selectMapModuleSelectedLocationId } from '../../state/mapModule';
import { LocationSheet } from './LocationSheet';

export function LocationOverlayConnected() {
  const locationId = useSelector(selectMapModuleSelectedLocationId);
  const location = useSelector(createSelectLocationByLocationId(locationId));
  if (!location) return null;
  return (
    <LocationSheet
      ids={{ locationId }}
      kind="location"
      location={location}
      position={location.position}
    />
  );
}
