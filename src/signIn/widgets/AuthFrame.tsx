/*
 * Centres the signed-out content in a column of limited width.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTheme } from '@/theme/ThemeContext';
import { StyledKeyboardAvoidingView } from '@/ui/controls/StyledKeyboardAvoidingView';

/**
 * A window 1024 wide gets a centred column of 600, while one 390 wide is filled completely.
 */
const WIDEST_COLUMN = 600;

const styles = StyleSheet.create({
  column: { alignSelf: 'center', flex: 1, maxWidth: WIDEST_COLUMN, width: '100%' },
});

/**
 * The layout of the signed-out screens: one column on a light background, avoiding the keyboard.
 */
export function AuthFrame({ children }: { children: ReactNode }) {
  // Given to both the safe area and the content, so the two share one background.
  const { authViewBackgroundColor } = useTheme();
  return (
    <StyledKeyboardAvoidingView
      saveAreaViewBackgroundColor={authViewBackgroundColor}
      style={{ backgroundColor: authViewBackgroundColor }}
    >
      <View style={styles.column}>{children}</View>
    </StyledKeyboardAvoidingView>
  );
}
