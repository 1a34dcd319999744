import type { LoggedRequest } from '../../service/http/requestLog.ts';
import { startService } from '../../service/server.ts';

type Fields = Readonly<Record<string, unknown>>;

/** A demo service of its own for each worker, and the ways in which a test steers it. */
export async function startDemoService() {
  const service = await startService({ port: 0 });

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
    /** The fleet as it was at the start, or one of another size; no faults, no requests. */
    reset: (options: { fleet?: number; seed?: number } = {}) => call('POST', 'reset', options),
    getRequests: () => call('GET', 'requests') as Promise<LoggedRequest[]>,
    clearRequests: () => call('DELETE', 'requests'),
    /** Lets requests go wrong: `{ path: '/api/orders*', kind: 'status', status: 503, times: 2 }`. */
    addFault: (fault: Fields) => call('POST', 'faults', fault),
    clearFaults: () => call('DELETE', 'faults'),
    expireTokens: () => call('POST', 'expireTokens'),
    /** Sends on the live channel. */
    sendLive: (event: 'push::data' | 'push::patch', payload: Fields) =>
      call('POST', 'live', { event, payload }),
    /** Lets the vehicles stand or drive; `advance` seconds pass at once. */
    setTraffic: (traffic: { moving?: boolean; advance?: number }) =>
      call('POST', 'traffic', traffic),
    /** Changes what a user may do: `controlFlags`, `uiFeatureLimits`, `settings`. */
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
