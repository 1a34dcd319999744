import { type GenericSchema, safeParse } from 'valibot';
import { isEmpty, isRecord } from '@/core/records';
import { warnAboutSchemaMismatches } from '@/vocabulary/check';

export interface ExpectedResponse {
  readonly name: string;
  /** Describes one record. */
  readonly schema?: GenericSchema;
  /** `record` for a single record; the others arrive as an array. Unchecked if absent. */
  readonly shape?: 'keyed' | 'list' | 'record';
}

/** Parsing strips unknown fields, so nothing is left of a record of another kind. */
const isKnownRecord = (body: unknown, schema?: GenericSchema): boolean =>
  isRecord(body) && (!schema || isEmpty(body) || !isEmpty(safeParse(schema, body).output));

/** Throws for a body such as `{"error": "x"}`, which would otherwise replace good data. */
export function checkResponseBody({ name, schema, shape }: ExpectedResponse, body: unknown): void {
  if (!body) return;
  if (shape && !(shape === 'record' ? isKnownRecord(body, schema) : Array.isArray(body))) {
    throw new Error(`Fetch: The response for ${name} has the wrong shape.`);
  }
  if (schema) warnAboutSchemaMismatches(schema, name, body);
}
