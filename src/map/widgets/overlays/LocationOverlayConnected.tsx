import { useSelector } from 'react-redux';
import { selectSelectedLocation } from '../../state/mapSelection';
import { LocationSheet } from './LocationSheet';

export function LocationOverlayConnected() {
  const location = useSelector(selectSelectedLocation);
  if (!location) return null;
  return (
    <LocationSheet
      ids={{ locationId: location.locationId }}
      kind="location"
      location={location}
      position={location.position}
    />
  );
}
