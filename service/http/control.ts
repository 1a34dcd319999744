/*
 * Registers HTTP routes under /control that let a test put the running service into a known state
 * and inspect what it did. Each handler validates its body, then passes the work to one of the
 * shared parts: store, sessions, request log, faults, live channel or simulation. The handlers
 * keep no state of their own, so their effects last until another call changes or clears them.
 * Fault injection skips paths that start with /control, so these routes still answer while faults
 * are active.
 */
import type { FastifyInstance } from 'fastify';
import * as v from 'valibot';
import { findUser } from '../accounts.ts';
import type { Row } from '../core/collection.ts';
import { HttpError } from '../core/httpError.ts';
import { parseBody } from '../core/parseBody.ts';
import type { Store } from '../core/store.ts';
import { settingRecords } from '../resources/effectiveUserSettings.ts';
import type { Simulation } from '../world/simulation.ts';
import { type Faults, faultSchema } from './faults.ts';
import type { LiveChannel } from './live.ts';
import type { RequestLog } from './requestLog.ts';
import type { Sessions } from './sessions.ts';

/**
 * The fleet and seed are the defaults for a reset whose body leaves them out.
 */
interface Parts {
  store: Store;
  sessions: Sessions;
  requests: RequestLog;
  faults: Faults;
  live: LiveChannel;
  simulation: Simulation;
  fleet: number;
  seed: number;
}

/**
 * Zero is allowed and differs from leaving the value out: it asks for none, while an omitted size
 * is not passed on at all.
 */
const count = v.optional(v.pipe(v.number(), v.integer(), v.minValue(0)));
const resetSchema = v.strictObject({
  fleet: count,
  seed: v.optional(v.number()),
  drivers: count,
  addresses: count,
  messages: count,
  events: count,
  orders: count,
});
const liveSchema = v.strictObject({
  event: v.picklist(['push::data', 'push::patch']),
  payload: v.record(v.string(), v.unknown()),
});
const trafficSchema = v.strictObject({
  moving: v.optional(v.boolean()),
  /** Seconds to fast-forward. */
  advance: v.optional(v.number()),
});
const userSchema = v.strictObject({
  controlFlags: v.optional(v.array(v.string())),
  uiFeatureLimits: v.optional(v.record(v.string(), v.unknown())),
  settings: v.optional(v.record(v.string(), v.string())),
});
/**
 * Records are only checked to be objects with string keys, since one route serves every resource.
 */
const recordSchema = v.record(v.string(), v.unknown());

/**
 * A request without a body counts as an empty object, so calls whose fields are all optional can
 * be sent bare.
 */
const read = <Schema extends v.GenericSchema>(schema: Schema, body: unknown) =>
  parseBody(schema, body ?? {});

/** The control API for tests and developers. Unauthenticated, as the service is loopback-only. */
export function controlRoutes(app: FastifyInstance, parts: Parts): void {
  const { store, sessions, requests, faults, live, simulation } = parts;

  app.post('/control/reset', ({ body }) => {
    // Omitted values fall back to those given at registration, not to those of the previous reset.
    // After a reset with seed 7, a bare reset returns to the original seed.
    const { fleet = parts.fleet, seed = parts.seed, ...sizes } = read(resetSchema, body);
    // Clearing the faults also wakes requests that a stall fault is holding. Sessions are not
    // touched, so clients stay signed in across a reset.
    faults.clear();
    requests.clear();
    store.reset({ fleet, seed, ...sizes });
    return { fleet, seed };
  });

  app.get('/control/requests', () => requests.entries());
  app.delete('/control/requests', () => {
    requests.clear();
    return {};
  });

  app.post('/control/faults', ({ body }) => {
    const fault = read(faultSchema, body);
    faults.add(fault);
    // The reply shows the defaults filled in, such as times 1 and status 500. The fault list keeps
    // its own copy, so counting down does not alter this object.
    return fault;
  });
  app.delete('/control/faults', () => {
    faults.clear();
    return {};
  });

  app.post('/control/expireTokens', () => {
    // The tokens must go first, because dropExpired closes the connections whose token no longer
    // yields a user. Refresh tokens survive, so a client can obtain a new access token.
    sessions.expireAccessTokens();
    live.dropExpired();
    return {};
  });

  app.post('/control/live', ({ body }) => {
    const { event, payload } = read(liveSchema, body);
    return { listeners: live.send(event, payload) };
  });

  app.post('/control/traffic', ({ body }) => {
    const { moving, advance } = read(trafficSchema, body);
    // Compared with undefined because false is a real request to stop the traffic. An advance of 0
    // has nothing to do and is skipped.
    if (moving !== undefined) simulation.setMoving(moving);
    if (advance) simulation.advance(advance);
    return {};
  });

  app.patch<{ Params: { login: string } }>('/control/users/:login', ({ params, body }) => {
    const user = findUser(params.login);
    if (!user) throw new HttpError(404, 'No such user.');
    const { settings, ...permissions } = read(userSchema, body);
    // A body that holds only settings leaves this object empty, and the control flags are then not
    // patched.
    if (Object.keys(permissions).length)
      store.records('controlFlags').patch(user.userId, permissions);
    if (settings) {
      // The patch replaces the whole settings field, so the values sent are first laid over the
      // account's settings. Otherwise the settings not mentioned would be lost.
      const merged = settingRecords({ ...user.settings, ...settings });
      store.records('effectiveUserSettings').patch(user.userId, { settings: merged });
    }
    return store.records('controlFlags').get(user.userId);
  });

  interface RecordRoute {
    Params: { resource: string; id: string };
  }
  // Turns a missing record into a 404. PATCH and DELETE call it before they change anything, and
  // GET returns its result.
  const existing = ({ resource, id }: RecordRoute['Params']): Row => {
    const row = store.records(resource).get(id);
    if (!row) throw new HttpError(404, 'No such record.');
    return row;
  };
  app.get<RecordRoute>('/control/records/:resource/:id', ({ params }) => existing(params));
  app.put<RecordRoute>('/control/records/:resource/:id', ({ params, body }) =>
    store.records(params.resource).put(read(recordSchema, body)),
  );
  app.patch<RecordRoute>('/control/records/:resource/:id', ({ params, body }) => {
    existing(params);
    return store.records(params.resource).patch(params.id, read(recordSchema, body));
  });
  app.delete<RecordRoute>('/control/records/:resource/:id', ({ params }) => {
    existing(params);
    store.records(params.resource).remove(params.id);
    return {};
  });
}
