/*
 * Draws the wizard's pictures as SVG, for the intro and for the categories. `Illustration` looks
 * up a name in `DRAWINGS` and puts that drawing into an `SvgIcon` with the matching viewBox. The
 * drawings take no props and use fixed coordinates within their viewBox. Later elements paint over
 * earlier ones, so the order of the children matters. Repeated rows and rings are computed from
 * short lists.
 */
import { Circle, G, Path, Rect } from '@/platform/svg';
import { COLORS } from '@/theme/colors';
import { SvgIcon } from '@/ui/icons/SvgIcon';
import type { CategoryId } from '../../model/topics';
import { Badge, Bar, Card, Line, StreetMap, Truck } from './shapes';

const {
  BUMBLEBEE,
  DARK_CYAN,
  GREY_10,
  GREY_15,
  GREY_50,
  GREY_100,
  GREY_150,
  HX_DARK_GREEN,
  HX_GREEN,
  ORANGE,
  TOMATO,
  WHITE,
} = COLORS;

/**
 * Symbols for `Badge` are drawn around the point 0,0; the badge's x and y place them.
 */
const WARNING = 'M0-7v9M0 7v.1';
const CHECK = 'M-6 0l4 5 8-10';

/**
 * The inner rectangle is inset by 8 on each side of the outer one. The cards start at y 140, 202
 * and 264; each is 52 high, which leaves 10 between them.
 */
const Intro = () => (
  <>
    <Rect fill={GREY_150} height={396} rx={30} width={196} x={2} y={2} />
    <Rect fill={GREY_100} height={380} rx={23} width={180} x={10} y={10} />
    <Bar color={GREY_150} width={50} x={75} y={20} />
    <Line
      color={WHITE}
      d="M48 74a9 9 0 0 1 18 0v14a9 9 0 0 1-18 0zM92 75a9 9 0 1 0 0 .1v13a9 9 0 0 1-16 6M103 75v.1M103 89v.1M128 97V65l-15 23h20M141 71l8-6v32"
      width={4}
    />
    {[HX_GREEN, ORANGE, DARK_CYAN].map((color, row) => (
      <G key={color} transform={`translate(20 ${140 + row * 62})`}>
        <Card height={52} width={160} x={0} y={0} />
        <Circle cx={24} cy={26} fill={color} r={12} />
        <Bar color={GREY_50} width={64} x={46} y={14} />
        <Bar width={100} x={46} y={30} />
      </G>
    ))}
  </>
);

/**
 * The first path holds both grey bubbles, which end at y 46 and 82. The green one starts at 92, so
 * the three do not overlap.
 */
const Messages = () => (
  <>
    <Path
      d="M20 4h112a10 10 0 0 1 10 10v22a10 10 0 0 1-10 10H4l6-9V14A10 10 0 0 1 20 4zM20 52h72a10 10 0 0 1 10 10v10a10 10 0 0 1-10 10H4l6-9V62a10 10 0 0 1 10-10z"
      fill={GREY_15}
    />
    <Line color={GREY_50} d="M24 19h102M24 32h64M24 67h62" width={5} />
    <Path
      d="M84 92h106a10 10 0 0 1 10 10v23l6 9H84a10 10 0 0 1-10-10v-22a10 10 0 0 1 10-10z"
      fill={HX_GREEN}
    />
    <Line color={WHITE} d="M89 107h96M89 120h56" width={5} />
    <Line color={WHITE} d="M171 122l3 3 6-7M180 124l1 1 6-7" width={1.5} />
  </>
);

/**
 * The map comes first and the circles are translucent, so the streets show through. The trucks are
 * placed just outside the circles: 92 - 50 = 42 for radius 38, and 132 - 84 = 48 for radius 44.
 */
const Areas = () => (
  <>
    <StreetMap />
    <Circle
      cx={50}
      cy={60}
      fill={DARK_CYAN}
      fillOpacity={0.2}
      r={38}
      stroke={DARK_CYAN}
      strokeWidth={1.5}
    />
    <Circle
      cx={132}
      cy={130}
      fill={HX_GREEN}
      fillOpacity={0.3}
      r={44}
      stroke={HX_DARK_GREEN}
      strokeWidth={1.5}
    />
    <Truck color={DARK_CYAN} x={92} y={60} />
    <Truck x={84} y={130} />
  </>
);

/**
 * The colour is also the React key, so no two rows may share one.
 */
const ORDER_ROWS = [
  { color: HX_DARK_GREEN, symbol: 'M-3-6l9 6-9 6z', width: 110 },
  { color: ORANGE, symbol: 'M-4-6v12M4-6v12', width: 80 },
  { color: DARK_CYAN, symbol: 'M-7-5H7V5H-7zM-7-5l7 6 7-6', width: 125 },
  { color: GREY_50, symbol: CHECK, width: 95 },
];

/**
 * Row 3 starts at 4 + 3 * 60 = 184 and its card ends at 236, within the 240 of the viewBox. A
 * fifth row would not fit.
 */
const Orders = () =>
  ORDER_ROWS.map(({ color, symbol, width }, row) => (
    <G key={color} transform={`translate(2 ${4 + row * 60})`}>
      <Card height={52} width={236} x={0} y={0} />
      <Badge color={color} symbol={symbol} x={28} y={26} />
      <Bar color={GREY_50} width={width} x={56} y={14} />
      <Bar width={160} x={56} y={31} />
    </G>
  ));

/**
 * Two rows share a colour, so the width is the React key here and has to differ between rows.
 */
