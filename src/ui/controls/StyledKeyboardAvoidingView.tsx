import { type ReactNode, useContext } from 'react';
import { KeyboardAvoidingView, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { SafeAreaFrameContext, SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { StyledSafeAreaView } from '@/ui/base/StyledSafeAreaView';

interface StyledKeyboardAvoidingViewProps {
  children?: ReactNode;
  saveAreaViewBackgroundColor?: string;
  style?: StyleProp<ViewStyle>;
}

/** The root of a screen with text fields; keeps the content above the keyboard. */
export function StyledKeyboardAvoidingView({
  children,
  ...props
}: StyledKeyboardAvoidingViewProps) {
  const frame = useContext(SafeAreaFrameContext);
  const insets = useContext(SafeAreaInsetsContext);
  return (
    <StyledSafeAreaView {...props}>
      <KeyboardAvoidingView
        behavior="padding"
        // The view measures itself relative to the safe area, not to the screen.
        keyboardVerticalOffset={(frame?.y ?? 0) + (insets?.top ?? 0)}
        style={styles.content}
      >
        {children}
      </KeyboardAvoidingView>
    </StyledSafeAreaView>
  );
}

const styles = StyleSheet.create({ content: { flex: 1 } });
