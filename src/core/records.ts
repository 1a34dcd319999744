import { isString, isValidString } from './strings';

export type Fields = Readonly<Record<string, unknown>>;

export const isRecord = (value: unknown): value is Fields =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** Absent, without fields, or an empty list or text. */
export function isEmpty(value: unknown): boolean {
  if (value === null || value === undefined || value === '') return true;
  if (typeof value !== 'object') return false;
  for (const _ in value) return false;
  return true;
}

/** Walks a dotted path into nested records, over their own fields only. */
export function getPath(record: unknown, path: string): unknown {
  let value = record;
  for (const key of path.split('.')) {
    if (typeof value !== 'object' || value === null || !Object.hasOwn(value, key)) return undefined;
    value = (value as Fields)[key];
  }
  return value;
}

/** The value at a dotted path, a text trimmed; `fallback` when there is none. */
export function getObjectProperty(
  record: unknown = {},
  path = '',
  fallback: unknown = '',
): unknown {
  if (!isValidString(path)) return fallback;
  const value = getPath(record, path) ?? fallback;
  return isString(value) ? value.trim() : value;
}

export const hasKeyInObject = (
  record: object | null | undefined,
  key: PropertyKey | undefined,
): boolean => record != null && key !== undefined && key in record;

/** Merges records into a literal only under a condition: `Object.assign({}, ...insertObjectIf(...))`. */
export const insertObjectIf = <Item extends object>(
  condition: unknown,
  ...records: Item[]
): (Item | object)[] => (condition ? records : [{}]);

/** Lays `over` upon `base`, records into records; every other value replaces. Neither is changed. */
export function mergeDeep<Base>(base: Base, override: unknown): Base {
  if (!isRecord(base) || !isRecord(override))
    return (override === undefined ? base : override) as Base;
  const merged: Record<string, unknown> = { ...base };
  for (const [key, value] of Object.entries(override)) {
    merged[key] = key in base ? mergeDeep(base[key], value) : value;
  }
  return merged as Base;
}

/** Whether two values of plain data say the same. */
export function isEqual(a: unknown, b: unknown): boolean {
  if (Object.is(a, b)) return true;
  if (typeof a !== 'object' || typeof b !== 'object' || a === null || b === null) return false;
  if (Array.isArray(a) !== Array.isArray(b)) return false;
  const keys = Object.keys(a);
  return (
    keys.length === Object.keys(b).length &&
    keys.every((key) => Object.hasOwn(b, key) && isEqual((a as Fields)[key], (b as Fields)[key]))
  );
}

/** A copy without some fields. */
export function omit<Item extends object, Key extends keyof Item>(
  record: Item,
  ...keys: Key[]
): Omit<Item, Key> {
  const copy = { ...record };
  for (const key of keys) delete copy[key];
  return copy;
}
