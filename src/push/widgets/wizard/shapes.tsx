/*
 * Small SVG building blocks for illustrations, which place them by coordinates and take their
 * colours from the shared palette.
 */
import { Circle, G, Path, Rect } from '@/platform/svg';
import { COLORS } from '@/theme/colors';

const { GREY_10, GREY_25, GREY_100, GREY_150, HX_GREEN, HX_LIGHT_GREEN, WHITE } = COLORS;

/**
 * The top left corner for `Bar` and `Card`, but the origin of the drawing for `Badge` and `Truck`,
 * which are drawn around it.
 */
interface Point {
  x: number;
  y: number;
}

/**
 * `fill="none"` matters: SVG would otherwise fill the area that an open path encloses in black.
 */
export const Line = ({ color, d, width = 3 }: { color: string; d: string; width?: number }) => (
  <Path
    d={d}
    fill="none"
    stroke={color}
    strokeLinecap="round"
    strokeLinejoin="round"
    strokeWidth={width}
  />
);

/** A rounded bar: a line of text, or progress. */
export const Bar = ({
  color = GREY_25,
  width,
  x,
  y,
}: Point & { color?: string; width: number }) => (
  <Rect fill={color} height={8} rx={4} width={width} x={x} y={y} />
);

/**
 * The spread comes first, so a box cannot override the card's look.
 */
export const Card = (box: Point & { height: number; width: number }) => (
  <Rect {...box} fill={WHITE} rx={8} stroke={GREY_25} />
);

/** A round badge with a white symbol, which is drawn around the origin. */
export const Badge = ({
  color,
  scale = 1,
  symbol,
  x,
  y,
}: Point & { color: string; scale?: number; symbol: string }) => (
  <G transform={`translate(${x} ${y}) scale(${scale})`}>
    <Circle fill={color} r={15} />
    <Line color={WHITE} d={symbol} width={2.5} />
  </G>
);

/**
 * Transforms apply from scale to rotation to translation, so `x` and `y` are not scaled. The truck
 * is 35 units long, from -17 to 18, and at scale 2 it covers 70.
 */
interface VehicleProps extends Point {
  /**
   * In degrees, clockwise: 90 makes it head down.
   */
  angle?: number;
  /**
   * Paints the cab; the trailer stays grey.
   */
  color?: string;
  scale?: number;
}

/** From above, heading right. */
export const Truck = ({ angle = 0, color = HX_GREEN, scale = 1, x, y }: VehicleProps) => (
  <G transform={`translate(${x} ${y}) rotate(${angle}) scale(${scale})`}>
    <Path d="M-13-8h6v16h-6zM8-8h5v16H8z" fill={GREY_150} />
    <Rect fill={GREY_100} height={13} rx={1.5} width={23} x={-17} y={-6.5} />
    <Rect fill={color} height={13} rx={3} width={11} x={7} y={-6.5} />
    <Rect fill={WHITE} height={9} rx={1} width={2.5} x={13} y={-4.5} />
  </G>
);

/** Fills a view box of 190 by 190. */
export const StreetMap = () => (
  <>
    <Rect fill={GREY_10} height={190} rx={14} width={190} />
    <Path d="M62 10h56v38H62zM144 142h36v38h-36z" fill={HX_LIGHT_GREEN} />
    <Path
      d="M0 60h190M0 130h190M50 0v190M132 0v190M50 95h82"
      fill="none"
      stroke={WHITE}
      strokeWidth={11}
    />
  </>
);
