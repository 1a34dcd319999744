import { type StyleProp, StyleSheet, type TextStyle, useWindowDimensions } from 'react-native';
import type { Theme } from '@/theme/defaultTheme';
import { px } from '@/theme/px';
import { useStyles, useTheme } from '@/theme/ThemeContext';
import { Text } from '@/ui/base/Text';
import { Touchable, type TouchableProps } from '@/ui/base/Touchable';
import { getTestId } from '@/ui/base/testId';
import { BUTTON_TYPES } from './buttonTypes';

export interface StyledButtonProps extends Omit<TouchableProps, 'children'> {
  buttonType?: BUTTON_TYPES;
  /** The label. Without one, nothing is rendered. */
  children?: string;
  numberOfLines?: number;
  textStyle?: StyleProp<TextStyle>;
}

const KINDS = {
  [BUTTON_TYPES.DEFAULT]: 'Default',
  [BUTTON_TYPES.DESTRUCTIVE]: 'Destructive',
  [BUTTON_TYPES.PRIMARY]: 'Primary',
} as const;

/**
 * Below this window width, buttons are tighter, so that three German labels fit in a row. Large text
 * also tightens the padding, but never shrinks the label.
 */
const COMPACT_BELOW = 380;

const createStyles = (theme: Theme) => {
  const [paddingVertical, paddingHorizontal] = theme.buttonPadding.split(' ').map(px);
  return StyleSheet.create({
    button: {
      alignItems: 'center',
      borderRadius: px(theme.buttonBorderRadius),
      borderWidth: px(theme.buttonBorderWidth),
      flexDirection: 'row',
      justifyContent: 'center',
      minHeight: 44,
      minWidth: 44,
      paddingHorizontal,
      paddingVertical,
    },
    buttonCompact: { paddingHorizontal: 11 },
    labelCompact: { fontSize: theme.fonts.regularBody.fontSize },
    label: { ...theme.fonts.smallTitleRegular, flexShrink: 1, textAlign: 'center' },
  });
};

export function StyledButton({
  buttonType = BUTTON_TYPES.DEFAULT,
  children,
  disabled = false,
  numberOfLines = 1,
  style,
  testId = 'button',
  textStyle,
  ...props
}: StyledButtonProps) {
  const styles = useStyles(createStyles);
  const theme = useTheme();
  const { fontScale, width } = useWindowDimensions();
  if (!children) return null;
  const themeKey = `button${KINDS[buttonType]}${disabled ? 'Disabled' : ''}` as const;
  return (
    <Touchable
      {...props}
      disabled={disabled}
      style={[
        styles.button,
        width / fontScale < COMPACT_BELOW && styles.buttonCompact,
        { backgroundColor: theme[`${themeKey}BackgroundColor`] },
        style,
      ]}
      testId={testId}
    >
      <Text
        {...getTestId(`${testId}-is-${disabled ? 'disabled' : 'enabled'}`)}
        numberOfLines={numberOfLines}
        style={[
          styles.label,
          width < COMPACT_BELOW && styles.labelCompact,
          { color: theme[`${themeKey}TextColor`] },
          textStyle,
        ]}
      >
        {children}
      </Text>
    </Touchable>
  );
}
