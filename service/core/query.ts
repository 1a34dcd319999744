import type { Row } from './collection.ts';
import { HttpError } from './httpError.ts';

/** Query parameters. Each may be repeated. */
export type Query = Readonly<Record<string, readonly string[]>>;

/** Parses a parameter's values once and returns a record predicate. */
export type Filter = (values: readonly string[]) => (row: Row) => boolean;

const keepAll = () => true;

const timeOf = (value: unknown): number =>
  typeof value === 'string' ? Date.parse(value) : Number.NaN;

/** Matches any of the values, which may be repeated or comma-separated. */
export const equals =
  (field: string): Filter =>
  (values) => {
    const wanted = new Set(values.flatMap((value) => value.split(',')));
    return (row) => wanted.has(String(row[field]));
  };

export function parseInterval(value = ''): { start: number; end: number } {
  const [start, end, ...rest] = value.split('/').map(timeOf);
  if (start === undefined || end === undefined || rest.length || !(start <= end)) {
    throw new HttpError(400, `"${value}" is no interval START/END.`);
  }
  return { start, end };
}

/** Matches a time field within START/END, inclusive. */
export const within =
  (field: string): Filter =>
  ([value]) => {
    const { start, end } = parseInterval(value);
    return (row) => {
      const time = timeOf(row[field]);
      return time >= start && time <= end + 999;
    };
  };

/** Rejects the request unless the parameter has this value. */
export const only =
  (expected: string): Filter =>
  (values) => {
    if (values.some((value) => value !== expected)) {
      throw new HttpError(400, `"${expected}" expected in place of "${values.join()}".`);
    }
    return keepAll;
  };

/** Allows a parameter that the resource handles itself. */
export const accepted: Filter = () => keepAll;

function order([value = '']: readonly string[], rows: Row[]): Row[] {
  const [, minus, field = '', suffix] = /^(-?)(\w+)(?:-(asc|desc))?$/.exec(value) ?? [];
  if (!field) throw new HttpError(400, `"${value}" is no order.`);
  const sign = minus || suffix === 'desc' ? -1 : 1;
  const { compare } = new Intl.Collator('en');
  return rows.sort((a, b) => sign * compare(String(a[field]), String(b[field])));
}

function limit([value]: readonly string[], rows: Row[]): Row[] {
  const count = Number(value);
  if (!Number.isInteger(count) || count < 1) throw new HttpError(400, `"${value}" is no limit.`);
  return rows.slice(0, count);
}

/** Filters, sorts and limits a list according to the query. Rejects unknown parameters. */
export function select(
  records: Iterable<Row>,
  query: Query,
  filters: Readonly<Record<string, Filter>>,
): Row[] {
  const tests = Object.entries(query).flatMap(([name, values]) => {
    if (name === 'limit' || name === 'orderBy') return [];
    const filter = Object.hasOwn(filters, name) ? filters[name] : undefined;
    if (!filter) throw new HttpError(400, `Unknown parameter "${name}".`);
    return [filter(values)];
  });
  let rows = [...records];
  for (const test of tests) rows = rows.filter(test);
  if (query.orderBy) rows = order(query.orderBy, rows);
  return query.limit ? limit(query.limit, rows) : rows;
}
