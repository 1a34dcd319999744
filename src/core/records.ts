export type Fields = Readonly<Record<string, unknown>>;

/** Records by id. */
export type Records<Item> = Readonly<Record<string, Item>>;

const isObject = (value: unknown): value is Fields => typeof value === 'object' && value !== null;

export const isRecord = (value: unknown): value is Fields =>
  isObject(value) && !Array.isArray(value);

/** True for `null`, `undefined`, `''`, `[]` and `{}`. */
export function isEmpty(value: unknown): boolean {
  if (value === null || value === undefined || value === '') return true;
  if (typeof value !== 'object') return false;
  for (const _ in value) return false;
  return true;
}

/** Safe for missing or untrusted ids, such as "constructor". */
export const findRecord = <Item>(
  records: Records<Item>,
  id: string | null | undefined,
): Item | undefined => (id && Object.hasOwn(records, id) ? records[id] : undefined);

/** Reads a dotted path, following own properties only. */
export function getPath(record: unknown, path: string): unknown {
  let value = record;
  for (const key of path.split('.')) {
    if (!isObject(value) || !Object.hasOwn(value, key)) return undefined;
    value = value[key];
  }
  return value;
}

/** Merges objects recursively without mutating them. Other values, including arrays, replace. */
export function mergeDeep<Base>(base: Base, override: unknown): Base {
  if (!isRecord(base) || !isRecord(override))
    return (override === undefined ? base : override) as Base;
  const merged: Record<string, unknown> = { ...base };
  for (const [key, value] of Object.entries(override)) {
    merged[key] = key in base ? mergeDeep(base[key], value) : value;
  }
  return merged as Base;
}

/** Deep equality for plain data. */
export function isEqual(a: unknown, b: unknown): boolean {
  if (Object.is(a, b)) return true;
  if (!isObject(a) || !isObject(b)) return false;
  if (Array.isArray(a) !== Array.isArray(b)) return false;
  const keys = Object.keys(a);
  return (
    keys.length === Object.keys(b).length &&
    keys.every((key) => Object.hasOwn(b, key) && isEqual(a[key], b[key]))
  );
}

export function omit<Item extends object, Key extends keyof Item>(
  record: Item,
  ...keys: Key[]
): Omit<Item, Key> {
  const copy = { ...record };
  for (const key of keys) delete copy[key];
  return copy;
}

export const mapValues = <Value, Result>(
  record: Readonly<Record<string, Value>>,
  map: (value: Value) => Result,
): Record<string, Result> =>
  Object.fromEntries(Object.entries(record).map(([key, value]) => [key, map(value)]));
