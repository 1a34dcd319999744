import { useSelector } from 'react-redux';
import { isValidPosition } from '@/vocabulary/positions';
import { selectMapModuleSelectedPosition } from '../../state/mapModule';
import { selectPointOnMap, selectPointOnMapStatus } from '../../state/pointOnMap';
import { LocationSheet } from './LocationSheet';

/** Opens at once, and fills in when the lookup of the point has finished. */
export function PointOnMapOverlayConnected() {
  const position = useSelector(selectMapModuleSelectedPosition);
  const location = useSelector(selectPointOnMap);
  const status = useSelector(selectPointOnMapStatus);
  if (!isValidPosition(position)) return null;
  return (
    <LocationSheet
      hasFailed={status === 'failed'}
      ids={location && { pointOnMapId: location.locationId }}
      kind="pointOnMap"
      location={location}
      position={position}
    />
  );
}
