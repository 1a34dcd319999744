import * as v from 'valibot';
import { HttpError } from './httpError.ts';

/** The body as its schema describes it; refuses any other with the first fault. */
export function parseBody<Schema extends v.GenericSchema>(
  schema: Schema,
  body: unknown,
): v.InferOutput<Schema> {
  const result = v.safeParse(schema, body);
  if (result.success) return result.output;
  const [issue] = result.issues;
  throw new HttpError(400, `${v.getDotPath(issue) ?? 'Body'}: ${issue.message}`);
}
