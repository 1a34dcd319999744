import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import type { Theme } from '@/theme/defaultTheme';
import { useStyles } from '@/theme/ThemeContext';

interface StyledSafeAreaViewProps {
  children?: ReactNode;
  /** The colour shown around notches and behind the system bars. */
  saveAreaViewBackgroundColor?: string;
  style?: StyleProp<ViewStyle>;
}

/** The root of most screens; keeps content clear of notches and system bars. */
export function StyledSafeAreaView({
  children,
  saveAreaViewBackgroundColor,
  style,
}: StyledSafeAreaViewProps) {
  const styles = useStyles(createStyles);
  return (
    <SafeAreaView
      style={[
        styles.safeArea,
        saveAreaViewBackgroundColor ? { backgroundColor: saveAreaViewBackgroundColor } : undefined,
      ]}
    >
      <View style={[styles.content, style]}>{children}</View>
    </SafeAreaView>
  );
}

const createStyles = (theme: Theme) =>
  StyleSheet.create({
    safeArea: { flex: 1, backgroundColor: theme.saveAreaViewBackgroundColor },
    content: { flex: 1, backgroundColor: theme.viewBackgroundColor },
  });
