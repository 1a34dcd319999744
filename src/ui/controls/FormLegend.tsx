import { StyleSheet } from 'react-native';
import { useIntl } from '@/intl/model/useIntl';
import type { Theme } from '@/theme/defaultTheme';
import { px } from '@/theme/px';
import { useStyles } from '@/theme/ThemeContext';
import { Text } from '@/ui/base/Text';

const createStyles = (theme: Theme) =>
  StyleSheet.create({
    legend: {
      ...theme.fonts.smallTitle,
      color: theme.formLegendColor,
      marginBottom: px(theme.gridGutter),
    },
  });

/** A fieldset's heading; `stringCode` is a translation key. */
export function FormLegend({ stringCode }: { stringCode?: string }) {
  const styles = useStyles(createStyles);
  const { translate } = useIntl();
  if (!stringCode) return null;
  return (
    <Text accessibilityRole="header" style={styles.legend}>
      {translate(stringCode)}
    </Text>
  );
}
