import { getSecret, removeSecret, setSecret } from './secureStore';
import * as browserStore from './secureStore.web';

const mockEntries = new Map<string, string>();

jest.mock('expo-secure-store', () => ({
  getItemAsync: async (key: string) => mockEntries.get(key) ?? null,
  setItemAsync: async (key: string, value: string) => {
    if (value.length > 2048) throw new Error('Too long');
    mockEntries.set(key, value);
  },
  deleteItemAsync: async (key: string) => {
    mockEntries.delete(key);
  },
}));

it('gives a secret back whole, however long, and removes it without a trace', async () => {
  for (const length of [0, 10, 6000, 2000]) {
    const secret = 'äbc'.repeat(length);
    await setSecret('accessToken', secret);
    expect(await getSecret('accessToken')).toBe(secret);
  }
  await removeSecret('accessToken');
  expect(await getSecret('accessToken')).toBeUndefined();
  expect(mockEntries.size).toBe(0);
});

it('keeps a secret removed when older writes are still under way', async () => {
  setSecret('refreshToken', 'first');
  setSecret('refreshToken', 'second');
  await removeSecret('refreshToken');
  expect(await getSecret('refreshToken')).toBeUndefined();
});

it('keeps a secret for the run where a browser keeps nothing', async () => {
  await browserStore.setSecret('accessToken', 'secret');
  expect(await browserStore.getSecret('accessToken')).toBe('secret');
  await browserStore.removeSecret('accessToken');
  expect(await browserStore.getSecret('accessToken')).toBeUndefined();
});
