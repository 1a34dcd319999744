import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import type { State } from '@/core/types';
import { useIntl } from '@/intl/model/useIntl';
import type { Theme } from '@/theme/defaultTheme';
import { px } from '@/theme/px';
import { useStyles, useTheme } from '@/theme/ThemeContext';
import { Text } from '@/ui/base/Text';
import { VehicleIcon } from '@/ui/icons/VehicleIcon';
import { selectObjectPoints } from '../../state/mapPoints';

/** Smaller fleets appear too quickly to need a notice. */
const THRESHOLD = 50;

const createStyles = (theme: Theme) =>
  StyleSheet.create({
    overlay: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
    panel: {
      alignItems: 'center',
      backgroundColor: theme.objectMarkerLoadingBackgroundColor,
      borderRadius: px(theme.borderRadius),
      padding: 30,
    },
    text: { ...theme.fonts.mediumTitle, maxWidth: 220, textAlign: 'center' },
  });

/** Shown while the map starts up. */
export function MainMapLoadingConnected() {
  const styles = useStyles(createStyles);
  const theme = useTheme();
  const { translate } = useIntl();
  const isLarge = useSelector((state: State) => selectObjectPoints(state).length > THRESHOLD);
  if (!isLarge) return null;
  return (
    <View style={styles.overlay}>
      <View style={styles.panel}>
        <VehicleIcon
          fill={theme.objectMarkerLoadingIconFill}
          height={theme.objectMarkerLoadingIconHeight}
          width={theme.objectMarkerLoadingIconWidth}
        />
        <Text style={styles.text}>{translate('cvl_loading-vehicles')}</Text>
      </View>
    </View>
  );
}
