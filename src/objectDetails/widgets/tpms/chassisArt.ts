import { box, circle } from '@/ui/icons/outlines';
import { TpmsAxleTypes } from '@/vocabulary/tires';
import type { AxleLayout, TireLayout } from '../../model/tireLayout';

export type Material = 'body' | 'glass' | 'lamp' | 'metal' | 'seam';

/** A path seen from above, with x = 0 on the vehicle's axis. Parts are listed back to front. */
type Part = readonly [material: Material, path: string];

const centred = (y: number, width: number, height: number, corner = 0) =>
  box(-width / 2, y, width, height, corner);

/** A box that starts `x` to the right of the axis, and its mirror image. */
const pair = (x: number, y: number, width: number, height: number, corner = 0) =>
  box(x, y, width, height, corner) + box(-x - width, y, width, height, corner);

/** Draws a path on both sides; `side` is the sign of its x values. */
const mirrored = (draw: (side: number) => string) => draw(1) + draw(-1);

const repeat = (count: number, draw: (index: number) => string) =>
  Array.from({ length: count }, (_, index) => draw(index)).join('');

function axle({ axle: { type }, hub }: AxleLayout): Part[] {
  const isDriven = type === TpmsAxleTypes.DRIVE || type === TpmsAxleTypes.STEER_DRIVE;
  const beam: Part = ['metal', centred(hub - 3.5, 124, 7)];
  return isDriven ? [beam, ['metal', centred(hub - 11, 22, 22, 9)]] : [beam];
}

const ladderFrame = (top: number, bottom: number, rows: readonly AxleLayout[]): Part[] => [
  ['body', centred(top, 46, bottom - top, 3)],
  ['metal', rows.map((row) => centred(Math.max(top, row.top - 3), 40, 6)).join('')],
  ...rows.flatMap(axle),
  ['metal', pair(16, top, 7, bottom - top, 2)],
];

const truckCab = (y: number): Part[] => [
  ['metal', pair(22, y + 168, 10, 5) + pair(22, y + 201, 10, 5)],
  ['body', pair(30, y + 159, 36, 56, 8)],
  ['seam', mirrored((s) => `M${30 * s} ${y + 170}h${36 * s}M${30 * s} ${y + 204}h${36 * s}`)],
  ['metal', circle(-48, y + 187, 4.5)],
  ['metal', `M-39 ${y + 145}h78l-14 14h-50z`],
  ['metal', pair(84, y + 42, 10, 3) + pair(91, y + 37, 10, 9, 3)],
  ['body', `M-87 ${y + 141}v-101q0-19 19-22q68-9 136 0q19 3 19 22v101q0 9-9 9h-156q-9 0-9-9z`],
  [
    'lamp',
    mirrored((s) => `M${44 * s} ${y + 19.5}l${22 * s} 2q${9 * s} 1.5 ${13 * s} 9l${-35 * s}-5z`),
  ],
  ['seam', `M-34 ${y + 20}q34-2.5 68 0M-34 ${y + 24}q34-2.5 68 0`],
  ['glass', `M-78 ${y + 39}q78-15 156 0l-9 24q-69-11-138 0z`],
  ['seam', `M-48 ${y + 35}l30 7M4 ${y + 32.5}l30 9`],
  ['seam', centred(y + 68, 100, 74, 9)],
  ['glass', centred(y + 76, 44, 22, 4)],
  ['seam', repeat(5, (index) => `M${-32 + index * 16} ${y + 107}v27`)],
];

function truck({ height, rows }: TireLayout): Part[] {
  const cabs = rows.filter(({ isCabin }) => isCabin);
  const end = height - 10;
  return [
    ...ladderFrame(rows[0]?.isCabin ? 140 : 1, end, rows),
    ['body', centred(end, 168, 9, 3)],
    ['lamp', pair(56, end + 2.5, 23, 4, 2)],
    ...cabs.flatMap(({ top }) => truckCab(top)),
  ];
}

const trailer = ({ height, rows }: TireLayout): Part[] => [
  ['body', `M-88 ${height - 8}V22q0-18 18-18h140q18 0 18 18V${height - 8}z`],
  ['seam', repeat(Math.floor((height - 30) / 25), (index) => `M-82 ${24 + index * 25}h164`)],
  ['seam', `M-82 ${height - 8}V22q0-12 12-12h140q12 0 12 12V${height - 8}`],
  ...ladderFrame(46, height - 10, rows),
  ['metal', centred(73, 104, 5) + pair(46, 66, 16, 19, 3)],
  ['metal', `M-36 22q0-8 8-8h56q8 0 8 8v22l-13 14h-46l-13-14z`],
  ['lamp', circle(0, 33, 8)],
  ['metal', circle(0, 33, 3)],
  ['metal', centred(height - 12, 180, 10, 3)],
  ['lamp', pair(60, height - 9, 24, 4, 2)],
];

const busFront = (y: number): Part[] => [
  ['metal', mirrored((s) => `M${82 * s} ${y + 44}l${10 * s}-13l${2 * s} 2l${-10 * s} 14z`)],
  ['metal', pair(88, y + 25, 10, 9, 3)],
  [
    'metal',
    `M-84.5 ${y + 48}q0-27 25-31q59.5-7 119 0q25 4 25 31h-5q-2-21-22-24q-57.5-6-115 0q-20 3-22 24z`,
  ],
  ['glass', `M-75 ${y + 52}q1-19 19-22q56-6 112 0q18 3 19 22l-7 18q-68-13-136 0z`],
  ['seam', `M-46 ${y + 31}l32 9M6 ${y + 28.5}l32 11`],
  ['glass', centred(y + 73, 44, 19, 4)],
  ['glass', pair(74, y + 182, 6, 30, 2) + pair(74, y + 216, 6, 30, 2)],
  ['body', centred(y + 186, 104, 56, 12)],
  ['metal', circle(-24, y + 214, 18) + circle(24, y + 214, 18)],
  ['seam', mirrored((s) => circle(24 * s, y + 214, 11) + circle(24 * s, y + 214, 4))],
];

const busSection = (y: number): Part[] => [
  ['glass', pair(74, y + 2, 6, 28, 2) + pair(74, y + 34, 6, 28, 2)],
  ['glass', centred(y + 20, 44, 28, 4)],
];

function bus({ height, rows }: TireLayout): Part[] {
  const end = height - 2;
  const nose = rows[0]?.isCabin ? 'V48q0-27 25-31q59.5-7 119 0q25 4 25 31' : 'V1h169';
  return [
    ['metal', rows.map(({ hub }) => centred(hub - 36, 175, 72, 6)).join('')],
    ['body', `M-84.5 ${end - 22}${nose}V${end - 22}q0 22-22 22h-125q-22 0-22-22z`],
    ...rows.flatMap(({ isCabin, top }) => (isCabin ? busFront(top) : busSection(top))),
    ...rows.flatMap(axle),
    ['seam', repeat(4, (index) => `M-30 ${end - 48 + index * 5}h60`)],
    ['glass', `M-58 ${end - 25}q58 6 116 0l4 11q-62 7-124 0z`],
    [
      'lamp',
      mirrored(
        (s) => `M${68 * s} ${end - 4}q${11 * s}-3 ${13 * s}-16h${-5 * s}q${-2 * s} 9 ${-8 * s} 11z`,
      ),
    ],
  ];
}

const FAMILIES = { bus, trailer, truck };

/** The tyres are drawn on top, as if the bodywork were transparent. */
export const drawChassis = (layout: TireLayout): readonly Part[] => FAMILIES[layout.family](layout);
