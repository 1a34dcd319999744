/*
 * Lists the current infringements of a driver in one card, or renders nothing if there are none.
 * The card takes the infringements from the driving times and gives each to a pair of rows: the
 * level with its icon and description, then the start time. If the driver's work state is unknown,
 * a hint comes first, which also decides whether the first infringement needs a separator.
 */
import { useIntl } from '@/intl/model/useIntl';
import { px } from '@/theme/px';
import { useTheme } from '@/theme/ThemeContext';
import { DescriptionIcon } from '@/ui/icons/DescriptionIcon';
import { LabelledCardRow } from '@/ui/layout/LabelledCardRow';
import { StyledCardRow } from '@/ui/layout/StyledCardRow';
import { StyledCardRowLabel } from '@/ui/layout/StyledCardRowLabel';
import { StyledCardRowText } from '@/ui/layout/StyledCardRowText';
import { TitledCard } from '@/ui/layout/TitledCard';
import type { CurrentInfringement } from '@/vocabulary/remainingDrivingTimes';
import { WorkStates } from '@/vocabulary/workStates';
import {
  formatRdtInfringement,
  getInfringementLevelType,
  getRdtInfringements,
} from '../../model/infringements';
import { DriverRdtInfringementIcon } from '../DriverRdtInfringementIcon';
import type { DriverRdtCardProps } from './DriverRdtCards';

interface InfringementRowsProps {
  infringement: CurrentInfringement;
  showSeparator: boolean;
}

function InfringementRows({ infringement, showSeparator }: InfringementRowsProps) {
  const { localize } = useIntl();
  const { gridGutter } = useTheme();
  // The formatter returns all three texts at once, already localized, so the rows below only place
  // them.
  const { levelDescription, levelTitle, startTime } = localize(formatRdtInfringement, infringement);
  return (
    <>
      <StyledCardRow
        icon={
          <DriverRdtInfringementIcon
            infringementLevelType={getInfringementLevelType(infringement)}
          />
        }
        label={<StyledCardRowLabel>{levelTitle}</StyledCardRowLabel>}
        showSeparator={showSeparator}
        style={{ marginBottom: px(gridGutter) }}
      >
        <StyledCardRowText numberOfLines={null}>{levelDescription}</StyledCardRowText>
      </StyledCardRow>
      <LabelledCardRow labelKey="cvl_start_time">
        <StyledCardRowText numberOfLines={null}>{startTime}</StyledCardRowText>
      </LabelledCardRow>
    </>
  );
}

export function DriverRdtInfringementsCard({ rdt, workState }: DriverRdtCardProps) {
  const { translate } = useIntl();
  const infringements = getRdtInfringements(rdt);
  // Comes after the hook call, because React needs the same hooks in the same order on each
  // render, with or without infringements.
  if (infringements.length === 0) return null;
  // A missing work state is not UNKNOWN, so it shows no hint. With the hint, two infringements get
  // the separators true and true; without it they get false and true, so that the card doesn't
  // open with a line.
  const hasHint = workState?.workState === WorkStates.UNKNOWN;
  return (
    <TitledCard testId="driver-rdt-infringements-week-card" titleKey="cvl_driver_rdt_infringements">
      {hasHint && (
        <LabelledCardRow Icon={DescriptionIcon}>
          <StyledCardRowText numberOfLines={null}>
            {translate('cvl_driver_rdt_infringements_workstate_unknown_hint')}
          </StyledCardRowText>
        </LabelledCardRow>
      )}
      {infringements.map((infringement, index) => (
        <InfringementRows
          infringement={infringement}
          // biome-ignore lint/suspicious/noArrayIndexKey: infringements have no id
          key={index}
          showSeparator={hasHint || index > 0}
        />
      ))}
    </TitledCard>
  );
}
