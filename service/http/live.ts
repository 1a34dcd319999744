/*
 * Pushes store changes over WebSocket to signed-in clients. A client connects with an access
 * token, names the resources it wants and then starts the stream. Store changes collect in two
 * shared batches, which are flushed together once the current turn of the event loop is over. Each
 * flush filters the batches per connection by subscription and permission. A connection lasts no
 * longer than its token.
 */
import type { Server as HttpServer } from 'node:http';
import { Server } from 'socket.io';
import type { User } from '../accounts.ts';
import type { Row } from '../core/collection.ts';
import type { Store } from '../core/store.ts';
import { resources } from '../resources.ts';
import type { Sessions } from './sessions.ts';

interface FromClient {
  /** Subscribes to resources by name. */
  'push::config': (schedules: unknown) => void;
  'push::start': () => void;
}

/** Each payload is a JSON string. */
interface ToClient {
  'push::data': (records: string) => void;
  'push::patch': (changes: string) => void;
}
export type LiveEvent = keyof ToClient;

/**
 * Kept as the socket's data. It is filled in during the handshake, so later handlers can rely on
 * every field being set.
 */
interface Subscription {
  user: User;
  token: string;
  resources: ReadonlySet<string>;
  started: boolean;
}

export interface LiveChannel {
  /** Broadcasts a payload unchanged and returns the number of recipients. */
  send(event: LiveEvent, payload: object): number;
  /** Closes the connections whose access token has expired. */
  dropExpired(): void;
  close(): Promise<void>;
}

/**
 * Resource name, then record id, then the pending value.
 */
type Batch<Value> = Map<string, Map<string, Value>>;

/**
 * Creates the inner map on first use and stores it in the batch, so callers can write to the
 * result directly.
 */
function entryOf<Value>(batch: Batch<Value>, resource: string): Map<string, Value> {
  const entry = batch.get(resource) ?? new Map<string, Value>();
  batch.set(resource, entry);
  return entry;
}

const toRecord = <Value>(
  batch: Batch<Value>,
  convert: (rows: Map<string, Value>) => object,
): Record<string, object> =>
  Object.fromEntries([...batch].map(([name, rows]) => [name, convert(rows)]));

/** Streams record changes to the clients subscribed to their resource. */
export function openLiveChannel(http: HttpServer, store: Store, sessions: Sessions): LiveChannel {
  const server = new Server<FromClient, ToClient, Record<string, never>, Subscription>(http, {
    transports: ['websocket'],
    serveClient: false,
  });

  // Runs before the connection event, so a socket without a valid token never reaches the handlers
  // below.
  server.use((socket, next) => {
    const token = String(socket.handshake.query.authToken);
    const user = sessions.userOf(token);
    if (!user) return next(new Error('unauthorized'));
    Object.assign(socket.data, { user, token, resources: new Set(), started: false });
    next();
  });

  server.on('connection', (socket) => {
    // The token is fixed at the handshake, so a client that refreshes it must reconnect with the
    // new one. The timer is cleared on disconnect so that it does not outlive the socket.
    const expiry = setTimeout(() => socket.disconnect(true), sessions.remaining(socket.data.token));
    socket.on('disconnect', () => clearTimeout(expiry));
    socket.on('push::config', (schedules) => {
      // Only the keys count: { drivers: 10 } subscribes to drivers. Object() turns null or
      // undefined into an empty object, which subscribes to nothing. Each message replaces the
      // earlier selection.
      socket.data.resources = new Set(Object.keys(Object(schedules)));
    });
    socket.on('push::start', () => {
      socket.data.started = true;
    });
  });

  const listeners = () =>
    [...server.sockets.sockets.values()].filter((socket) => socket.data.started);

  const permissionsOf = new Map(resources.map(({ name, permissions }) => [name, permissions]));
  // Permissions are checked at each flush and not just once at subscription.
  const wantedBy = ({ resources: wanted, user }: Subscription, payload: Record<string, object>) =>
    Object.entries(payload).filter(
      ([name]) => wanted.has(name) && store.hasPermissions(user, permissionsOf.get(name) ?? []),
    );

  // The first batch holds whole records, the second merged field changes, or null for a change
  // that carries neither a record nor fields.
  let whole: Batch<Row> = new Map();
  let changed: Batch<Row | null> = new Map();

  const flush = () => {
    const messages: [LiveEvent, Record<string, object>][] = [
      ['push::data', toRecord(whole, (rows) => [...rows.values()])],
      ['push::patch', toRecord(changed, Object.fromEntries)],
    ];
    // Fresh maps make the next change schedule a new flush.
    whole = new Map();
    changed = new Map();
    // Whole records go out before patches, so a patch made after a record was replaced lands on
    // the new version.
    for (const socket of listeners()) {
      for (const [event, payload] of messages) {
        const wanted = wantedBy(socket.data, payload);
        if (wanted.length) socket.emit(event, JSON.stringify(Object.fromEntries(wanted)));
      }
    }
  };

  store.onChange(({ resource, id, whole: record, fields = null }) => {
    // Only the first change of a batch schedules the flush. This must come before the batches are
    // filled, and it works because every change leaves at least one of them non-empty.
    if (!whole.size && !changed.size) setImmediate(flush);
    const patches = entryOf(changed, resource);
    if (record) {
      entryOf(whole, resource).set(id, record);
      // The whole record already contains the earlier field changes, and a pending patch sent
      // after it would overwrite it with old values.
      patches.delete(id);
    } else {
      // Later fields win: { a: 1 } followed by { a: 2, b: 3 } is sent as { a: 2, b: 3 }. A null
      // replaces whatever was pending.
      patches.set(id, fields && { ...patches.get(id), ...fields });
    }
    // Avoids sending an empty patch for a resource whose changes all went out as whole records.
    if (!patches.size) changed.delete(resource);
  });

  return {
    send(event, payload) {
      // Takes every started connection, whatever it has subscribed to.
      const all = listeners();
      for (const socket of all) socket.emit(event, JSON.stringify(payload));
      return all.length;
    },
    dropExpired() {
      // Covers connections that have not started their stream as well.
      for (const socket of server.sockets.sockets.values()) {
        if (!sessions.userOf(socket.data.token)) socket.disconnect(true);
      }
    },
    close: () => server.close(),
  };
}
