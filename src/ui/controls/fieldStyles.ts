import { StyleSheet } from 'react-native';
import type { Theme } from '@/theme/defaultTheme';
import { px } from '@/theme/px';

/** Styles shared by all text fields. */
export const createFieldStyles = (theme: Theme) =>
  StyleSheet.create({
    frame: {
      backgroundColor: theme.textInputBackgroundColor,
      borderColor: theme.textInputBorderColor,
      borderRadius: px(theme.borderRadius),
      borderWidth: px(theme.borderWidth),
      flexDirection: 'row',
      minHeight: 44,
    },
    frameFocus: { borderColor: theme.textInputBorderColorFocus },
    frameWarning: { borderColor: theme.textInputBorderColorWarning },
    frameError: { borderColor: theme.textInputBorderColorError },
    input: {
      color: theme.textInputColor,
      flex: 1,
      fontFamily: theme.fonts.bigBody.fontFamily,
      fontSize: theme.fonts.bigBody.fontSize,
      // Without this, a browser input pushes adjacent buttons out of the frame instead of
      // shrinking.
      minWidth: 0,
      // The frame's border indicates focus instead.
      outlineStyle: 'solid',
      outlineWidth: 0,
      padding: px(theme.gridGutter),
    },
    inputDisabled: { opacity: Number(theme.buttonDisabledOpacity) },
    inputMultiline: { textAlignVertical: 'top' },
    /** A trailing button inside the frame. */
    button: {
      alignItems: 'center',
      borderLeftColor: theme.borderColor,
      borderLeftWidth: px(theme.borderWidth),
      justifyContent: 'center',
      width: 46,
    },
  });
