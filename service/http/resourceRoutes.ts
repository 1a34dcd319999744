/*
 * Turns the resource definitions into authenticated REST routes. For each request, the access
 * token and permissions are checked first, then a call object is built from the store, user, path
 * and query. Reads go through readOne or readList and leave with an ETag, while a resource's own
 * routes run their handler and send its result. The definitions supply the variations, such as
 * computed rows, presentation and filters.
 */
import { createHash } from 'node:crypto';
import type { FastifyInstance, FastifyReply, FastifyRequest } from 'fastify';
import type { User } from '../accounts.ts';
import { changeTime } from '../core/clock.ts';
import { HttpError } from '../core/httpError.ts';
import { type Query, select } from '../core/query.ts';
import type { Call, Resource } from '../core/resource.ts';
import type { Store } from '../core/store.ts';
import { resources } from '../resources.ts';
import type { Sessions } from './sessions.ts';

/**
 * The time is in milliseconds and ends up in the modification header.
 */
interface VersionedBody {
  body: unknown;
  changedAt: number;
}

function readOne(resource: Resource, call: Call, id: string): VersionedBody {
  // Filters do not apply to a single record, but unknown parameters are still rejected.
  select([], call.query, resource.filters);
  const row = call.records.get(id);
  if (!row) throw new HttpError(404, 'No such record.');
  const body = resource.present ? resource.present(row, call) : row;
  return { body, changedAt: call.records.timeOf(id) };
}

/**
 * A resource can answer with a single record by picking an id. Otherwise the rows are computed or
 * taken from the store, and filtered by the query and the path.
 */
function readList(resource: Resource, call: Call): VersionedBody {
  const picked = resource.pick(call);
  if (picked !== undefined) return readOne(resource, call, picked);
  // Path parameters act as filters on the fields of the same name. They are strings and the
  // comparison is strict, so a numeric field would not match.
  const inPath = Object.entries(call.params);
  const records = resource.compute?.(call) ?? call.records.all();
  const rows = select(records, call.query, resource.filters).filter((row) =>
    inPath.every(([field, value]) => row[field] === value),
  );
  const { present } = resource;
  const body = present ? rows.map((row) => present(row, call)) : rows;
  // Computed rows have no stored modification time of their own, so the clock's change time stands
  // in.
  const changedAt = resource.compute ? changeTime() : call.records.changedAt();
  return { body, changedAt };
}

/** Sends the body with its ETag and modification time, or a 304 if the client's ETag matches. */
function sendVersioned(
  request: FastifyRequest,
  reply: FastifyReply,
  { body, changedAt }: VersionedBody,
) {
  // The hash covers the exact text that is sent, so any change in the presented output changes the
  // ETag, even if the stored record is the same.
  const text = JSON.stringify(body);
  const etag = `"${createHash('sha1').update(text).digest('base64url')}"`;
  // Both headers are set before the comparison so that a 304 carries them too.
  reply.header('etag', etag);
  reply.header('x-youngest-last-modified', new Date(changedAt).toISOString());
  if (request.headers['if-none-match'] === etag) return reply.code(304).send();
  return reply.type('application/json; charset=utf-8').send(text);
}

/**
 * A repeated query parameter arrives as an array and a single one as a string. This makes both
 * arrays: "a=1&b=2&b=3" becomes { a: ['1'], b: ['2', '3'] }.
 */
const lists = (record: object): Record<string, string[]> =>
  Object.fromEntries(Object.entries(record).map(([name, value]) => [name, [value].flat()]));

export function resourceRoutes(app: FastifyInstance, store: Store, sessions: Sessions): void {
  // A missing, malformed or expired token gives 401, so the client knows to sign in or refresh. A
  // valid token without the needed permissions gives 403.
  const authorize = (request: FastifyRequest, permissions: readonly string[]): User => {
    const [, token = ''] = /^Bearer (.+)$/.exec(request.headers.authorization ?? '') ?? [];
    const user = sessions.userOf(token);
    if (!user) throw new HttpError(401, 'Access token missing or expired.');
    if (!store.hasPermissions(user, permissions))
      throw new HttpError(403, `Needs ${permissions.join(', ')}.`);
    return user;
  };

  // Registers one route under every base path of the resource. The callback receives the assembled
  // call, so it need not deal with authorisation or query parsing.
  const add = (
    resource: Resource,
    method: string,
    path: string,
    permissions: readonly string[],
    respond: (call: Call, request: FastifyRequest, reply: FastifyReply) => unknown,
  ) => {
    for (const base of resource.bases) {
      app.route<{ Params: Record<string, string>; Querystring: Query }>({
        method,
        url: `${base}/${resource.path}${path}`,
        exposeHeadRoute: false,
        // Authorise before parsing the body, so that a rejected write is never processed.
        onRequest: async (request) => {
          request.user = authorize(request, permissions);
        },
        handler: (request, reply) => {
          const { user, params } = request;
          // The hook above has already set the user or thrown. This check narrows the optional
          // type.
          if (!user) throw new HttpError(401, 'Access token missing.');
          const query = lists(request.query);
          const records = store.records(resource.name);
          return respond({ store, records, user, params, query }, request, reply);
        },
      });
    }
  };

  for (const resource of resources) {
    const { permissions } = resource;
    add(resource, 'GET', '', permissions, (call, request, reply) =>
      sendVersioned(request, reply, readList(resource, call)),
    );
    // A path with parameters already uses them to select rows, so it gets no route by id. A
    // resource that defines its own is skipped as well, because Fastify refuses to register the
    // same method and URL twice.
    if (!resource.path.includes(':') && !('GET /:id' in resource.routes)) {
      add(resource, 'GET', '/:id', permissions, (call, request, reply) =>
        sendVersioned(request, reply, readOne(resource, call, call.params.id ?? '')),
      );
    }
    // Keys combine method and path: "POST /:id" gives POST and "/:id", while a bare "POST" applies
    // to the resource's own path.
    for (const [address, route] of Object.entries(resource.routes)) {
      const [method = '', path = ''] = address.split(' ');
      // These routes use their own permissions, so writing can require more than reading.
      add(resource, method, path, route.permissions, async (call, request, reply) => {
        const body = await route.handle(call, request.body);
        // Handlers return a buffer for an image, undefined for an empty 204 reply, and anything
        // else as the body.
        if (Buffer.isBuffer(body)) reply.type('image/png');
        return body === undefined ? reply.code(204).send() : reply.send(body);
      });
    }
  }
}
