import { createStore, promisifyRequest } from 'idb-keyval';
import { ObjectDatabaseAdapter, type SliceTable } from './objectDatabaseAdapter';

const withSlices = createStore('cache', 'slices');

/** Every part of every slice under a key. IndexedDB sorts arrays after all strings. */
const slicesOf = (key: string) => IDBKeyRange.bound([key], [key, []]);

const getPaths = async (slices: IDBObjectStore, key: string) =>
  (await promisifyRequest(slices.getAllKeys(slicesOf(key)))) as [string, string, number][];

const table: SliceTable = {
  open: () => withSlices('readonly', () => undefined),

  read: (key, onPart) =>
    withSlices('readonly', async (slices) => {
      const paths = await getPaths(slices, key);
      await Promise.all(
        paths.map(async (path) => onPart(path[1], await promisifyRequest(slices.get(path)))),
      );
    }),

  // Deletes by range without reading first: a closing page receives no more results.
  write: (key, changed, names) =>
    withSlices('readwrite', async (slices) => {
      let start: IDBValidKey = [key];
      for (const name of names.filter((name) => !changed.has(name)).sort()) {
        slices.delete(IDBKeyRange.bound(start, [key, name], false, true));
        start = [key, name, []];
      }
      slices.delete(IDBKeyRange.bound(start, [key, []]));
      for (const [slice, chunks] of changed) {
        for (const [part, json] of chunks.entries()) {
          const request = slices.put(json, [key, slice, part]);
          // Cloning a large fleet in one task would drop frames.
          if (chunks.length > 1) await promisifyRequest(request);
        }
      }
      slices.transaction.commit();
      await promisifyRequest(slices.transaction);
    }),

  remove: (key) =>
    withSlices('readwrite', (slices) => {
      slices.delete(slicesOf(key));
      // "0" follows "/".
      slices.delete(IDBKeyRange.bound([`${key}/`], [`${key}0`], false, true));
      return promisifyRequest(slices.transaction);
    }),
};

export const objectDatabaseAdapter = new ObjectDatabaseAdapter(table);
