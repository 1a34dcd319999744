import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { COLORS } from '@/theme/colors';
import { PositionIcon } from '@/ui/icons/PositionIcon';

interface PinIconProps {
  /** Centred in the pin's head. */
  children?: ReactNode;
  /** Puts a disc behind the children. */
  discColor?: string;
  fill: string;
  size?: number;
  stroke?: string;
  strokeWidth?: number;
}

/** The tip of the pin, for a marker's `anchor`. */
export const PIN_ANCHOR = { x: 0.5, y: 44.3 / 48 };

const HEAD_CENTER = 21.8 / 48;
const DISC_SIZE = 24;

/** The image of a marker that points at a place. */
export function PinIcon({
  children,
  discColor,
  fill,
  size = 46,
  stroke = COLORS.WHITE,
  strokeWidth = 1.8,
}: PinIconProps) {
  const left = (size - DISC_SIZE) / 2;
  const top = size * HEAD_CENTER - DISC_SIZE / 2;
  return (
    <View style={{ height: size, width: size }}>
      <PositionIcon
        fill={fill}
        height={String(size)}
        showHole={false}
        stroke={stroke}
        strokeWidth={strokeWidth}
        width={String(size)}
      />
      <View style={[styles.head, { backgroundColor: discColor, left, top }]}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  head: {
    alignItems: 'center',
    borderRadius: DISC_SIZE / 2,
    height: DISC_SIZE,
    justifyContent: 'center',
    position: 'absolute',
    width: DISC_SIZE,
  },
});
