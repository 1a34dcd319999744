import { PAINTS } from './paints';
import { SHAPES } from './shapes';

/** Objects that exist in colours of their own only. */
const OWN_COLORS: ReadonlyMap<string, readonly string[]> = new Map([
  ['ambulance', ['blue', 'green', 'red', 'white']],
  ['firetruck', ['red']],
  ['police', ['blue', 'green']],
  ['taxi_uk', ['black']],
]);

const has = <Table extends object>(
  table: Table,
  key: string,
): key is Extract<keyof Table, string> => Object.hasOwn(table, key);

/** The shape and paint of an object; a blue van stands for all that has no picture. */
export function choosePicture(type: string, color: string) {
  const isPainted = OWN_COLORS.get(type)?.includes(color) ?? (color !== 'ivory' || type === 'taxi');
  return has(SHAPES, type) && has(PAINTS, color) && isPainted
    ? { shape: SHAPES[type], paint: PAINTS[color] }
    : { shape: SHAPES.van, paint: PAINTS.blue };
}
