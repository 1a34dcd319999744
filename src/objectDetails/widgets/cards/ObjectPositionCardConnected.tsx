import { useSelector } from 'react-redux';
import { selectHasViewTripsControlFlag } from '@/account/state/permissions';
import { isValidString } from '@/core/strings';
import { useIntl } from '@/intl/model/useIntl';
import { ObjectDestinationElementConnected } from '@/map/widgets/position/ObjectDestinationElementConnected';
import { ObjectPositionElementConnected } from '@/map/widgets/position/ObjectPositionElementConnected';
import { isVehicle } from '@/objects/model/objectClasses';
import { getObjectLogbookMode } from '@/objects/model/objectGetters';
import { createSelectObjectByObjectId } from '@/objects/state/enrichedObjects';
import { TripModeIcon } from '@/objects/widgets/TripModeIcon';
import { translateTripMode } from '@/trips/model/formatTrip';
import { StyledCardRow } from '@/ui/layout/StyledCardRow';
import { StyledCardRowLabel } from '@/ui/layout/StyledCardRowLabel';
import { StyledCardRowText } from '@/ui/layout/StyledCardRowText';
import { TitledCard } from '@/ui/layout/TitledCard';
import { TripModes } from '@/vocabulary/trips';

function ObjectTripModeElement({ logbookMode }: { logbookMode: string }) {
  const { localize, translate } = useIntl();
  if (!isValidString(logbookMode) || logbookMode === TripModes.WAYTOWORK) return null;
  return (
    <StyledCardRow
      icon={<TripModeIcon size="22" tripMode={logbookMode} />}
      label={<StyledCardRowLabel>{translate('cvl_trip_mode')}</StyledCardRowLabel>}
      showSeparator
    >
      <StyledCardRowText>{localize(translateTripMode, logbookMode)}</StyledCardRowText>
    </StyledCardRow>
  );
}

export function ObjectPositionCardConnected({ objectId }: { objectId: string }) {
  const object = useSelector(createSelectObjectByObjectId(objectId));
  const canViewTrips = useSelector(selectHasViewTripsControlFlag);
  return (
    <TitledCard testId="object-position-card" titleKey="cvl_position">
      <ObjectPositionElementConnected objectId={objectId} />
      {isVehicle(object) && <ObjectDestinationElementConnected objectId={objectId} showSeparator />}
      {isVehicle(object) && canViewTrips && (
        <ObjectTripModeElement logbookMode={getObjectLogbookMode(object)} />
      )}
    </TitledCard>
  );
}
