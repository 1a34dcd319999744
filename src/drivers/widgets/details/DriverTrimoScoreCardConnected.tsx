import { useIntl } from '@/intl/model/useIntl';
import { useTheme } from '@/theme/ThemeContext';
import { StyledProgressCircle } from '@/ui/layout/StyledProgressCircle';
import { TitledCard } from '@/ui/layout/TitledCard';
import { formatDriverKpiTrimoscoreText } from '../../model/driverScore';
import { getTrimoScoreColor } from '../DriverTrimoScoreIcon';
import { useDriverTrimoScore } from '../useDriver';

export function DriverTrimoScoreCardConnected({ driverId }: { driverId: string }) {
  const { localize } = useIntl();
  const theme = useTheme();
  const rating = useDriverTrimoScore(driverId);
  if (!rating) return null;
  const color = getTrimoScoreColor(theme, rating.status);
  return (
    <TitledCard testId="driver-trimo-score-card" titleKey="cvl_trimo_score">
      <StyledProgressCircle
        activeColor={color}
        fontColor={color}
        percent={rating.score * 100}
        text={localize(formatDriverKpiTrimoscoreText, rating.score)}
      />
    </TitledCard>
  );
}
