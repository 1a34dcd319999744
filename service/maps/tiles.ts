/*
 * Hands out map tiles as promises of PNG bytes. A request missing from the cache gets a new id and
 * an entry in `pending`, and the worker's reply with that id settles the promise and drops the
 * entry.
 */
import { Worker } from 'node:worker_threads';
import type { TileRequest, TileResponse } from './tileWorker.ts';

const MAX_CACHED_TILES = 2000;

/** Renders tiles on a worker thread, so that they never delay API responses, and caches them. */
export function startTileRenderer() {
  const worker = new Worker(new URL('./tileWorker.ts', import.meta.url));
  const pending = new Map<number, (response: TileResponse) => void>();
  const cache = new Map<string, Promise<Uint8Array>>();
  let lastId = 0;

  worker.on('message', (response: TileResponse) => {
    pending.get(response.id)?.(response);
    pending.delete(response.id);
  });

  const render = (request: TileRequest) =>
    new Promise<Uint8Array>((resolve, reject) => {
      pending.set(++lastId, (response) =>
        'png' in response ? resolve(response.png) : reject(response.error),
      );
      worker.postMessage({ ...request, id: lastId });
    });

  return {
    get(request: TileRequest): Promise<Uint8Array> {
      const key = JSON.stringify(request);
      // The cache holds promises rather than bytes, so a second request for a tile still being
      // drawn shares that rendering.
      const tile = cache.get(key) ?? render(request);
      // Reinserting keeps the least recently used tile first.
      cache.delete(key);
      cache.set(key, tile);
      // A Map iterates in insertion order, so the first key is the one unused for longest. The
      // 2001st tile pushes it out.
      const [oldest = key] = cache.keys();
      if (cache.size > MAX_CACHED_TILES) cache.delete(oldest);
      return tile;
    },
    stop: () => worker.terminate(),
  };
}
