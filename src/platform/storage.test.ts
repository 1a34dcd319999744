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
  ['replaces a corrupt record', new SyntaxError('Unexpected end'), { count: 2 }],
  ['does not overwrite a record that could not be read', new Error('Locked'), { count: 1 }],
])('%s', async (key, failure, expected) => {
  await saveState({ count: 1 }, key);
  database.getItem.mockRejectedValueOnce(failure);
  expect(await loadState(key)).toBeUndefined();

  await saveState({ count: 2 }, key);
  expect(await loadState(key)).toEqual(expected);

  await saveState({ count: 3 }, key);
  expect(await loadState(key)).toEqual({ count: 3 });
});

it('falls back when the database never opens, and a later run can delete that copy', async () => {
  jest.useFakeTimers();
  database.isSupported.mockReturnValueOnce(new Promise(() => undefined));
  const write = new Storage().setItem('fleet', { count: 1 });
  await jest.advanceTimersByTimeAsync(10_000);
  jest.useRealTimers();
  await write;
  expect(await fallback.getItem('fleet')).toEqual({ count: 1 });

  await new Storage().removeItem('fleet');
  expect(await fallback.getItem('fleet')).toBeUndefined();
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
