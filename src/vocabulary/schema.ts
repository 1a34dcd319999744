import * as v from 'valibot';
import { isRecord } from '@/core/records';
import { isValidISO8601 } from '@/core/times';

/**
 * The words in which the service's records are described. Every field may be missing or null
 * unless it is `required`: the service leaves out what it does not know.
 */
export const text = v.nullish(v.string());
export const number = v.nullish(v.number());
export const boolean = v.nullish(v.boolean());
export const id = text;

const ISO_8601_DURATION =
  /^-?P(?=.)(?:-?\d+Y)?(?:-?\d+M)?(?:-?\d+W)?(?:-?\d+D)?(?:T(?=-?\d)(?:-?\d+H)?(?:-?\d+M)?(?:-?\d+(?:\.\d+)?S)?)?$/;

/** A point in time as ISO 8601 text. */
export const time = v.nullish(
  v.pipe(
    v.string(),
    v.check((value) => value === '' || isValidISO8601(value), 'not an ISO 8601 time'),
  ),
);

/** A length of time as ISO 8601 text. */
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
  v.nullish(v.union(options, 'of a kind that it cannot be'));

/** The field must be there and hold a value. */
export const required = <Field extends Schema>(field: Field) => v.nonNullish(field);

// To valibot a list is an object too.
export const notAList = v.custom<object>(isRecord, 'not a record');

/** A JSON object whose members are not known beforehand. */
export const mapOf = <Item extends Schema>(item: Item) =>
  v.nullish(v.pipe(notAList, v.record(v.string(), required(item))));
export const object = v.nullish(v.pipe(notAList, v.record(v.string(), v.unknown())));

/** A JSON object; members that it does not name are allowed and not checked. */
export const record = <const Fields extends v.ObjectEntries>(fields: Fields) =>
  v.nullish(v.pipe(notAList, v.object(fields)));

/** The type of a record that is there. */
export type RecordOf<Field extends Schema> = NonNullable<v.InferOutput<Field>>;
