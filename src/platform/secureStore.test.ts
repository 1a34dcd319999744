import { getSecret, removeSecret, setSecret } from './secureStore';
import * as browserStore from './secureStore.web';

const mockEntries = new Map<string, string>();
const mockSetItem = jest.fn(async (key: string, value: string) => {
  if (value.length > 2048) throw new Error('Too long');
  mockEntries.set(key, value);
});

jest.mock('expo-secure-store', () => ({
  getItemAsync: async (key: string) => mockEntries.get(key) ?? null,
  setItemAsync: (key: string, value: string) => mockSetItem(key, value),
  deleteItemAsync: async (key: string) => {
    mockEntries.delete(key);
  },
}));

it('round-trips secrets of any length and removes all their parts', async () => {
  for (const length of [0, 10, 6000, 2000]) {
    const secret = 'äbc'.repeat(length);
    await setSecret('accessToken', secret);
    expect(await getSecret('accessToken')).toBe(secret);
  }
  await removeSecret('accessToken');
  expect(await getSecret('accessToken')).toBeUndefined();
  expect(mockEntries.size).toBe(0);
});

it('writes an unchanged secret again only if it was removed or its last write failed', async () => {
  const write = () => setSecret('accessToken', 'same');
  mockSetItem.mockRejectedValueOnce(new Error('Locked'));
  await write();
  await write();
  expect(await getSecret('accessToken')).toBe('same');

  mockSetItem.mockClear();
  await write();
  expect(mockSetItem).not.toHaveBeenCalled();

  await removeSecret('accessToken');
  await write();
  expect(await getSecret('accessToken')).toBe('same');
});

it('does not restore a removed secret from an earlier pending write', async () => {
  setSecret('refreshToken', 'first');
  setSecret('refreshToken', 'second');
  await removeSecret('refreshToken');
  expect(await getSecret('refreshToken')).toBeUndefined();
});

it('falls back to memory in a browser without storage', async () => {
  await browserStore.setSecret('accessToken', 'secret');
  expect(await browserStore.getSecret('accessToken')).toBe('secret');
  await browserStore.removeSecret('accessToken');
  await expect(browserStore.getSecret('accessToken')).rejects.toThrow();
});
