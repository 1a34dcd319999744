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
import { StyledCard } from '@/ui/layout/StyledCard';
import { StyledCardHeader } from '@/ui/layout/StyledCardHeader';
import { StyledCardRow, type StyledCardRowProps } from '@/ui/layout/StyledCardRow';
import { StyledCardRowIcon } from '@/ui/layout/StyledCardRowIcon';
import { StyledCardRowLabel } from '@/ui/layout/StyledCardRowLabel';
import { StyledCardRowText } from '@/ui/layout/StyledCardRowText';
import { StyledSplitCardContainer } from '@/ui/layout/StyledSplitCardContainer';
import type { TripRecord } from '@/vocabulary/trips';
import { getTripTexts, translateTripMode } from '../model/formatTrip';
import { isCurrentTraceDrivingTrip } from '../model/trips';

interface RowProps extends Pick<StyledCardRowProps, 'controls' | 'icon' | 'showSeparator'> {
  /** A translation key. */
  label: string;
  numberOfLines?: number | null;
  text: string | null | undefined;
}

function Row({ label, numberOfLines, text, ...props }: RowProps) {
  const { translate } = useIntl();
  return (
    <StyledCardRow {...props} label={<StyledCardRowLabel>{translate(label)}</StyledCardRowLabel>}>
      <StyledCardRowText numberOfLines={numberOfLines}>{text}</StyledCardRowText>
    </StyledCardRow>
  );
}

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
    <StyledCard testId="trip-card">
      <StyledCardHeader>{translate('mdx_trip')}</StyledCardHeader>
      <Row
        controls={startControls}
        icon={<StyledCardRowIcon icon={<PlayIcon />} />}
        label="mdx_departure"
        numberOfLines={null}
        text={describe(trip.startTime, texts.startLocation)}
      />
      <Row
        controls={endControls}
        icon={<StyledCardRowIcon icon={<DestinationIcon />} />}
        label="mdx_arrival"
        numberOfLines={null}
        showSeparator
        text={isCurrentTraceDrivingTrip(trip) ? '' : describe(trip.endTime, texts.endLocation)}
      />
      <StyledSplitCardContainer showSeparator>
        <Row
          icon={<TripModeIcon size="22" tripMode={trip.tripMode} />}
          label="cvl_trip_mode"
          text={localize(translateTripMode, trip.tripMode)}
        />
        <Row
          icon={<StyledCardRowIcon icon={<DriversIcon />} />}
          label="mdx_driver"
          text={formatDriverName(driver)}
        />
      </StyledSplitCardContainer>
      <StyledSplitCardContainer showSeparator>
        <Row
          icon={<StyledCardRowIcon icon={<ExcessiveCorneringIcon />} />}
          label="mdx_distance"
          text={texts.distance}
        />
        <Row
          icon={<StyledCardRowIcon icon={<ClockIcon />} />}
          label="mdx_duration"
          text={texts.duration}
        />
      </StyledSplitCardContainer>
      {trip.purpose || trip.contact ? (
        <StyledSplitCardContainer showSeparator>
          <Row label="cvl_purpose" numberOfLines={3} text={trip.purpose} />
          <Row label="mdx_contact" numberOfLines={3} text={trip.contact} />
        </StyledSplitCardContainer>
      ) : null}
    </StyledCard>
  );
}
