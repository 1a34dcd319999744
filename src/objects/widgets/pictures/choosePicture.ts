import { PAINTS } from './paints';
import { SHAPES } from './shapes';

/** Types that are available only in specific colours. */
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

/** Falls back to a blue van for combinations that have no picture. */
export function choosePicture(type: string, color: string) {
  const isPainted = OWN_COLORS.get(type)?.includes(color) ?? (color !== 'ivory' || type === 'taxi');
  return has(SHAPES, type) && has(PAINTS, color) && isPainted
    ? { shape: SHAPES[type], paint: PAINTS[color] }
    : { shape: SHAPES.van, paint: PAINTS.blue };
}
