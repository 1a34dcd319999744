import { type ReactNode, useContext } from 'react';
import { KeyboardAvoidingView, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { StyledSafeAreaView } from '@/ui/base/StyledSafeAreaView';

interface StyledKeyboardAvoidingViewProps {
  children?: ReactNode;
  saveAreaViewBackgroundColor?: string;
  style?: StyleProp<ViewStyle>;
}

/** The outer frame of a screen that is typed into: its content stays above the keyboard. */
export function StyledKeyboardAvoidingView({
  children,
  ...props
}: StyledKeyboardAvoidingViewProps) {
  const insets = useContext(SafeAreaInsetsContext);
  return (
    <StyledSafeAreaView {...props}>
      <KeyboardAvoidingView
        behavior="padding"
        // It takes its place within the safe area for its place on the screen.
        keyboardVerticalOffset={insets?.top}
        style={styles.content}
      >
        {children}
      </KeyboardAvoidingView>
    </StyledSafeAreaView>
  );
}

const styles = StyleSheet.create({ content: { flex: 1 } });
