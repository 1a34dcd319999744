/*
 * Answers each tile request posted to this worker thread with one message that carries the same
 * id: either a PNG or the error that stopped the drawing. Zoom, x and y become a view, the layer
 * picks the drawing function, and the resulting SVG is rendered at double size.
 */
import { parentPort } from 'node:worker_threads';
import { drawTile } from './drawTile.ts';
import { drawTraffic } from './drawTraffic.ts';
import { render } from './render.ts';
import { createView, TILE_SIZE } from './view.ts';

export interface TileRequest {
  layer: 'base' | 'traffic';
  zoom: number;
  x: number;
  y: number;
}

export type TileResponse = { id: number } & ({ png: Uint8Array } | { error: unknown });

/** Maps scale a tile to its nominal size, so this keeps it sharp on high-density screens. */
const PIXEL_RATIO = 2;

// Other requests can start while one awaits its rendering, so replies may leave in a different
// order; the id pairs them up.
parentPort?.on('message', async ({ id, layer, zoom, x, y }: TileRequest & { id: number }) => {
  const respond = (response: TileResponse) => parentPort?.postMessage(response);
  try {
    const drawing = (layer === 'base' ? drawTile : drawTraffic)(createView(zoom, x, y));
    const size = TILE_SIZE * PIXEL_RATIO;
    respond({
      id,
      png: await render(size, size, `<g transform="scale(${PIXEL_RATIO})">${drawing}</g>`),
    });
  } catch (error) {
    respond({ id, error });
  }
});
