import { StyleSheet } from 'react-native';
import type { Theme } from '@/theme/defaultTheme';
import { px } from '@/theme/px';
import { useStyles } from '@/theme/ThemeContext';
import { Text } from '@/ui/base/Text';

interface FormHintProps {
  children?: string;
  isWarning?: boolean;
}

const createStyles = (theme: Theme) =>
  StyleSheet.create({
    hint: { color: theme.formHintColor, marginBottom: px(theme.gridGutter), marginTop: 4 },
    warning: { color: theme.formHintColorWarning },
  });

export function FormHint({ children, isWarning = false }: FormHintProps) {
  const styles = useStyles(createStyles);
  if (!children) return null;
  return <Text style={[styles.hint, isWarning && styles.warning]}>{children}</Text>;
}
