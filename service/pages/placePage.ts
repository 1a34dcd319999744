/*
 * Builds a static HTML map without any script. The position becomes a pixel on the whole world map
 * at the chosen zoom, and tiles and pin are placed relative to that pixel, which the style puts at
 * the centre of the window. Zooming is done by links that reload the page with another zoom.
 */
import { escapeMarkup } from '../core/escapeMarkup.ts';
import { around, cellsIn, project, WORLD } from '../maps/plane.ts';
import { TILE_SIZE } from '../maps/view.ts';
import type { Position } from '../world/geometry.ts';
import { page } from './page.ts';

const STYLE = `
  body { overflow: hidden; background: #f0f2e7 }
  main { position: fixed; top: 50%; left: 50% }
  main > * { position: absolute }
  nav { position: fixed; right: 12px; bottom: 24px; border-radius: 10px; background: #fff; box-shadow: 0 1px 6px #0004 }
  nav a { display: block; width: 44px; font-size: 24px; line-height: 44px; text-align: center; color: inherit; text-decoration: none }`;

/**
 * The offsets move the tip of the pin, at the bottom centre of the drawing, onto the position.
 */
const PIN = `<svg width="30" height="42" style="left: -15px; top: -42px">
  <path d="M15 41C10 30 1 24 1 15a14 14 0 0 1 28 0c0 9-9 15-14 26z" fill="#d9412f" stroke="#fff" stroke-width="1.5"/>
  <circle cx="15" cy="15" r="5" fill="#fff"/></svg>`;

/** The target of share links: a map with a pin at the position. */
export function placePage(position: Position, title: string, wantedZoom: number): string {
  // A wanted zoom of 25 becomes 19, and 0 becomes 3.
  const zoom = Math.max(3, Math.min(19, Math.round(wantedZoom)));
  const count = 2 ** zoom;
  const [x = 0, y = 0] = project(position).map((metres) =>
    Math.round((metres / WORLD) * count * TILE_SIZE),
  );
  // Columns wrap around the world, but rows do not: at zoom 3, column -1 loads tile 7 yet keeps
  // its place left of column 0, while row -1 is dropped.
  const tiles = [...cellsIn(around([x, y], 1000), TILE_SIZE)]
    .filter(([, row]) => row >= 0 && row < count)
    .map(
      ([column, row]) => `<img alt="" loading="lazy" width="${TILE_SIZE}" height="${TILE_SIZE}"
      src="/map/1/tile/basic/main/${zoom}/${(column + count) % count}/${row}.png"
      style="left: ${column * TILE_SIZE - x}px; top: ${row * TILE_SIZE - y}px">`,
    );
  const query = `${position.latitude},${position.longitude}`;
  // At the limits a link asks for zoom 20 or 2, which the clamp above brings back into range.
  const link = (to: number) =>
    escapeMarkup(`?${new URLSearchParams({ api: '1', query, destination: title, zoom: `${to}` })}`);
  return page(
    title,
    STYLE,
    `<main>${tiles.join('')}${PIN}</main>
     <div class="card"><b>${escapeMarkup(title)}</b><small>${query.replace(',', ', ')}</small></div>
     <nav><a href="${link(zoom + 1)}" aria-label="Zoom in">+</a><a href="${link(zoom - 1)}" aria-label="Zoom out">−</a></nav>`,
  );
}
