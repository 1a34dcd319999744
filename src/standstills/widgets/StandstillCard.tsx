import { useSelector } from 'react-redux';
import { selectHasStandstillsControlFlag } from '@/account/state/permissions';
import { selectAddressesData } from '@/addresses/state/addresses';
import { formatSpanDuration, formatSpanEnd, formatSpanStart } from '@/intl/model/timeSpans';
import { useIntl } from '@/intl/model/useIntl';
import { usePlaceControls } from '@/map/widgets/usePlaceControls';
import { translateTripMode } from '@/trips/model/formatTrip';
import { PositionIcon } from '@/ui/icons/PositionIcon';
import { StyledSplitCardContainer } from '@/ui/layout/StyledSplitCardContainer';
import { TextCardRow } from '@/ui/layout/TextCardRow';
import { TitledCard } from '@/ui/layout/TitledCard';
import type { Standstill } from '@/vocabulary/standstills';
import { formatStandstillPosition, formatStandstillTitle } from '../model/formatStandstill';

export function StandstillCard({ standstill }: { standstill: Standstill }) {
  const { localize } = useIntl();
  const isAllowed = useSelector(selectHasStandstillsControlFlag);
  const addresses = useSelector(selectAddressesData);
  const controls = usePlaceControls('standstill', {
    description: localize(formatStandstillTitle, standstill),
    position: standstill.position,
    standstillId: standstill.standstillId ?? '',
  });
  if (!isAllowed) return null;

  return (
    <TitledCard testId="standstill-card" titleKey="mdx_standstill">
      <TextCardRow
        controls={controls}
        Icon={PositionIcon}
        labelKey="cvl_position"
        numberOfLines={null}
        text={localize(formatStandstillPosition, standstill, addresses)}
      />
      <StyledSplitCardContainer showSeparator>
        <TextCardRow labelKey="mdx_start" text={localize(formatSpanStart, standstill)} />
        <TextCardRow labelKey="mdx_end" text={localize(formatSpanEnd, standstill)} />
      </StyledSplitCardContainer>
      <StyledSplitCardContainer showSeparator>
        <TextCardRow labelKey="mdx_duration" text={localize(formatSpanDuration, standstill)} />
        <TextCardRow
          labelKey="cvl_trip_mode"
          text={localize(translateTripMode, standstill.tripMode)}
        />
      </StyledSplitCardContainer>
    </TitledCard>
  );
}
