/*
 * Draws a disc that holds the initials of a name. The letters are derived first, and the
 * background is then looked up from them, not from the full name.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { Theme } from '@/theme/defaultTheme';
import { px } from '@/theme/px';
import { useStyles, useTheme } from '@/theme/ThemeContext';
import { Text } from '@/ui/base/Text';
import { getInitials, getInitialsColor } from './initials';

interface InitialsIconProps {
  allowFontScaling?: boolean;
  /** The full name. */
  children?: string;
  /** A theme length, such as "16px". */
  fontSize?: string;
  style?: StyleProp<ViewStyle>;
}

const createStyles = (theme: Theme) =>
  StyleSheet.create({
    disc: {
      alignItems: 'center',
      borderRadius: px(theme.initialsBorderRadius),
      height: px(theme.initialsHeight),
      justifyContent: 'center',
      width: px(theme.initialsWidth),
    },
    text: {
      color: theme.initialsTextColor,
      fontFamily: theme.fonts.bigBoldTitle.fontFamily,
      textTransform: 'uppercase',
    },
  });

/** An avatar made of initials. Hidden from screen readers, as the name is shown next to it. */
export function InitialsIcon({
  allowFontScaling = false,
  children,
  fontSize,
  style,
}: InitialsIconProps) {
  const styles = useStyles(createStyles);
  const theme = useTheme();
  // Must stay below the hooks, which React needs to run on every render. An empty name renders
  // nothing, like a missing one.
  if (!children) return null;
  const initials = getInitials(children);
  // The result of `getInitialsColor` completes the name of a theme entry, so each value it can
  // return needs a matching `initialsBackgroundColor` entry.
  const backgroundColor = theme[`initialsBackgroundColor${getInitialsColor(initials)}`];
  // `||` makes an empty string fall back to the theme as well. The line height follows the size:
  // "16px" gives 16 and a line height of 20.
  const size = px(fontSize || theme.initialsFontSize);
  return (
    <View aria-hidden style={[styles.disc, { backgroundColor }, style]}>
      <Text
        allowFontScaling={allowFontScaling}
        style={[styles.text, { fontSize: size, lineHeight: size * 1.25 }]}
      >
        {initials}
      </Text>
    </View>
  );
}
