import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { isNumber, roundPercent } from '@/core/numbers';
import { isValidString } from '@/core/strings';
import { Circle, Svg } from '@/platform/svg';
import type { Theme } from '@/theme/defaultTheme';
import { useStyles, useTheme } from '@/theme/ThemeContext';
import { Text } from '@/ui/base/Text';

interface StyledProgressCircleProps {
  activeColor?: string;
  backgroundColor?: string;
  /** Twice the width of the ring. */
  borderWidth?: number;
  /** Rendered in the centre, after `text`. */
  children?: ReactNode;
  fontColor?: string;
  passiveColor?: string;
  percent?: number;
  /** The ring's outer radius. */
  radius?: number;
  style?: StyleProp<ViewStyle>;
  text?: number | string;
}

const createStyles = (theme: Theme) =>
  StyleSheet.create({
    area: { alignItems: 'center', flexGrow: 1, justifyContent: 'center' },
    middle: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
    text: theme.fonts.bigBoldTitle,
  });

/** A ring that fills clockwise from the top. */
export function StyledProgressCircle({
  activeColor,
  backgroundColor,
  borderWidth = 20,
  children,
  fontColor,
  passiveColor,
  percent,
  radius = 50,
  style,
  text,
}: StyledProgressCircleProps) {
  const styles = useStyles(createStyles);
  const theme = useTheme();
  const strokeWidth = borderWidth / 2;
  const ring = { cx: radius, cy: radius, fill: 'none', r: radius - strokeWidth / 2, strokeWidth };
  const length = 2 * Math.PI * ring.r;
  const filled = (roundPercent(percent) / 100) * length;
  return (
    <View
      style={[
        styles.area,
        { backgroundColor: backgroundColor ?? theme.progressCircleBackgroundColor },
        style,
      ]}
    >
      <View>
        <Svg height={2 * radius} width={2 * radius}>
          <Circle {...ring} stroke={passiveColor ?? theme.progressCirclePassiveColor} />
          {filled > 0 && (
            <Circle
              {...ring}
              stroke={activeColor ?? theme.progressCircleActiveColor}
              strokeDasharray={[filled, length]}
              transform={`rotate(-90 ${radius} ${radius})`}
            />
          )}
        </Svg>
        <View style={styles.middle}>
          {(isNumber(text) || isValidString(text)) && (
            <Text
              maxFontSizeMultiplier={1.3}
              style={[styles.text, { color: fontColor ?? theme.progressCircleFontColor }]}
            >
              {text}
            </Text>
          )}
          {children}
        </View>
      </View>
    </View>
  );
}
