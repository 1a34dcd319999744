import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { isNumber } from '@/core/numbers';
import type { Theme } from '@/theme/defaultTheme';
import { px } from '@/theme/px';
import { useStyles } from '@/theme/ThemeContext';
import { Text } from '@/ui/base/Text';

interface StyledCircleBadgeProps {
  number?: number;
  /** If false, the badge shows an ellipsis. */
  showNumber?: boolean;
  style?: StyleProp<ViewStyle>;
}

const MAX_NUMBER = 99;

const createStyles = (theme: Theme) =>
  StyleSheet.create({
    badge: {
      alignItems: 'center',
      backgroundColor: theme.circleBadgeBackgroundColor,
      borderRadius: px(theme.circleBadgeBorderRadius),
      height: px(theme.circleBadgeHeight),
      justifyContent: 'center',
      padding: 2,
    },
    wide: { paddingHorizontal: 5 },
    text: {
      ...theme.fonts.smallLabel,
      color: theme.circleBadgeFontColor,
      height: px(theme.circleBadgeTextHeight),
      minWidth: px(theme.circleBadgeTextHeight),
      textAlign: 'center',
    },
  });

function getText(number: number | undefined, showNumber: boolean): string {
  if (!showNumber || !isNumber(number)) return '⋯';
  return number > MAX_NUMBER ? `${MAX_NUMBER}+` : String(number);
}

export function StyledCircleBadge({ number, showNumber = true, style }: StyledCircleBadgeProps) {
  const styles = useStyles(createStyles);
  const text = getText(number, showNumber);
  return (
    <View style={[styles.badge, text.length > 1 && styles.wide, style]}>
      <Text allowFontScaling={false} numberOfLines={1} style={styles.text}>
        {text}
      </Text>
    </View>
  );
}
