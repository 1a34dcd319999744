import { useSelector } from 'react-redux';
import { selectHasCurrentPositionControlFlag } from '@/account/state/permissions';
import { useIntl } from '@/intl/model/useIntl';
import { formatObjectDestination } from '@/objects/model/formatObject';
import { createSelectObjectByObjectId } from '@/objects/state/enrichedObjects';
import { MapMarker } from '@/platform/map/MapMarker';
import { getMarkerIds } from './getMarkerIds';
import { PIN_ANCHOR } from './PinIcon';
import { TRIP_MARKER_TYPES, TripMarkerIcon } from './TripMarkerIcon';

export function ObjectMarkerDestinationConnected({ objectId }: { objectId: string }) {
  const { localize, translate } = useIntl();
  const object = useSelector(createSelectObjectByObjectId(objectId));
  const hasCurrentPosition = useSelector(selectHasCurrentPositionControlFlag);
  const ids = getMarkerIds('object-marker-destination', objectId);
  return (
    <MapMarker
      {...ids}
      anchor={PIN_ANCHOR}
      description={localize(formatObjectDestination, object, hasCurrentPosition)}
      id={`${ids.id}-${TRIP_MARKER_TYPES.END}`}
      position={object?.destinationPosition}
      title={translate('cvl_destination')}
    >
      <TripMarkerIcon type={TRIP_MARKER_TYPES.END} />
    </MapMarker>
  );
}
