import { isEmpty } from '@/core/records';
import { useTimedIntl } from '@/intl/model/useTimedIntl';
import { useTheme } from '@/theme/ThemeContext';
import { DrivingTimeIcon } from '@/ui/icons/DrivingTimeIcon';
import { StopClockIcon } from '@/ui/icons/StopClockIcon';
import { EmptyState } from '@/ui/layout/EmptyState';
import { LabelledCardRow } from '@/ui/layout/LabelledCardRow';
import { StyledCardRow } from '@/ui/layout/StyledCardRow';
import { StyledCardRowLabel } from '@/ui/layout/StyledCardRowLabel';
import { StyledCardRowText } from '@/ui/layout/StyledCardRowText';
import { TitledCard } from '@/ui/layout/TitledCard';
import { formatDailyDrivingTime } from '../../model/formatDrivingTimes';
import { formatActivityStatus, formatWorkState } from '../../model/workState';
import { DriverCircleWorkStateIcon } from '../DriverCircleWorkStateIcon';
import { useDriver } from '../useDriver';

export function DriverWorkingTimesCard({ driverId }: { driverId: string }) {
  const { localize } = useTimedIntl();
  const theme = useTheme();
  const workState = useDriver(driverId)?.workState;
  return (
    <TitledCard testId="driver-working-times-card" titleKey="cvl_working_time">
      {workState && !isEmpty(workState) ? (
        <>
          <StyledCardRow
            icon={
              workState.workState ? (
                <DriverCircleWorkStateIcon size={theme.cardIconHeight} workState={workState} />
              ) : null
            }
            label={
              <StyledCardRowLabel>{localize(formatActivityStatus, workState)}</StyledCardRowLabel>
            }
          >
            <StyledCardRowText numberOfLines={null}>
              {localize(formatWorkState, workState)}
            </StyledCardRowText>
          </StyledCardRow>
          <LabelledCardRow
            Icon={StopClockIcon}
            labelKey="cvl_driver_working_time_total-today"
            showSeparator
          >
            <StyledCardRowText>{localize(formatDailyDrivingTime, workState)}</StyledCardRowText>
          </LabelledCardRow>
        </>
      ) : (
        <EmptyState icon={DrivingTimeIcon} isSmall textKey="cvl_no_working_times_reported" />
      )}
    </TitledCard>
  );
}
