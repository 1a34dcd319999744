import type { Fields } from '@/core/records';
import { createResponse } from './testService';

/** Replaces `fetch` with the push resources of a service. Other lists are empty unless given. */
export function createPushService(lists: Record<string, Fields[]> = {}) {
  const records: Record<string, Fields[]> = {
    pushNotificationApps: [{ name: 'ROVANTA Mobile', pushNotificationAppId: 'pa1' }],
    pushNotificationAppConfigs: [
      ['ANDROID_FCM', 'SANDBOX'],
      ['ANDROID_FCM', 'PRODUCTION'],
      ['IOS_APNS', 'PRODUCTION'],
    ].map(([platformType, environmentType]) => ({
      environmentType,
      platformType,
      pushNotificationAppConfigId: `${platformType}-${environmentType}`,
      pushNotificationAppId: 'pa1',
    })),
    ...lists,
  };
  const service = {
    records,
    /** The path and query of each read. */
    reads: [] as string[],
    /** The method, the record's id and the body of each write. */
    writes: [] as unknown[][],
    /** `lost` takes effect but gets no response. */
    writeFault: undefined as 'lost' | 'refused' | undefined,
  };

  function handle(method: string, path: string, payload?: Fields) {
    const [name = '', id] = path.replace(/\?.*/, '').split('/');
    const key = name.replace(/s$/, 'Id');
    const list = records[name] ?? [];
    const found = list.find((record) => record[key] === id);
    if (method === 'GET') {
      service.reads.push(path);
      return id && !id.startsWith('find') ? found : list;
    }
    service.writes.push([method, id, payload].filter(Boolean));
    if (service.writeFault === 'refused') return undefined;
    const record = { [key]: `new${list.length}`, enabled: true, ...found, ...payload };
    const others = list.filter((each) => each !== found);
    records[name] = method === 'DELETE' ? others : [...others, record];
    if (service.writeFault) throw new TypeError('Network request failed');
    return record;
  }

  global.fetch = async (url, { body: sent, method = 'GET' } = {}) => {
    await new Promise((resolve) => setTimeout(resolve, 100));
    const path = String(url).split('/api/')[1];
    if (!path) return createResponse();
    const body = handle(method, path, typeof sent === 'string' ? JSON.parse(sent) : undefined);
    return createResponse({ body, status: body ? 200 : 404 });
  };
  return service;
}
