import { StyleSheet, View } from 'react-native';
import { useTimedIntl } from '@/intl/model/useTimedIntl';
import { isValidWarning, type RemainingTime } from '../../model/drivingTimes';
import { formatDueTime, formatTimeToNextStop } from '../../model/formatDrivingTimes';
import { RdtText, type RdtTextOptions } from './RdtText';

interface DriverRdtNextStopProps extends RdtTextOptions {
  /** While the driver is on a break, says so instead of when the next one is due. */
  isBreak?: boolean;
  time: RemainingTime | undefined;
}

/** When the next break or rest period is due, and the time left if that is a warning. */
export function DriverRdtNextStop({ isBreak = false, time, ...options }: DriverRdtNextStopProps) {
  const { localize } = useTimedIntl();
  return (
    <View style={styles.line}>
      <RdtText {...options}>{localize(formatDueTime, time, isBreak && options.isPaused)}</RdtText>
      {isValidWarning(time) && (
        <RdtText {...options} warningLevel={time.warningLevel}>
          {localize(formatTimeToNextStop, time)}
        </RdtText>
      )}
    </View>
  );
}

// Wraps rather than truncates, because a time that is cut off can be misread.
const styles = StyleSheet.create({
  line: { columnGap: 4, flexDirection: 'row', flexWrap: 'wrap' },
});
