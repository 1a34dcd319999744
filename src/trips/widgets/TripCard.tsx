import { useSelector } from 'react-redux';
import { selectHasViewTripsControlFlag } from '@/account/state/permissions';
import { selectAddressesData } from '@/addresses/state/addresses';
import { combineStrings } from '@/core/strings';
import type { State } from '@/core/types';
import { formatDriverName } from '@/drivers/model/formatDriver';
import { selectDriversData } from '@/drivers/state/drivers';
import { useIntl } from '@/intl/model/useIntl';
import { usePlaceControls } from '@/map/widgets/usePlaceControls';
import { TripModeIcon } from '@/objects/widgets/TripModeIcon';
import { ClockIcon } from '@/ui/icons/ClockIcon';
import { DestinationIcon } from '@/ui/icons/DestinationIcon';
import { DriversIcon } from '@/ui/icons/DriversIcon';
import { ExcessiveCorneringIcon } from '@/ui/icons/ExcessiveCorneringIcon';
import { PlayIcon } from '@/ui/icons/PlayIcon';
import { StyledCardRow } from '@/ui/layout/StyledCardRow';
import { StyledCardRowLabel } from '@/ui/layout/StyledCardRowLabel';
import { StyledCardRowText } from '@/ui/layout/StyledCardRowText';
import { StyledSplitCardContainer } from '@/ui/layout/StyledSplitCardContainer';
import { TextCardRow } from '@/ui/layout/TextCardRow';
import { TitledCard } from '@/ui/layout/TitledCard';
import type { TripRecord } from '@/vocabulary/trips';
import { getTripTexts, translateTripMode } from '../model/formatTrip';
import { isCurrentTraceDrivingTrip } from '../model/trips';

export function TripCard({ objectId, trip }: { objectId: string; trip: TripRecord }) {
  const { formatDateTime, localize, translate } = useIntl();
  const isAllowed = useSelector(selectHasViewTripsControlFlag);
  const driver = useSelector((state: State) => selectDriversData(state)[trip.driverId ?? '']);
  const texts = localize(getTripTexts, trip, useSelector(selectAddressesData));
  const startControls = usePlaceControls('tripStart', {
    description: texts.startLocation,
    objectId,
    position: trip.startPosition,
  });
  const endControls = usePlaceControls('tripEnd', {
    description: texts.endLocation,
    objectId,
    position: trip.endPosition,
  });
  if (!isAllowed) return null;

  const describe = (time: TripRecord['startTime'], place: string) =>
    combineStrings([formatDateTime(time, false, ''), place], ', ');
  return (
    <TitledCard testId="trip-card" titleKey="mdx_trip">
      <TextCardRow
        controls={startControls}
        Icon={PlayIcon}
        labelKey="mdx_departure"
        numberOfLines={null}
        text={describe(trip.startTime, texts.startLocation)}
      />
      <TextCardRow
        controls={endControls}
        Icon={DestinationIcon}
        labelKey="mdx_arrival"
        numberOfLines={null}
        showSeparator
        text={isCurrentTraceDrivingTrip(trip) ? '' : describe(trip.endTime, texts.endLocation)}
      />
      <StyledSplitCardContainer showSeparator>
        <StyledCardRow
          icon={<TripModeIcon size="22" tripMode={trip.tripMode} />}
          label={<StyledCardRowLabel>{translate('cvl_trip_mode')}</StyledCardRowLabel>}
        >
          <StyledCardRowText>{localize(translateTripMode, trip.tripMode)}</StyledCardRowText>
        </StyledCardRow>
        <TextCardRow Icon={DriversIcon} labelKey="mdx_driver" text={formatDriverName(driver)} />
      </StyledSplitCardContainer>
      <StyledSplitCardContainer showSeparator>
        <TextCardRow Icon={ExcessiveCorneringIcon} labelKey="mdx_distance" text={texts.distance} />
        <TextCardRow Icon={ClockIcon} labelKey="mdx_duration" text={texts.duration} />
      </StyledSplitCardContainer>
      {trip.purpose || trip.contact ? (
        <StyledSplitCardContainer showSeparator>
          <TextCardRow labelKey="cvl_purpose" numberOfLines={3} text={trip.purpose} />
          <TextCardRow labelKey="mdx_contact" numberOfLines={3} text={trip.contact} />
        </StyledSplitCardContainer>
      ) : null}
    </TitledCard>
  );
}
