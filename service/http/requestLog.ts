/*
 * Records incoming requests in memory so that tests can check what the app sent. Three Fastify
 * hooks build up one entry per request: the first creates it, the second adds the parsed body and
 * the last adds the status. A weak map keyed by the raw request links the hooks.
 */
import type { FastifyInstance } from 'fastify';

/** A logged request, with secrets redacted. */
export interface LoggedRequest {
  method: string;
  path: string;
  query: string;
  headers: Record<string, unknown>;
  body?: unknown;
  /** Missing while the response is pending, or if the connection was dropped. */
  status?: number;
}

export interface RequestLog {
  attach(app: FastifyInstance): void;
  entries(): readonly LoggedRequest[];
  clear(): void;
}

/**
 * The oldest entry is dropped when the 5001st arrives.
 */
const LIMIT = 5000;
/** Control requests and map requests would flood the log. */
const UNLOGGED = /^\/(control|map|traffic)\//;
const SECRET = '***';
const SECRET_FIELDS = new Set(['password', 'refresh_token', 'client_secret', 'token']);

/**
 * Builds a new object, so the route handler still receives the real values.
 */
function withoutSecrets(body: unknown): unknown {
  if (typeof body !== 'object' || body === null || Array.isArray(body)) return body;
  const fields = Object.entries(body);
  return Object.fromEntries(fields.map(([k, value]) => [k, SECRET_FIELDS.has(k) ? SECRET : value]));
}

export function createRequestLog(): RequestLog {
  let entries: LoggedRequest[] = [];
  return {
    entries: () => entries,
    clear() {
      // A new array leaves lists already handed out intact. Requests still in progress finish
      // their old entries, which do not reappear in the log.
      entries = [];
    },
    attach(app) {
      const pending = new WeakMap<object, LoggedRequest>();
      app.addHook('onRequest', async ({ raw, method, url, headers }) => {
        const [path = '', query = ''] = url.split('?');
        if (UNLOGGED.test(path)) return;
        // A query of "a=1&token=abc" is stored as "a=1&token=***". The headers are copied because
        // the next step overwrites one, and authorisation still needs the original.
        const entry: LoggedRequest = {
          method,
          path,
          query: query.replace(/\b(token|key)=[^&]*/g, `$1=${SECRET}`),
          headers: { ...headers },
        };
        if (headers.authorization) entry.headers.authorization = `Bearer ${SECRET}`;
        entries.push(entry);
        if (entries.length > LIMIT) entries.shift();
        pending.set(raw, entry);
      });
      // The body is not parsed until after onRequest. A request rejected before this hook is
      // therefore logged without one.
      app.addHook('preHandler', async ({ raw, body }) => {
        const entry = pending.get(raw);
        if (entry && body !== undefined) entry.body = withoutSecrets(body);
      });
      app.addHook('onResponse', async ({ raw }, reply) => {
        const entry = pending.get(raw);
        if (entry) entry.status = reply.statusCode;
      });
    },
  };
}
