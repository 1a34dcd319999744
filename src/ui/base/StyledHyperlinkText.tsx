import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { pressByKey } from '@/platform/pressByKey';
import type { Theme } from '@/theme/defaultTheme';
import { useStyles } from '@/theme/ThemeContext';
import { Text } from './Text';
import { getTestId } from './testId';
import { flushTypedText } from './typedText';

interface StyledHyperlinkTextProps {
  disabled?: boolean;
  onPress?: () => void;
  style?: StyleProp<TextStyle>;
  testId?: string;
  text: string;
}

const createStyles = (theme: Theme) =>
  StyleSheet.create({
    link: { color: theme.linkTextColor, textDecorationLine: 'underline' },
    linkDisabled: {
      color: theme.linkDisabledTextColor,
      opacity: Number(theme.buttonDisabledOpacity),
    },
  });

/** A text link, standalone or inline. */
export function StyledHyperlinkText({
  disabled = false,
  onPress,
  style,
  testId = 'hyperlink-text',
  text,
}: StyledHyperlinkTextProps) {
  const styles = useStyles(createStyles);
  const press = () => {
    flushTypedText();
    onPress?.();
  };
  return (
    <Text
      {...getTestId(testId)}
      {...(disabled ? undefined : pressByKey(press))}
      accessibilityRole="link"
      accessibilityState={{ disabled }}
      onPress={disabled ? undefined : press}
      style={[styles.link, disabled && styles.linkDisabled, style]}
    >
      {text}
    </Text>
  );
}
