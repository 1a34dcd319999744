import { StyleSheet } from 'react-native';
import { useIntl } from '@/intl/model/useIntl';
import type { Theme } from '@/theme/defaultTheme';
import { px } from '@/theme/px';
import { useStyles } from '@/theme/ThemeContext';
import { Text } from '@/ui/base/Text';
import { getTestId } from '@/ui/base/testId';

const createStyles = (theme: Theme) =>
  StyleSheet.create({
    notice: {
      ...theme.fonts.label,
      alignSelf: 'center',
      backgroundColor: theme.mapMarkerClusterCountBackgroundColor,
      borderRadius: 14,
      color: theme.mapMarkerClusterCountFontColor,
      margin: px(theme.gridGutter),
      overflow: 'hidden',
      paddingHorizontal: 12,
      paddingVertical: 6,
      pointerEvents: 'none',
      textAlign: 'center',
    },
  });

/** A line on the map that says what is missing from it. */
export function MapNotice({ textKey }: { textKey: string }) {
  const styles = useStyles(createStyles);
  const { translate } = useIntl();
  return (
    <Text {...getTestId('map-notice')} accessibilityRole="alert" style={styles.notice}>
      {translate(textKey)}
    </Text>
  );
}
