import { isNumber } from '@/core/numbers';
import type { MaybeObject } from '@/objects/model/enrichedObject';
import { isTrailer, OBJECT_CLASS } from '@/objects/model/objectClasses';
import { getTireAxle, getTiresByWheel } from '@/objects/model/tires';
import type { TpmsAxle, TpmsTire } from '@/vocabulary/tires';

/** All lengths are in the drawing's own units, which are points unless it is scaled down. */
export const DRAWING_WIDTH = 320;
export const VEHICLE_AXIS = 157.5;
export const TIRE = { height: 64, top: 20, width: 24 } as const;

/**
 * `x` is the tyre's left edge. Its label stands on a leader line at `lineY`, which passes above or
 * below the tyres further out. The tyre is drawn on axles with at least `minWheels` wheels.
 */
const SLOTS = [
  { wheel: 'L1', x: 75, lineY: 53, minWheels: 0 },
  { wheel: 'L2', x: 102, lineY: 15, minWheels: 3 },
  { wheel: 'L3', x: 129, lineY: 89, minWheels: 5 },
  { wheel: 'R3', x: 162, lineY: 89, minWheels: 5 },
  { wheel: 'R2', x: 189, lineY: 15, minWheels: 3 },
  { wheel: 'R1', x: 216, lineY: 53, minWheels: 0 },
] as const;

const TRUCK_AXLE = { height: 100, offsetY: 0 };
const TRUCK_CABIN = { height: 230, offsetY: 60 };

/** `offsetY` moves a row's tyres down. `front` and `back` are the overhangs beyond the rows. */
const SHAPE_CONFIG = {
  bus: {
    axle: { height: 150, offsetY: 55 },
    back: 60,
    cabin: { height: 250, offsetY: 84 },
    front: 0,
  },
  trailer: { axle: TRUCK_AXLE, back: 26, cabin: TRUCK_CABIN, front: 96 },
  truck: { axle: TRUCK_AXLE, back: 14, cabin: TRUCK_CABIN, front: 0 },
};
type Family = keyof typeof SHAPE_CONFIG;

const BUS_TYPES: readonly string[] = ['bus', 'firetruck', 'wrecker'];

function getFamily(object: MaybeObject): Family {
  if (isTrailer(object)) return 'trailer';
  return BUS_TYPES.includes(object?.type ?? '') ? 'bus' : 'truck';
}

export interface WheelLayout {
  /** Unique within the drawing. */
  readonly key: string;
  /** False for a tyre that the axle has no place for: it only gets a label. */
  readonly isDrawn: boolean;
  readonly isLeft: boolean;
  readonly isOuter: boolean;
  readonly lineY: number;
  readonly tire: TpmsTire | undefined;
  readonly wheel: string;
  readonly x: number;
  readonly y: number;
}

export interface AxleLayout {
  readonly axle: TpmsAxle;
  /** The y of the wheel hubs. */
  readonly hub: number;
  readonly isCabin: boolean;
  readonly top: number;
  readonly wheels: readonly WheelLayout[];
}

export interface TireLayout {
  readonly family: Family;
  readonly height: number;
  readonly rows: readonly AxleLayout[];
}

function layOutWheels(axle: TpmsAxle, tires: readonly TpmsTire[], y: number): WheelLayout[] {
  const byWheel = getTiresByWheel(tires.filter((tire) => getTireAxle(tire) === axle.axleNo));
  const wheelCount = isNumber(axle.wheelCount) ? Math.max(0, axle.wheelCount) : 0;
  return SLOTS.map(({ lineY, minWheels, wheel, x }) => ({
    isDrawn: wheelCount >= minWheels,
    isLeft: x < VEHICLE_AXIS,
    isOuter: minWheels === 0,
    key: `${y}/${wheel}`,
    lineY: y + lineY,
    tire: byWheel[wheel],
    wheel,
    x,
    y: y + TIRE.top,
  })).filter(({ isDrawn, tire }) => isDrawn || tire);
}

/** All that the drawing needs to know about an object. */
export const getChassisKind = (object: MaybeObject) => ({
  family: getFamily(object),
  hasCabin: object?.objectClass === OBJECT_CLASS.VEHICLE,
});

/** A top view with one row per axle, in the order of the chassis record. */
export function layOutTires(
  { family, hasCabin }: ReturnType<typeof getChassisKind>,
  axles: readonly TpmsAxle[],
  tires: readonly TpmsTire[],
): TireLayout {
  const config = SHAPE_CONFIG[family];
  const rows: AxleLayout[] = [];
  let top = config.front;
  for (const axle of axles) {
    const isCabin = hasCabin && axle.axleNo === 1;
    const { height, offsetY } = isCabin ? config.cabin : config.axle;
    const y = top + offsetY;
    const hub = y + TIRE.top + TIRE.height / 2;
    rows.push({ axle, hub, isCabin, top, wheels: layOutWheels(axle, tires, y) });
    top += height;
  }
  return { family, height: top + config.back, rows };
}
