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
      ...theme.fonts.regularBody,
      backgroundColor: theme.listStickyHeaderBackgroundColor,
      color: theme.listStickyHeaderColor,
      padding: px(theme.gridGutter),
      textAlign: 'center',
    },
  });

/** A line above a list that says what is missing from it. */
export function ListNotice({ textKey }: { textKey: string }) {
  const styles = useStyles(createStyles);
  const { translate } = useIntl();
  return (
    <Text {...getTestId('list-notice')} accessibilityRole="alert" style={styles.notice}>
      {translate(textKey)}
    </Text>
  );
}
