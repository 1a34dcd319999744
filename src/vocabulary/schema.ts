import * as v from 'valibot';
import { isRecord } from '@/core/records';
import { isValidISO8601 } from '@/core/times';

/**
 * Building blocks for API record schemas. Fields are optional and nullable unless wrapped in
 * `required`, because the server omits unknown values.
 */
export const text = v.nullish(v.string());
export const number = v.nullish(v.number());
export const boolean = v.nullish(v.boolean());
export const id = text;

const ISO_8601_DURATION =
  /^-?P(?=.)(?:-?\d+Y)?(?:-?\d+M)?(?:-?\d+W)?(?:-?\d+D)?(?:T(?=-?\d)(?:-?\d+H)?(?:-?\d+M)?(?:-?\d+(?:\.\d+)?S)?)?$/;

/** An ISO 8601 timestamp. */
export const time = v.nullish(
  v.pipe(
    v.string(),
    v.check((value) => value === '' || isValidISO8601(value), 'not an ISO 8601 time'),
  ),
);

/** An ISO 8601 duration. */
export const duration = v.nullish(
  v.pipe(
    v.string(),
    v.check((value) => value === '' || ISO_8601_DURATION.test(value), 'not an ISO 8601 duration'),
  ),
);

export const oneOf = <const Value extends string | number>(
  table: Readonly<Record<string, Value>>,
) => v.nullish(v.picklist(Object.values(table)));

type Schema = v.GenericSchema;

export const listOf = <Item extends Schema>(item: Item) => v.nullish(v.array(required(item)));
export const anyOf = <const Options extends Schema[]>(...options: Options) =>
  v.nullish(v.union(options, 'not one of the allowed types'));

/** Rejects `null` and `undefined`. */
export const required = <Field extends Schema>(field: Field) => v.nonNullish(field);

// valibot would otherwise accept an array as an object.
export const notAList = v.custom<object>(isRecord, 'not a record');

/** A JSON object with arbitrary keys. */
export const mapOf = <Item extends Schema>(item: Item) =>
  v.nullish(v.pipe(notAList, v.record(v.string(), required(item))));
export const object = v.nullish(v.pipe(notAList, v.record(v.string(), v.unknown())));

/** A JSON object. Unlisted fields are allowed and not validated. */
export const record = <const Fields extends v.ObjectEntries>(fields: Fields) =>
  v.nullish(v.pipe(notAList, v.object(fields)));

/** A schema's non-null output type. */
export type RecordOf<Field extends Schema> = NonNullable<v.InferOutput<Field>>;
