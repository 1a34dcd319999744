import { StyleSheet, View } from 'react-native';
import { useTheme } from '@/theme/ThemeContext';
import { LockIcon } from '@/ui/icons/LockIcon';
import { MailIcon } from '@/ui/icons/MailIcon';
import { PersonIcon } from '@/ui/icons/PersonIcon';
import { PhoneIcon } from '@/ui/icons/PhoneIcon';
import { StreetViewIcon } from '@/ui/icons/StreetViewIcon';
import { getStyledCardRows } from '@/ui/layout/getStyledCardRows';
import { InitialsIcon } from '@/ui/layout/InitialsIcon';
import { NoDataIndicator } from '@/ui/layout/NoDataIndicator';
import { StyledCard } from '@/ui/layout/StyledCard';
import { StyledCardDescription } from '@/ui/layout/StyledCardDescription';
import { StyledCardHeader } from '@/ui/layout/StyledCardHeader';
import { StyledCardRow } from '@/ui/layout/StyledCardRow';
import { StyledCardRowIcon } from '@/ui/layout/StyledCardRowIcon';
import { StyledCardRowLabel } from '@/ui/layout/StyledCardRowLabel';
import { StyledCardRowText } from '@/ui/layout/StyledCardRowText';
import { StyledProgressCircle } from '@/ui/layout/StyledProgressCircle';
import { StyledSplitCardContainer } from '@/ui/layout/StyledSplitCardContainer';
import { StyledStrikeThroughTag } from '@/ui/layout/StyledStrikeThroughTag';
import { StyledTag } from '@/ui/layout/StyledTag';
import { StyledTagContainer } from '@/ui/layout/StyledTagContainer';
import { StyledTagText } from '@/ui/layout/StyledTagText';
import { Specimen } from './Specimen';

const GROUPS = ['North', 'Refrigerated trailers', 'Long distance', 'Night shift'];

export function CardsSection() {
  const theme = useTheme();
  const action = {
    fill: theme.cardActionButtonIconFill,
    height: theme.cardActionButtonIconHeight,
    width: theme.cardActionButtonIconWidth,
  };
  return (
    <>
      <StyledCard>
        <StyledCardHeader>Contact</StyledCardHeader>
        <StyledCardDescription>Whom to call when the truck is at the gate.</StyledCardDescription>
        {getStyledCardRows([
          <StyledCardRow
            controls={[{ icon: <PhoneIcon {...action} />, sortOrder: 1 }]}
            icon={<StyledCardRowIcon icon={<PersonIcon />} />}
            key="name"
            label={<StyledCardRowLabel>Name</StyledCardRowLabel>}
          >
            <StyledCardRowText>Anna Maria Berg</StyledCardRowText>
          </StyledCardRow>,
          <StyledCardRow key="phone" label={<StyledCardRowLabel>Telephone</StyledCardRowLabel>}>
            <StyledCardRowText />
          </StyledCardRow>,
          <StyledSplitCardContainer key="split">
            <StyledCardRow label={<StyledCardRowLabel>Ignition</StyledCardRowLabel>}>
              <StyledCardRowText>On</StyledCardRowText>
            </StyledCardRow>
            <StyledCardRow label={<StyledCardRowLabel>Battery</StyledCardRowLabel>}>
              <StyledCardRowText highlight>12 %</StyledCardRowText>
            </StyledCardRow>
          </StyledSplitCardContainer>,
          <StyledCardRow
            controls={[
              { icon: <PhoneIcon {...action} />, sortOrder: 1 },
              { icon: <MailIcon {...action} />, sortOrder: 2 },
              { icon: <StreetViewIcon {...action} />, sortOrder: 3 },
            ]}
            key="position"
            label={<StyledCardRowLabel>Position</StyledCardRowLabel>}
          >
            <StyledCardRowText numberOfLines={null}>
              Petersen Logistics, Am Alten Hafen 12, gate 4 behind the weighbridge, 20457 Hamburg
            </StyledCardRowText>
          </StyledCardRow>,
          <StyledCardRow key="groups" label={<StyledCardRowLabel>Groups</StyledCardRowLabel>}>
            <StyledTagContainer>
              {GROUPS.map((group, index) => (
                <StyledStrikeThroughTag key={group} strikeThrough={index === 2}>
                  <StyledTagText>{group}</StyledTagText>
                </StyledStrikeThroughTag>
              ))}
            </StyledTagContainer>
          </StyledCardRow>,
        ])}
      </StyledCard>
      <StyledCard disabled>
        <StyledCardHeader>Disabled</StyledCardHeader>
        <StyledTag>
          <StyledTagText>A tag</StyledTagText>
        </StyledTag>
      </StyledCard>
      <StyledCard>
        <StyledCardHeader>Nothing there</StyledCardHeader>
        <NoDataIndicator
          icon={<LockIcon fill={theme.noDataIndicatorIconColor} height="50" width="50" />}
          isSmall
          text="You may not see the driver of this vehicle"
        />
      </StyledCard>
      <Specimen title="Scores: 0, 33, 50, 75 and 100 percent">
        <View style={styles.row}>
          {[0, 33, 50, 75, 100].map((percent) => (
            <StyledProgressCircle key={percent} percent={percent} radius={32} text={percent} />
          ))}
        </View>
      </Specimen>
      <Specimen title="Initials">
        <View style={styles.row}>
          {['Anna Maria Berg', 'Bo', 'clara Ödegård', 'Dirk de Vries', 'émile Zola', '🚗'].map(
            (name) => (
              <InitialsIcon key={name}>{name}</InitialsIcon>
            ),
          )}
        </View>
      </Specimen>
    </>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 } });
