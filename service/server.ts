/*
 * Assembles the demo service: one Fastify app, a store with the generated fleet, sessions, a
 * request log, fault injection, a live channel and a simulation. Parsers, hooks and error handling
 * are set up before the routes, and the control routes come last because they need the live
 * channel and the simulation. The caller gets the address and a function that shuts everything
 * down.
 */
import cors from '@fastify/cors';
import formBody from '@fastify/formbody';
import multipart from '@fastify/multipart';
import Fastify from 'fastify';
import type { User } from './accounts.ts';
import { SECOND } from './core/clock.ts';
import { HttpError } from './core/httpError.ts';
import { createStore } from './createStore.ts';
import { controlRoutes } from './http/control.ts';
import { createFaults } from './http/faults.ts';
import { feedbackRoutes } from './http/feedback.ts';
import { openLiveChannel } from './http/live.ts';
import { mapRoutes } from './http/mapRoutes.ts';
import { createRequestLog } from './http/requestLog.ts';
import { resourceRoutes } from './http/resourceRoutes.ts';
import { createSessions } from './http/sessions.ts';
import { signInRoutes } from './http/signIn.ts';
import { websiteRoutes } from './http/websiteRoutes.ts';
import { startSimulation } from './world/simulation.ts';

/**
 * Merges the property into Fastify's own request type, so handlers can read it without a cast.
 */
declare module 'fastify' {
  interface FastifyRequest {
    user: User | null;
  }
}

export interface ServiceOptions {
  /** 0 picks a free port. */
  port?: number;
  /** The number of vehicles and assets. */
  fleet?: number;
  seed?: number;
  /** The access token lifetime, in seconds. */
  tokenLifetime?: number;
  /** Whether things happen by themselves. */
  moving?: boolean;
  /** Serves empty map tiles, which saves most of the service's CPU time. */
  blankTiles?: boolean;
}

export interface Service {
  url: string;
  close(): Promise<void>;
}

/** Listens on the loopback address only. */
export async function startService(options: ServiceOptions = {}): Promise<Service> {
  // The lifetime is given in seconds and converted below: 300 becomes 300,000 milliseconds.
  const { port = 8791, fleet = 60, seed = 1, tokenLifetime = 300, moving = true } = options;
  // Closing the app also ends open connections, so idle keep-alive clients cannot delay it. Bodies
  // may have up to 20 million bytes.
  const app = Fastify({ forceCloseConnections: true, bodyLimit: 20_000_000 });
  const store = createStore({ fleet, seed });
  const sessions = createSessions(tokenLifetime * SECOND);
  const requests = createRequestLog();
  const faults = createFaults();

  // Fastify wants request properties declared up front. Null is a plain value, so requests share
  // no object through it.
  app.decorateRequest('user', null);
  app.removeContentTypeParser('text/plain');
  await app.register(cors, {
    methods: ['GET', 'POST', 'PUT', 'PATCH', 'DELETE'],
    allowedHeaders: ['accept', 'authorization', 'content-type', 'if-none-match', 'user-agent'],
    exposedHeaders: ['etag', 'x-youngest-last-modified'],
    maxAge: 600,
  });
  await app.register(formBody);
  // Puts form fields into the body as plain values, like those of a URL-encoded form.
  await app.register(multipart, { attachFieldsToBody: 'keyValues' });
  // Applies only where a route has not chosen its own caching, so such routes keep their header.
  app.addHook('onSend', async (_request, reply) => {
    if (!reply.hasHeader('cache-control')) reply.header('cache-control', 'no-store');
  });
  requests.attach(app);
  faults.attach(app);

  app.setErrorHandler((error, _request, reply) => {
    // An HttpError carries its own status. Other errors go through statusOf, and only those from
    // 500 upwards are logged.
    const status = error instanceof HttpError ? error.status : statusOf(error);
    if (status >= 500) console.error(error);
    const message = error instanceof Error ? error.message : 'Unknown error';
    return reply.code(status).send({ errorCode: message });
  });
  app.setNotFoundHandler((_request, reply) => reply.code(404).send({ errorCode: 'No such route' }));

  signInRoutes(app, sessions);
  resourceRoutes(app, store, sessions);
  mapRoutes(app, options.blankTiles);
  websiteRoutes(app);
  feedbackRoutes(app);
  const live = openLiveChannel(app.server, store, sessions);
  const simulation = startSimulation(store, moving);
  controlRoutes(app, { store, sessions, requests, faults, live, simulation, fleet, seed });

  // With port 0 the system picks the port, so callers must use the returned address.
  const url = await app.listen({ port, host: '127.0.0.1' });
  return {
    url,
    async close() {
      // Stops the simulation before the channel and the app go away.
      simulation.stop();
      // Together, or the live channel would wait for busy connections that only the app closes.
      await Promise.all([live.close(), app.close()]);
    },
  };
}

/**
 * Keeps the status that Fastify attaches to its own errors, such as 413 for a body over the limit.
 * Anything else, including thrown values that are no errors, becomes 500.
 */
const statusOf = (error: unknown): number =>
  error instanceof Error && 'statusCode' in error && typeof error.statusCode === 'number'
    ? error.statusCode
    : 500;