const DRIVING_TIMES = [
  { color: HX_GREEN, width: 90 },
  { color: HX_GREEN, width: 140 },
  { color: BUMBLEBEE, width: 180 },
];

/**
 * In each card the grey bar of 194 is the track, and the coloured bar is painted over it from the
 * same corner, so a width must not exceed 194. The cards start at y 40, 122 and 204, and the
 * shapes after them are placed by hand to match.
 */
const DrivingTimes = () => (
  <>
    {DRIVING_TIMES.map(({ color, width }, row) => (
      <G key={width} transform={`translate(8 ${40 + row * 82})`}>
        <Card height={72} width={226} x={0} y={0} />
        <Bar color={GREY_50} width={80} x={16} y={18} />
        <Bar color={GREY_15} width={194} x={16} y={46} />
        <Bar color={color} width={width} x={16} y={46} />
      </G>
    ))}
    <Rect fill={GREY_15} height={18} rx={9} width={44} x={174} y={135} />
    <Line
      color={GREY_100}
      d="M183 144h7M186.5 140.5v7M195 141l2-1.5v9M203 139.5v9M203 145c2-3 6-3 6 0v3.5"
      width={1.5}
    />
    <Badge color={ORANGE} scale={0.8} symbol={WARNING} x={206} y={226} />
    <Badge
      color={TOMATO}
      scale={2.2}
      symbol="M0-6a7.5 7.5 0 1 0 .01 0M0 2l2-3M-2-10h4"
      x={212}
      y={38}
    />
  </>
);

/**
 * The stroke fades outwards from 0.8 to 0.2 in steps of 0.2, so a fifth ring would have an
 * invisible edge. The fills overlap, which makes the middle the strongest.
 */
const Assets = () => (
  <>
    <StreetMap />
    {[22, 34, 46, 58].map((radius, ring) => (
      <Circle
        cx={82}
        cy={130}
        fill={TOMATO}
        fillOpacity={0.07}
        key={radius}
        r={radius}
        stroke={TOMATO}
        strokeOpacity={0.8 - ring * 0.2}
        strokeWidth={1.5}
      />
    ))}
    <Line color={GREY_150} d="M96 130h12" width={2} />
    <Path d="M70 122h12v16H70z" fill={GREY_150} />
    <Rect fill={TOMATO} height={13} rx={1.5} width={34} x={65} y={123.5} />
    <Truck x={121} y={130} />
  </>
);

/**
 * The translucent circle and the badge share the centre 182,190 and have to move together.
 */
const Tires = () => (
  <>
    <Circle cx={127} cy={132} fill={GREY_10} r={125} />
    <Truck angle={-90} scale={5.6} x={127} y={135} />
    <Circle cx={182} cy={190} fill={TOMATO} fillOpacity={0.2} r={42} />
    <Badge
      color={TOMATO}
      scale={1.9}
      symbol="M-6-8v2c-5 5-4 10 0 14H6c4-4 5-9 0-14v-2M0-5v4M0 3.5v.1"
      x={182}
      y={190}
    />
  </>
);

/**
 * The white lines form four bays, each 60 wide, from x 30 to 270. The grey trucks stand at the bay
 * centres 60, 120 and 240; the red one is turned and shifted, half out of the third bay.
 */
const Dangers = () => (
  <>
    <Rect fill={GREY_10} height={300} rx={22} width={300} />
    <Rect fill={WHITE} height={76} width={300} y={46} />
    <Truck angle={6} scale={2.4} x={102} y={82} />
    <Truck angle={164} color={DARK_CYAN} scale={2.4} x={193} y={76} />
    <Line
      color={TOMATO}
      d="M147 56V36M133 56l-9-13M161 52l8-14M150 114v20M136 116l-8 14M164 112l10 13"
      width={4}
    />
    <Line color={WHITE} d="M30 206v74h240v-74M90 206v74M150 206v74M210 206v74" width={4} />
    <Truck angle={90} color={GREY_50} scale={1.8} x={60} y={240} />
    <Truck angle={90} color={GREY_50} scale={1.8} x={120} y={240} />
    <Truck angle={104} color={TOMATO} scale={1.8} x={186} y={198} />
    <Line color={TOMATO} d="M170 254l9-9 9 9M170 266l9-9 9 9" />
    <Truck angle={90} color={GREY_50} scale={1.8} x={240} y={240} />
  </>
);

/**
 * Each viewBox belongs to the coordinates of its drawing; changing one alone crops or shifts the
 * picture.
 */
const DRAWINGS = {
  areas: { Drawing: Areas, viewBox: '0 0 190 190' },
  assets: { Drawing: Assets, viewBox: '0 0 190 190' },
  general: { Drawing: Dangers, viewBox: '0 0 300 300' },
  intro: { Drawing: Intro, viewBox: '0 0 200 400' },
  messages: { Drawing: Messages, viewBox: '0 0 210 140' },
  orders: { Drawing: Orders, viewBox: '0 0 240 240' },
  rdt: { Drawing: DrivingTimes, viewBox: '0 0 250 290' },
  tpms: { Drawing: Tires, viewBox: '0 0 255 265' },
};

/** Fills its parent. The colours are the same in every theme. */
export function Illustration({ name }: { name: CategoryId | 'intro' }) {
  // The capital letter matters: JSX would take a lowercase name for a built-in element.
  const { Drawing, viewBox } = DRAWINGS[name];
  return (
    <SvgIcon height="100%" viewBox={viewBox} width="100%">
      <Drawing />
    </SvgIcon>
  );
}
