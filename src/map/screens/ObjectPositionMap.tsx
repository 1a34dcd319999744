import { useSelector } from 'react-redux';
import { selectHasCurrentPositionControlFlag } from '@/account/state/permissions';
import type { ScreenProps } from '@/navigation/model/params';
import { isValidObjectPosition } from '@/objects/model/objectGetters';
import { isObjectPositionStatusMoving } from '@/objects/model/positionStatus';
import { createSelectObjectByObjectId } from '@/objects/state/enrichedObjects';
import { ObjectHeaderConnected } from '@/objects/widgets/ObjectHeaderConnected';
import { useCurrentTrace } from '@/trips/widgets/useCurrentTrace';
import { StyledSafeAreaView } from '@/ui/base/StyledSafeAreaView';
import { TitledCard } from '@/ui/layout/TitledCard';
import { getFitToPositions, getShownDestinationPosition } from '../model/objectPosition';
import { MapWithDetails } from '../widgets/MapWithDetails';
import { DetailMapTraceConnected } from '../widgets/markers/DetailMapTraceConnected';
import { ObjectMarkerConnected } from '../widgets/markers/ObjectMarkerConnected';
import { ObjectMarkerDestinationConnected } from '../widgets/markers/ObjectMarkerDestinationConnected';
import { ObjectDestinationElementConnected } from '../widgets/position/ObjectDestinationElementConnected';
import { ObjectPositionElementConnected } from '../widgets/position/ObjectPositionElementConnected';

export default function ObjectPositionMap({ fitTo, objectId }: ScreenProps<'objectPositionMap'>) {
  const object = useSelector(createSelectObjectByObjectId(objectId));
  const hasCurrentPosition = useSelector(selectHasCurrentPositionControlFlag);
  const trackPositions = useCurrentTrace(objectId);
  const showDestination = getShownDestinationPosition(object) !== undefined;
  return (
    <StyledSafeAreaView>
      <ObjectHeaderConnected objectId={objectId} />
      <MapWithDetails
        details={
          <TitledCard testId="object-position-card" titleKey="cvl_position">
            <ObjectPositionElementConnected hideMapControl objectId={objectId} />
            <ObjectDestinationElementConnected hideMapControl objectId={objectId} showSeparator />
          </TitledCard>
        }
        fitToPositions={getFitToPositions(fitTo, object, trackPositions)}
        // Navigation reuses the screen for other params, and a map is fitted only once.
        key={`${objectId} ${fitTo}`}
        objectId={objectId}
        showDetailMap={hasCurrentPosition && (isValidObjectPosition(object) || showDestination)}
        showVehicleIcon
        testId="object-position-map"
        trafficAvailable
      >
        <ObjectMarkerConnected isSelected objectId={objectId} />
        {showDestination && <ObjectMarkerDestinationConnected objectId={objectId} />}
        {isObjectPositionStatusMoving(object) && (
          <DetailMapTraceConnected objectId={objectId} trackPositions={trackPositions} />
        )}
      </MapWithDetails>
    </StyledSafeAreaView>
  );
}
