import { StyleSheet, View } from 'react-native';
import type { Theme } from '@/theme/defaultTheme';
import { useStyles } from '@/theme/ThemeContext';
import { Text } from '@/ui/base/Text';

interface FormLabelProps {
  children?: string;
  disabled?: boolean;
  error?: string;
}

const createStyles = (theme: Theme) =>
  StyleSheet.create({
    container: { marginBottom: 6 },
    label: { color: theme.formLabelColor },
    labelDisabled: { opacity: Number(theme.buttonDisabledOpacity) },
    error: { color: theme.formLabelErrorColor },
  });

/** A field's label, with its validation error below. */
export function FormLabel({ children, disabled = false, error }: FormLabelProps) {
  const styles = useStyles(createStyles);
  if (!children && !error) return null;
  return (
    <View style={styles.container}>
      {Boolean(children) && (
        <Text style={[styles.label, disabled && styles.labelDisabled]}>{children}</Text>
      )}
      {Boolean(error) && (
        <Text accessibilityLiveRegion="polite" style={styles.error}>
          {error}
        </Text>
      )}
    </View>
  );
}
