/*
 * Wraps the platform `Svg` with the defaults for an icon: 20 by 20 in size, with a 48-unit view
 * box. Colours, opacities and stroke width are passed on as given.
 */
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { Svg } from '@/platform/svg';

/** Sizes are strings, as in the theme: "20", "100%". */
export interface SvgIconProps {
  children?: ReactNode;
  fill?: string;
  fillOpacity?: number;
  height?: string;
  rotation?: number;
  scale?: number;
  stroke?: string;
  strokeOpacity?: number;
  strokeWidth?: number;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  viewBox?: string;
  width?: string;
}

export function SvgIcon({
  children,
  fill,
  fillOpacity,
  height = '20',
  rotation = 0,
  scale = 1,
  stroke,
  strokeOpacity,
  strokeWidth,
  style,
  testID,
  viewBox = '0 0 48 48',
  width = '20',
}: SvgIconProps) {
  // With 0 and 1 the style entry is `false`, which React Native ignores, so an unturned icon has
  // no transform. The caller's `style` comes last, so a `transform` in it replaces this one.
  const isTurned = rotation !== 0 || scale !== 1;
  return (
    <Svg
      fill={fill}
      fillOpacity={fillOpacity}
      height={height}
      stroke={stroke}
      strokeOpacity={strokeOpacity}
      strokeWidth={strokeWidth}
      style={[isTurned && { transform: [{ rotate: `${rotation}deg` }, { scale }] }, style]}
      testID={testID}
      viewBox={viewBox}
      width={width}
    >
      {children}
    </Svg>
  );
}
