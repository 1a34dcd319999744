import type { LoggedRequest } from '../../service/http/requestLog.ts';
import { startService } from '../../service/server.ts';
import type { WorldOptions } from '../../service/world/world.ts';

type Fields = Readonly<Record<string, unknown>>;

/** Starts a demo service for one worker and returns a client for its control API. */
export async function startDemoService() {
  // MAP_TILES=1 draws the map, for screenshots.
  const service = await startService({ blankTiles: !process.env.MAP_TILES, port: 0 });

  const call = async (method: string, path: string, body?: Fields): Promise<unknown> => {
    const response = await fetch(`${service.url}/control/${path}`, {
      method,
      headers: body && { 'content-type': 'application/json' },
      body: body && JSON.stringify(body),
    });
    if (!response.ok) throw new Error(`${method} ${path}: ${await response.text()}`);
    return response.json();
  };

  return {
    port: Number(new URL(service.url).port),
    close: () => service.close(),
    /**
     * Restores the initial fleet, optionally resized, and clears the faults and the request log.
     */
    reset: (options: Partial<WorldOptions> = {}) => call('POST', 'reset', options),
    getRequests: () => call('GET', 'requests') as Promise<LoggedRequest[]>,
    clearRequests: () => call('DELETE', 'requests'),
    /** Injects a fault: `{ path: '/api/orders*', kind: 'status', status: 503, times: 2 }`. */
    addFault: (fault: Fields) => call('POST', 'faults', fault),
    clearFaults: () => call('DELETE', 'faults'),
    expireTokens: () => call('POST', 'expireTokens'),
    sendLive: (event: 'push::data' | 'push::patch', payload: Fields) =>
      call('POST', 'live', { event, payload }),
    /** Starts or stops the vehicles. `advance` fast-forwards by that many seconds. */
    setTraffic: (traffic: { moving?: boolean; advance?: number }) =>
      call('POST', 'traffic', traffic),
    /** Accepts `controlFlags`, `uiFeatureLimits` and `settings`. */
    changeUser: (login: string, changes: Fields) =>
      call('PATCH', `users/${encodeURIComponent(login)}`, changes),
    getRecord: (resource: string, id: string) =>
      call('GET', `records/${resource}/${id}`) as Promise<Fields>,
    putRecord: (resource: string, id: string, record: Fields) =>
      call('PUT', `records/${resource}/${id}`, record),
    changeRecord: (resource: string, id: string, changes: Fields) =>
      call('PATCH', `records/${resource}/${id}`, changes),
    removeRecord: (resource: string, id: string) => call('DELETE', `records/${resource}/${id}`),
  };
}

export type DemoService = Awaited<ReturnType<typeof startDemoService>>;
