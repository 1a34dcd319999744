import AsyncStorage from '@react-native-async-storage/async-storage';
import { isOwnedBy, type StorageAdapter } from './storageAdapter';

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

  async removeItem(key: string) {
    const keys = await AsyncStorage.getAllKeys();
    await AsyncStorage.multiRemove(keys.filter((each) => isOwnedBy(key, each)));
  }
}

export const keyValueStoreAdapter: StorageAdapter = new KeyValueStoreAdapter();
