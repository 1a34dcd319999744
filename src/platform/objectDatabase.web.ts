import { createStore, promisifyRequest } from 'idb-keyval';
import { ObjectDatabaseAdapter, type SliceTable } from './objectDatabaseAdapter';

const withSlices = createStore('cache', 'slices');

/** All parts of all slices of a key: in the order of keys a list comes after every text. */
const slicesOf = (key: string) => IDBKeyRange.bound([key], [key, []]);

const getPaths = async (slices: IDBObjectStore, key: string) =>
  (await promisifyRequest(slices.getAllKeys(slicesOf(key)))) as [string, string, number][];

const table: SliceTable = {
  open: () => withSlices('readonly', () => undefined),

  read: (key, take) =>
    withSlices('readonly', async (slices) => {
      const paths = await getPaths(slices, key);
      await Promise.all(
        paths.map(async (path) => take(path[1], await promisifyRequest(slices.get(path)))),
      );
    }),

  // Asks the database nothing on the way: a page that is being closed gets no more answers.
  write: (key, changed, names) =>
    withSlices('readwrite', async (slices) => {
      let start: IDBValidKey = [key];
      for (const name of names.filter((name) => !changed.has(name)).sort()) {
        slices.delete(IDBKeyRange.bound(start, [key, name], false, true));
        start = [key, name, []];
      }
      slices.delete(IDBKeyRange.bound(start, [key, []]));
      for (const [slice, texts] of changed) {
        for (const [part, json] of texts.entries()) {
          const request = slices.put(json, [key, slice, part]);
          // A large fleet taken over at once would drop frames.
          if (texts.length > 1) await promisifyRequest(request);
        }
      }
      slices.transaction.commit();
      await promisifyRequest(slices.transaction);
    }),

  remove: (key) =>
    withSlices('readwrite', (slices) => {
      slices.delete(slicesOf(key));
      return promisifyRequest(slices.transaction);
    }),
};

export const objectDatabaseAdapter = new ObjectDatabaseAdapter(table);
