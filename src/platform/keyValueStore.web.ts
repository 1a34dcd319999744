import { isOwnedBy, type StorageAdapter } from './storageAdapter';

class KeyValueStoreAdapter implements StorageAdapter {
  readonly name = 'KeyValueStoreAdapter';

  async isSupported() {
    // Merely accessing it throws if the user has blocked site data.
    return localStorage.length >= 0;
  }

  async getItem(key: string) {
    const json = localStorage.getItem(key);
    return json === null ? undefined : JSON.parse(json);
  }

  async setItem(key: string, record: object) {
    localStorage.setItem(key, JSON.stringify(record));
  }

  async removeItem(key: string) {
    for (const each of Object.keys(localStorage)) {
      if (isOwnedBy(key, each)) localStorage.removeItem(each);
    }
  }
}

export const keyValueStoreAdapter: StorageAdapter = new KeyValueStoreAdapter();
