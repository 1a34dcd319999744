import { StyleSheet, View } from 'react-native';
import { useIntl } from '@/intl/model/useIntl';
import { StyledListItemTitle } from '@/ui/lists/StyledListItemTitle';
import { formatDriverKpiTrimoscoreText } from '../../model/driverScore';
import { DriverTrimoScoreIcon } from '../DriverTrimoScoreIcon';
import { useDriverTrimoScore } from '../useDriver';

interface DriverTrimoScoreProps {
  driverId: string;
  searchTerm: string;
}

export function DriverTrimoScoreConnected({ driverId, searchTerm }: DriverTrimoScoreProps) {
  const { localize } = useIntl();
  const rating = useDriverTrimoScore(driverId);
  if (!rating) return null;
  return (
    <View style={styles.score}>
      <DriverTrimoScoreIcon status={rating.status} />
      <StyledListItemTitle searchTerm={searchTerm} style={styles.text}>
        {localize(formatDriverKpiTrimoscoreText, rating.score)}
      </StyledListItemTitle>
    </View>
  );
}

const styles = StyleSheet.create({
  score: { alignItems: 'center', flexDirection: 'row', gap: 4, marginLeft: 'auto' },
  // Wide enough for two decimals, so that the faces of all rows line up.
  text: { marginBottom: 0, minWidth: 32, textAlign: 'right' },
});
