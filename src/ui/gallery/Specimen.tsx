import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Theme } from '@/theme/defaultTheme';
import { useStyles } from '@/theme/ThemeContext';
import { Text } from '@/ui/base/Text';

const createStyles = (theme: Theme) =>
  StyleSheet.create({
    title: { ...theme.fonts.label, color: theme.defaultTextLabelColor, marginVertical: 8 },
  });

/** A captioned example in the gallery. */
export function Specimen({ children, title }: { children: ReactNode; title: string }) {
  const styles = useStyles(createStyles);
  return (
    <View>
      <Text style={styles.title}>{title}</Text>
      {children}
    </View>
  );
}
