/*
 * Draws the vehicle's outline beneath the tyres. drawChassis turns the layout into pairs of
 * material and path, and the theme supplies a paint for each material. Parts are painted in the
 * order given, so a later one covers an earlier one.
 */
import { G, Path, type PathProps } from '@/platform/svg';
import { useTheme } from '@/theme/ThemeContext';
import { type TireLayout, VEHICLE_AXIS } from '../../model/tireLayout';
import { drawChassis, type Material } from './chassisArt';

/** Neutral whatever the vehicle's paint, because colour is reserved for the tyres' issues. */
export function ChassisShape({ layout }: { layout: TireLayout }) {
  const theme = useTheme();
  // The Record type makes the compiler demand a paint for each Material. A seam has no fill, so
  // just the stroke inherited from the group is visible.
  const paints: Record<Material, PathProps> = {
    body: { fill: theme.tpmsBackgroundColor },
    glass: { fill: theme.tpmsGlassColor },
    lamp: { fill: theme.cardBackgroundColor },
    metal: { fill: theme.tpmsBackgroundColorAccent },
    seam: { fill: 'none', strokeOpacity: 0.4 },
  };
  // The paths count x from the vehicle's centre line; the group shifts their zero to VEHICLE_AXIS.
  return (
    <G
      stroke={theme.tpmsColorDefault}
      strokeLinecap="round"
      strokeLinejoin="round"
      transform={`translate(${VEHICLE_AXIS} 0)`}
    >
      {drawChassis(layout).map(([material, path], index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the parts are stateless
        <Path {...paints[material]} d={path} key={index} />
      ))}
    </G>
  );
}
