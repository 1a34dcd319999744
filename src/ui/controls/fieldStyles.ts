import { StyleSheet } from 'react-native';
import type { Theme } from '@/theme/defaultTheme';
import { px } from '@/theme/px';

/** The frame of everything that is typed into, and the text field in it. */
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
      // A browser's field would rather push the buttons beside it out of the frame than shrink.
      minWidth: 0,
      // The frame shows the focus.
      outlineStyle: 'solid',
      outlineWidth: 0,
      padding: px(theme.gridGutter),
    },
    inputDisabled: { opacity: Number(theme.buttonDisabledOpacity) },
    inputMultiline: { textAlignVertical: 'top' },
    /** A button at the end of the frame, set off by a line. */
    button: {
      alignItems: 'center',
      borderLeftColor: theme.borderColor,
      borderLeftWidth: px(theme.borderWidth),
      justifyContent: 'center',
      width: 46,
    },
  });
