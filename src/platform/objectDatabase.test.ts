import 'fake-indexeddb/auto';
import { objectDatabaseAdapter as sqlite } from './objectDatabase';
import { objectDatabaseAdapter as indexedDb } from './objectDatabase.web';
import type { StorageAdapter } from './storageAdapter';

jest.mock('expo-sqlite', () => require('@/testing/mocks/expoSqlite'));

const adapters: [string, StorageAdapter][] = [
  ['SQLite', sqlite],
  ['IndexedDB', indexedDb],
];

describe.each(adapters)('the record store on %s', (_, adapter) => {
  beforeAll(() => adapter.isSupported());

  it('round-trips JSON values by key', async () => {
    const record = {
      objects: { data: { 1: { name: 'Ä "1"', tags: [null, 2] } }, error: null, gone: undefined },
      fleet: {
        data: Object.fromEntries(Array.from({ length: 2500 }, (_, id) => [`v${id}`, { id }])),
      },
      empty: {},
      text: 'text',
    };
    await adapter.setItem('anna@acme#rest-data', record);
    await adapter.setItem('anna@acme', { theme: 'dark' });

    expect(await adapter.getItem('anna@acme#rest-data')).toEqual(record);
    expect(await adapter.getItem('anna@acme')).toEqual({ theme: 'dark' });
    expect(await adapter.getItem('anna')).toBeUndefined();
  });

  it('writes changed slices only and drops those that are gone', async () => {
    const unchanged = { count: 1 };
    await adapter.setItem('key', { unchanged, changed: { count: 1 }, gone: 1 });
    unchanged.count = 2;
    await adapter.setItem('key', { unchanged, changed: { count: 2 } });

    expect(await adapter.getItem('key')).toEqual({
      unchanged: { count: 1 },
      changed: { count: 2 },
    });
  });

  it('removes the records below a removed key', async () => {
    const keys = ['anna', 'anna/1', 'anna/1/2', 'anna-lena', 'anna0', 'ann'];
    for (const key of keys) await adapter.setItem(key, { key });
    await adapter.removeItem('anna');
    const records = await Promise.all(keys.map((key) => adapter.getItem(key)));
    expect(keys.filter((_, index) => records[index])).toEqual(['anna-lena', 'anna0', 'ann']);
  });

  it('writes every slice again after the key was removed', async () => {
    const record = { slice: [1, 2] };
    await adapter.setItem('removed', record);
    await adapter.removeItem('removed');
    expect(await adapter.getItem('removed')).toBeUndefined();

    await adapter.setItem('removed', record);
    expect(await adapter.getItem('removed')).toEqual(record);
  });
});
