import * as v from 'valibot';
import { HttpError } from './httpError.ts';

/** Validates the body against the schema. Throws a 400 that describes the first issue. */
export function parseBody<Schema extends v.GenericSchema>(
  schema: Schema,
  body: unknown,
): v.InferOutput<Schema> {
  const result = v.safeParse(schema, body);
  if (result.success) return result.output;
  const [issue] = result.issues;
  throw new HttpError(400, `${v.getDotPath(issue) ?? 'Body'}: ${issue.message}`);
}
