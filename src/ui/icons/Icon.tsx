import { Path } from 'react-native-svg';
import { SvgIcon, type SvgIconProps } from './SvgIcon';

export type IconProps = Omit<SvgIconProps, 'children'>;

interface DrawnIconProps extends IconProps {
  /** Lines in the strength that all icons share. */
  line?: string;
  /** Thinner lines, for small details. */
  fine?: string;
  /** Closed shapes, filled; where two overlap is a hole. */
  solid?: string;
  /** The side of the icon's own coordinate box. */
  box?: number;
}

/** All drawings are made on one grid, so that lines are equally strong in every icon. */
const GRID = 48;
const LINE_WIDTH = 4;
const FINE_LINE_WIDTH = 2.75;

/** Lines and shapes alike take `fill`: whoever places an icon gives it one colour. */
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
