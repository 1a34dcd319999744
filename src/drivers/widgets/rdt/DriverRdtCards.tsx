import { useTimedIntl } from '@/intl/model/useTimedIntl';
import { BreakTachoIcon } from '@/ui/icons/BreakTachoIcon';
import { ClockForwardIcon } from '@/ui/icons/ClockForwardIcon';
import { DrivingTimeIcon } from '@/ui/icons/DrivingTimeIcon';
import { WorkPauseIcon } from '@/ui/icons/WorkPauseIcon';
import { LabelledCardRow } from '@/ui/layout/LabelledCardRow';
import { StyledCardRowText } from '@/ui/layout/StyledCardRowText';
import { TitledCard } from '@/ui/layout/TitledCard';
import type { DurationRest, RemainingDrivingTime } from '@/vocabulary/remainingDrivingTimes';
import { getDrivingTimes, getRemainingTime, getUsedAllowances } from '../../model/drivingTimes';
import { formatRdtCompensations } from '../../model/formatDrivingTimes';
import { isPaused, type MaybeWorkState } from '../../model/workState';
import { DriverRdtNextStop } from './DriverRdtNextStop';
import { DriverRdtRemainingTime } from './DriverRdtRemainingTime';
import { DriverRdtTagList } from './DriverRdtTagList';

export interface DriverRdtCardProps {
  rdt: RemainingDrivingTime;
  workState: MaybeWorkState;
}

interface RemainingTimeRowProps {
  record: DurationRest | null | undefined;
  workState: MaybeWorkState;
}

const RemainingTimeRow = ({ record, workState }: RemainingTimeRowProps) => (
  <LabelledCardRow Icon={DrivingTimeIcon} labelKey="cvl_remaining_driving_time">
    <DriverRdtRemainingTime isPaused={isPaused(workState)} time={getRemainingTime(record)} />
  </LabelledCardRow>
);

export function DriverRdtTodayCard({ rdt, workState }: DriverRdtCardProps) {
  if (!rdt.remainingDailyDrivingTime?.duration) return null;
  const { nextBreak, nextRest } = getDrivingTimes(rdt, workState);
  return (
    <TitledCard testId="driver-rdt-today-card" titleKey="cvl_driver_rdt_today">
      <RemainingTimeRow record={rdt.remainingDailyDrivingTime} workState={workState} />
      <LabelledCardRow Icon={WorkPauseIcon} labelKey="cvl_rdt_card_next_break_label" showSeparator>
        <DriverRdtNextStop isBreak isPaused={isPaused(workState)} time={nextBreak} />
      </LabelledCardRow>
      <LabelledCardRow
        Icon={BreakTachoIcon}
        labelKey="cvl_rdt_card_next_rest_period_label"
        showSeparator
      >
        <DriverRdtNextStop isPaused={isPaused(workState)} time={nextRest} />
      </LabelledCardRow>
    </TitledCard>
  );
}

export const DriverRdtCurrentWeekCard = ({ rdt, workState }: DriverRdtCardProps) => (
  <TitledCard testId="driver-rdt-current-week-card" titleKey="cvl_driver_rdt_current_week">
    <RemainingTimeRow record={rdt.remainingWeeklyDrivingTime} workState={workState} />
    <LabelledCardRow labelKey="cvl_rdt_daily_driving_time_extensions" showSeparator>
      <DriverRdtTagList
        tagList={getUsedAllowances(
          rdt.currentExtendedDailyDrivingTimes,
          rdt.maximumExtendedDailyDrivingTimes,
        )}
        tagText="10 h"
      />
    </LabelledCardRow>
    <LabelledCardRow labelKey="cvl_rdt_daily_reduced_rest_periods" showSeparator>
      <DriverRdtTagList
        tagList={getUsedAllowances(
          rdt.currentReducedDailyRestPeriods,
          rdt.maximumReducedDailyRestPeriods,
        )}
        tagText="< 11 h"
      />
    </LabelledCardRow>
  </TitledCard>
);

export function DriverRdtNextWeekCard({ rdt, workState }: DriverRdtCardProps) {
  if (!rdt.remainingWeeklyDrivingTimeNextWeek?.duration) return null;
  return (
    <TitledCard testId="driver-rdt-next-week-card" titleKey="cvl_driver_rdt_next_week">
      <RemainingTimeRow record={rdt.remainingWeeklyDrivingTimeNextWeek} workState={workState} />
    </TitledCard>
  );
}

export function DriverRdtCompensationCard({ rdt }: Pick<DriverRdtCardProps, 'rdt'>) {
  const { localize } = useTimedIntl();
  return (
    <TitledCard testId="driver-rdt-compensation-card" titleKey="cvl_driver_rdt_compensations">
      <LabelledCardRow Icon={ClockForwardIcon} labelKey="cvl_driver_rdt_balancing">
        <StyledCardRowText numberOfLines={null}>
          {localize(formatRdtCompensations, rdt).join('\n')}
        </StyledCardRowText>
      </LabelledCardRow>
    </TitledCard>
  );
}
