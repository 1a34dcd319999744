import { useSelector } from 'react-redux';
import { selectHasViewDriverGroupControlFlag } from '@/account/state/permissions';
import { DriversGroupIcon } from '@/ui/icons/DriversGroupIcon';
import { LabelledCardRow } from '@/ui/layout/LabelledCardRow';
import { StyledCardRowText } from '@/ui/layout/StyledCardRowText';
import { StyledTag } from '@/ui/layout/StyledTag';
import { StyledTagContainer } from '@/ui/layout/StyledTagContainer';
import { StyledTagText } from '@/ui/layout/StyledTagText';
import { TitledCard } from '@/ui/layout/TitledCard';
import { createSelectDriverGroupNames } from '../../state/groupedDrivers';

export function DriverGroupsCardConnected({ driverId }: { driverId: string }) {
  const isAllowed = useSelector(selectHasViewDriverGroupControlFlag);
  const names = useSelector(createSelectDriverGroupNames(driverId));
  if (!isAllowed) return null;
  return (
    <TitledCard testId="driver-groups-card" titleKey="mdx_groups">
      <LabelledCardRow Icon={DriversGroupIcon}>
        {names.length === 0 ? (
          <StyledCardRowText />
        ) : (
          <StyledTagContainer>
            {names.map((name, index) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: group names may repeat
              <StyledTag key={index}>
                <StyledTagText>{name}</StyledTagText>
              </StyledTag>
            ))}
          </StyledTagContainer>
        )}
      </LabelledCardRow>
    </TitledCard>
  );
}
