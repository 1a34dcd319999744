import { Path } from '@/platform/svg';
import { SvgIcon, type SvgIconProps } from './SvgIcon';

export type IconProps = Omit<SvgIconProps, 'children'>;

interface DrawnIconProps extends IconProps {
  /** Paths stroked at the standard width. */
  line?: string;
  /** Thinner strokes, for small details. */
  fine?: string;
  /** Filled paths; overlapping areas become holes. */
  solid?: string;
  /** The side length of the icon's view box. */
  box?: number;
}

/** All icons are drawn on one grid, so that their stroke widths match. */
const GRID = 48;
const LINE_WIDTH = 4;
const FINE_LINE_WIDTH = 2.75;

/** `fill` colours both strokes and shapes, so callers pass a single colour. */
export function Icon({
  line,
  fine,
  solid,
  box = GRID,
  fill = 'black',
  fillOpacity,
  viewBox = `0 0 ${box} ${box}`,
  ...props
}: DrawnIconProps) {
  const transform = box === GRID ? undefined : `scale(${box / GRID})`;
  const pen = {
    fill: 'none',
    stroke: fill,
    strokeLinecap: 'round',
    strokeLinejoin: 'round',
    strokeOpacity: fillOpacity,
    transform,
  } as const;
  return (
    <SvgIcon fill={fill} fillOpacity={fillOpacity} viewBox={viewBox} {...props}>
      {solid && <Path d={solid} fillRule="evenodd" transform={transform} />}
      {line && <Path d={line} {...pen} strokeWidth={LINE_WIDTH} />}
      {fine && <Path d={fine} {...pen} strokeWidth={FINE_LINE_WIDTH} />}
    </SvgIcon>
  );
}
