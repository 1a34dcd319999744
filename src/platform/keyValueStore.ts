import AsyncStorage from '@react-native-async-storage/async-storage';
import type { StorageAdapter } from './storageAdapter';

class KeyValueStoreAdapter implements StorageAdapter {
  readonly name = 'KeyValueStoreAdapter';

  async isSupported() {
    await AsyncStorage.getItem('');
    return true;
  }

  async getItem(key: string) {
    const json = await AsyncStorage.getItem(key);
    return json === null ? undefined : JSON.parse(json);
  }

  setItem(key: string, record: object) {
    return AsyncStorage.setItem(key, JSON.stringify(record));
  }

  removeItem(key: string) {
    return AsyncStorage.removeItem(key);
  }
}

export const keyValueStoreAdapter: StorageAdapter = new KeyValueStoreAdapter();
