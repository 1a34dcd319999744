/*
 * Builds the position card of the object details. The position row is unconditional, while the
 * destination and trip mode rows depend on the kind of object. Each connected row gets just the
 * object's id and reads its own data, so this card selects the record merely to choose the rows
 * and to find the logbook mode.
 */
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
import { LabelledCardRow } from '@/ui/layout/LabelledCardRow';
import { StyledCardRowText } from '@/ui/layout/StyledCardRowText';
import { TitledCard } from '@/ui/layout/TitledCard';
import { TripModes } from '@/vocabulary/trips';

function ObjectTripModeElement({ logbookMode }: { logbookMode: string }) {
  const { localize } = useIntl();
  // Returning null drops the whole row, its separator included, so the card ends at the row before
  // it. WAYTOWORK is a valid mode that is deliberately not displayed here.
  if (!isValidString(logbookMode) || logbookMode === TripModes.WAYTOWORK) return null;
  return (
    <LabelledCardRow
      icon={<TripModeIcon size="22" tripMode={logbookMode} />}
      labelKey="cvl_trip_mode"
      showSeparator
    >
      <StyledCardRowText>{localize(translateTripMode, logbookMode)}</StyledCardRowText>
    </LabelledCardRow>
  );
}

export function ObjectPositionCardConnected({ objectId }: { objectId: string }) {
  const object = useSelector(createSelectObjectByObjectId(objectId));
  // Hides the trip mode alone; a vehicle's destination stays visible without this permission.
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
