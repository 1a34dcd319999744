import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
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
  if (!children) return null;
  const themeKey = `button${KINDS[buttonType]}${disabled ? 'Disabled' : ''}` as const;
  return (
    <Touchable
      {...props}
      disabled={disabled}
      style={[styles.button, { backgroundColor: theme[`${themeKey}BackgroundColor`] }, style]}
      testId={testId}
    >
      <Text
        {...getTestId(`${testId}-is-${disabled ? 'disabled' : 'enabled'}`)}
        numberOfLines={numberOfLines}
        style={[styles.label, { color: theme[`${themeKey}TextColor`] }, textStyle]}
      >
        {children}
      </Text>
    </Touchable>
  );
}
