import { StyleSheet, View } from 'react-native';
import { useIntl } from '@/intl/model/useIntl';
import { BreakTachoIcon } from '@/ui/icons/BreakTachoIcon';
import { DrivingTimeIcon } from '@/ui/icons/DrivingTimeIcon';
import { StopClockIcon } from '@/ui/icons/StopClockIcon';
import { WorkPauseIcon } from '@/ui/icons/WorkPauseIcon';
import { StyledListItemBodyRow } from '@/ui/lists/StyledListItemBodyRow';
import type { RemainingDrivingTime } from '@/vocabulary/remainingDrivingTimes';
import { getDrivingTimes } from '../../model/drivingTimes';
import { formatDailyDrivingTime } from '../../model/formatDrivingTimes';
import { isPaused, type MaybeWorkState } from '../../model/workState';
import { DriverRdtNextStop } from '../rdt/DriverRdtNextStop';
import { DriverRdtRemainingTime } from '../rdt/DriverRdtRemainingTime';

interface DriverRdtListElementProps {
  rdt: RemainingDrivingTime | undefined;
  searchTerm: string;
  workState: MaybeWorkState;
}

/** Time driven and time left today, above the next break and the next rest period. */
export function DriverRdtListElement({ rdt, searchTerm, workState }: DriverRdtListElementProps) {
  const { localize } = useIntl();
  const { nextBreak, nextRest, remainingToday } = getDrivingTimes(rdt, workState);
  const options = { inList: true, isPaused: isPaused(workState), searchTerm };
  return (
    <View style={styles.grid}>
      <View style={styles.cell}>
        <StyledListItemBodyRow
          icon={<StopClockIcon />}
          searchTerm={searchTerm}
          text={localize(formatDailyDrivingTime, workState)}
        />
      </View>
      <View style={styles.cell}>
        <StyledListItemBodyRow icon={<DrivingTimeIcon />}>
          <DriverRdtRemainingTime {...options} time={remainingToday} />
        </StyledListItemBodyRow>
      </View>
      <View style={styles.cell}>
        <StyledListItemBodyRow icon={<WorkPauseIcon />}>
          <DriverRdtNextStop {...options} isBreak time={nextBreak} />
        </StyledListItemBodyRow>
      </View>
      <View style={styles.cell}>
        <StyledListItemBodyRow icon={<BreakTachoIcon />}>
          <DriverRdtNextStop {...options} time={nextRest} />
        </StyledListItemBodyRow>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
  cell: { width: '50%' },
});
