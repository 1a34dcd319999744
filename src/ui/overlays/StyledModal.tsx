import { Children, type ReactNode, useContext } from 'react';
import { type ModalProps, ScrollView, StatusBar, StyleSheet, View } from 'react-native';
import { dialogFocus } from '@/platform/dialogFocus';
import type { Theme } from '@/theme/defaultTheme';
import { px } from '@/theme/px';
import { useStyles } from '@/theme/ThemeContext';
import { getTestId } from '@/ui/base/testId';
import { ScreenFocusContext } from '@/ui/layout/ScreenFocusContext';
import { ModalWindow } from './ModalWindow';

export interface StyledModalProps extends Pick<ModalProps, 'onDismiss' | 'onShow'> {
  children?: ReactNode;
  /** Called on the system back button or Escape. The dialog stays open unless this closes it. */
  onRequestClose?: () => void;
  testId?: string;
  visible?: boolean;
}

const createStyles = (theme: Theme) =>
  StyleSheet.create({
    backdrop: {
      alignItems: 'center',
      backgroundColor: theme.modalOverlayBackground,
      flex: 1,
      justifyContent: 'center',
      padding: px(theme.gridGutter),
    },
    box: {
      backgroundColor: theme.modalContentBackground,
      borderRadius: px(theme.borderRadius),
      boxShadow: `0 2px 12px ${theme.modalContentBoxShadowColor}`,
      flexShrink: 1,
      maxWidth: 480,
      outlineStyle: 'solid',
      outlineWidth: 0,
      width: '100%',
    },
    content: { padding: 20 },
  });

/**
 * The base of all dialogs. Visibility is controlled by the parent, but a dialog never covers another
 * screen than its own, which a tapped push notification can open.
 */
export function StyledModal({
  children,
  onRequestClose = () => {},
  testId,
  visible = false,
  ...props
}: StyledModalProps) {
  const styles = useStyles(createStyles);
  const isScreenFocused = useContext(ScreenFocusContext);
  return (
    <ModalWindow
      {...props}
      onRequestClose={onRequestClose}
      transparent
      visible={visible && isScreenFocused && Children.toArray(children).length > 0}
    >
      <StatusBar barStyle="light-content" />
      <View style={styles.backdrop}>
        <View {...getTestId(testId)} {...dialogFocus} style={styles.box}>
          <ScrollView
            bounces={false}
            contentContainerStyle={styles.content}
            keyboardShouldPersistTaps="handled"
          >
            {children}
          </ScrollView>
        </View>
      </View>
    </ModalWindow>
  );
}
