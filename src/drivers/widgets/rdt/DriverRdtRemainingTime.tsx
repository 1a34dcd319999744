/*
 * Renders a remaining driving time in the colours of its warning level. Without a time the level
 * is undefined, so RdtText uses its NO_WARNING default, and the formatter decides the text.
 */
import { useIntl } from '@/intl/model/useIntl';
import type { RemainingTime } from '../../model/drivingTimes';
import { formatRemainingDrivingTime } from '../../model/formatDrivingTimes';
import { RdtText, type RdtTextOptions } from './RdtText';

interface DriverRdtRemainingTimeProps extends RdtTextOptions {
  time: RemainingTime | undefined;
}

export function DriverRdtRemainingTime({ time, ...options }: DriverRdtRemainingTimeProps) {
  const { localize } = useIntl();
  return (
    <RdtText {...options} warningLevel={time?.warningLevel}>
      {localize(formatRemainingDrivingTime, time)}
    </RdtText>
  );
}
