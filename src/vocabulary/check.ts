import * as v from 'valibot';
import { isDevelopment } from '@/core/config';
import { logger } from '@/core/logger';

const MAX_RECORDS = 50;

const reported = new Set<string>();

const config = {
  // Omit the received value: it may be a secret or personal data.
  message: ({ expected }: v.BaseIssue<unknown>) => `not ${expected}`,
};

function describe({ input, message, received, type }: v.BaseIssue<unknown>): string {
  if (input === null || input === undefined) return 'is missing';
  return type === 'picklist' ? `has the unknown value ${received}` : `is ${message}`;
}

/**
 * In development, logs where a response differs from its schema, once per field and issue type. The
 * data is never changed or rejected.
 */
export function warnAboutSchemaMismatches(
  schema: v.GenericSchema,
  resourceName: string,
  body: unknown,
): void {
  if (!isDevelopment()) return;
  const records = Array.isArray(body) ? body.slice(0, MAX_RECORDS) : [body];
  for (const record of records) {
    for (const issue of v.safeParse(schema, record, config).issues ?? []) {
      // Collapse array indices and numeric IDs, so that each field is reported once.
      const path = v.getDotPath(issue)?.replace(/(?<=^|\.)\d+(?=\.|$)/g, '*');
      const field = path ? `${resourceName}.${path}` : resourceName;
      const mismatch = `${field} ${issue.type}`;
      if (reported.has(mismatch)) continue;
      reported.add(mismatch);
      logger.warn(`Records: ${field} ${describe(issue)}`);
    }
  }
}
