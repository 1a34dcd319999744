import { keyValueStoreAdapter } from './keyValueStore';
import { objectDatabaseAdapter } from './objectDatabase';
import { loadState, removeState, Storage, saveState } from './storage';
import type { StoredRecord } from './storageAdapter';

function mockAdapter() {
  const records = new Map<string, StoredRecord>();
  return {
    name: 'Adapter',
    isSupported: jest.fn(async () => true),
    getItem: jest.fn(async (key: string) => records.get(key)),
    setItem: jest.fn(async (key: string, record: StoredRecord) => {
      records.set(key, record);
    }),
    removeItem: jest.fn(async (key: string) => {
      records.delete(key);
    }),
  };
}

jest.mock('./objectDatabase', () => ({ objectDatabaseAdapter: mockAdapter() }));
jest.mock('./keyValueStore', () => ({ keyValueStoreAdapter: mockAdapter() }));

const database = jest.mocked(objectDatabaseAdapter);
const fallback = jest.mocked(keyValueStoreAdapter);

it('serialises the writes to a key and skips superseded ones', async () => {
  const writes = [1, 2, 3].map((count) => saveState({ count }, 'queued'));
  const removal = removeState('queued');
  const last = saveState({ count: 4 }, 'queued');

  expect(await loadState('queued')).toEqual({ count: 4 });
  await Promise.all([...writes, removal, last]);
  expect(database.setItem).toHaveBeenCalledTimes(1);
  expect(database.removeItem).not.toHaveBeenCalled();
});

it.each([
  ['deletes a record that cannot be parsed', new SyntaxError('Unexpected end'), 1],
  ['keeps a record that could not be reached', new Error('Database is locked'), 0],
])('%s', async (_, failure, removals) => {
  database.getItem.mockRejectedValueOnce(failure);

  expect(await loadState('broken')).toBeUndefined();
  expect(database.removeItem).toHaveBeenCalledTimes(removals);
});

it('reads from the key-value store when the database read fails', async () => {
  await fallback.setItem('old', { count: 1 });
  database.getItem.mockRejectedValueOnce(new Error('Database is locked'));

  expect(await loadState('old')).toEqual({ count: 1 });
});

it('works without an adapter and looks for one again on the next call', async () => {
  const adapter = { ...mockAdapter(), isSupported: jest.fn(async () => false) };
  const storage = new Storage([adapter]);

  await storage.setItem('key', { count: 1 });
  expect(await storage.getItem('key')).toBeUndefined();

  adapter.isSupported.mockResolvedValue(true);
  await storage.setItem('key', { count: 2 });
  expect(await storage.getItem('key')).toEqual({ count: 2 });
});
