import type { StyleProp, TextStyle } from 'react-native';
import { useSelector } from 'react-redux';
import { useIntl } from '@/intl/model/useIntl';
import { selectAppUsageTimeMs } from '@/sync/state/appUsage';
import { SelectableText } from '@/ui/base/SelectableText';
import { getRemainingMinEvaluationPeriodMs } from '../model/rateUs';
import {
  selectRateUsAppUsageSinceLastRequestMs,
  selectRateUsBannerState,
  selectRateUsLastChangeTimestampMs,
} from '../state/rateUs';

/** For developers: how long until the banner is due. */
export function RateUsDevInfoConnected({ style }: { style?: StyleProp<TextStyle> }) {
  const { formatDateTime, formatDurationMs } = useIntl();
  const usage = useSelector(selectAppUsageTimeMs);
  const usageSince = useSelector(selectRateUsAppUsageSinceLastRequestMs);
  const bannerState = useSelector(selectRateUsBannerState);
  const lastChange = useSelector(selectRateUsLastChangeTimestampMs);
  const remaining = formatDurationMs(getRemainingMinEvaluationPeriodMs(lastChange));
  return [
    `App usage: ${formatDurationMs(usage)}`,
    `RateUs usage: ${usageSince === 0 ? '-' : formatDurationMs(usageSince)} (${bannerState})`,
    `RateUs min eval time: ${remaining} (since ${formatDateTime(lastChange)})`,
  ].map((line) => (
    <SelectableText key={line} style={style}>
      {line}
    </SelectableText>
  ));
}
