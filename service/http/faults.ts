import { setTimeout as wait } from 'node:timers/promises';
import type { FastifyInstance } from 'fastify';
import * as v from 'valibot';

export const faultSchema = v.strictObject({
  /** An exact path, or a prefix if it ends with an asterisk. */
  path: v.string(),
  method: v.optional(v.string()),
  /** The number of requests to affect. */
  times: v.optional(v.number(), 1),
  /**
   * - status: responds with `status` without processing the request;
   * - stall: waits `delay` milliseconds, or until the faults are cleared, then continues;
   * - html: processes it, then responds 200 with an HTML page;
   * - half: processes it, then responds with the first half of the JSON body;
   * - drop: processes it, then closes the connection without a response.
   */
  kind: v.picklist(['status', 'stall', 'html', 'half', 'drop']),
  status: v.optional(v.number(), 500),
  delay: v.optional(v.number()),
});
export type Fault = v.InferOutput<typeof faultSchema>;

export interface Faults {
  attach(app: FastifyInstance): void;
  add(fault: Fault): void;
  clear(): void;
}

const LOGIN_PAGE = '<!doctype html><title>Welcome to our network</title><p>Please sign in.</p>';

const isMet = (fault: Fault, method: string, path: string): boolean =>
  fault.times > 0 &&
  (fault.method ?? method) === method &&
  (fault.path.endsWith('*') ? path.startsWith(fault.path.slice(0, -1)) : path === fault.path);

/** Injects faults into matching requests, to test the app's error handling. */
export function createFaults(): Faults {
  let faults: Fault[] = [];
  let cleared = new AbortController();

  return {
    add: (fault) => {
      faults.push({ ...fault });
    },
    clear() {
      faults = [];
      cleared.abort();
      cleared = new AbortController();
    },
    attach(app) {
      const met = new WeakMap<object, Fault>();
      app.addHook('onRequest', async ({ raw, method, url }, reply) => {
        const [path = ''] = url.split('?');
        const fault = path.startsWith('/control')
          ? undefined
          : faults.find((candidate) => isMet(candidate, method, path));
        if (!fault) return;
        fault.times -= 1;
        met.set(raw, fault);
        if (fault.kind === 'status') {
          await reply.code(fault.status).send({ errorCode: `Status ${fault.status} on demand` });
        }
        if (fault.kind === 'stall') {
          const { signal } = cleared;
          await wait(fault.delay ?? 2 ** 31 - 1, undefined, { signal, ref: false }).catch(() => {});
        }
      });
      app.addHook('onSend', async ({ raw }, reply, payload) => {
        const kind = met.get(raw)?.kind;
        if (kind === 'drop') raw.socket.destroy();
        if (kind === 'html') {
          reply.code(200).header('content-type', 'text/html').removeHeader('content-length');
          return LOGIN_PAGE;
        }
        if (kind === 'half' && typeof payload === 'string') {
          reply.removeHeader('content-length');
          return payload.slice(0, payload.length / 2);
        }
        return payload;
      });
    },
  };
}
