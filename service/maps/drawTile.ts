/*
 * Composes one map tile as a string of SVG layers, each painted over the ones before it. The land,
 * the grid and the roads are first collected for an area somewhat larger than the tile, then
 * handed to one drawing function per layer. The order of the layers carries meaning: grid streets
 * and secondary links go beneath the water, larger roads above it, and labels on top. The zoom
 * level decides which layers have content at all.
 */
import { countriesIn } from './countries.ts';
import { type Block, buildingsOf, gridIn } from './grid.ts';
import { drawLabels, LABEL_MARGIN } from './labels.ts';
import { lakes, needsShore, rivers, SHORE, woodsIn } from './nature.ts';
import { along, contains, hash, type Line } from './plane.ts';
import { fleetWaysIn, linksIn, type Way } from './roads.ts';
import { outlineOf, settlementsIn } from './settlements.ts';
import { fill, stroke, type View } from './view.ts';

// Pale colours throughout, so that markers stand out.
const LAND = '#f0f2e7';
const WATER = '#b7d9ea';
const WOOD = '#d9e8cf';
const FIELDS = ['#ebf0df', '#f4f3e4', '#e7eedd'];
/**
 * The keys must match the use of a block, as drawGround compares them. Blocks of use field have no
 * entry here and take their colour from cropOf.
 */
const BLOCKS = { centre: '#efe7dc', homes: '#ebe8e2', industry: '#e6e5e8', park: '#d5e8c9' };

/** From bottom to top. `pixels` is the width at zoom 12; close up, `metres` takes over. */
const WAYS = {
  street: { minZoom: 12, pixels: 0.6, metres: 13, edge: '#dedbd4', color: '#fff' },
  lane: { minZoom: 11, pixels: 1.2, metres: 16, edge: '#dcdbd0', color: '#fff' },
  secondary: { minZoom: 9, pixels: 2, metres: 20, edge: '#c9c8bb', color: '#fff' },
  avenue: { minZoom: 11, pixels: 1.9, metres: 20, edge: '#d3cdbd', color: '#fffdf2' },
  primary: { minZoom: 7, pixels: 3, metres: 24, edge: '#dcc68a', color: '#fdf1c4' },
  motorway: { minZoom: 6, pixels: 3.9, metres: 30, edge: '#e3b781', color: '#fbd9a5' },
};

export function widthOf({ zoom, scale }: View, kind: Way['kind']): number {
  const { pixels, metres } = WAYS[kind];
  // The pixel width grows by 28% per zoom level until the true width overtakes it. A street at
  // zoom 16 gets 0.6 * 1.28 ** 4, about 1.6 pixels, but at a scale of 2 metres per pixel 13 / 2 =
  // 6.5 wins.
  return Math.max(pixels * 1.28 ** (zoom - 12), metres / scale);
}

/** The outline and the surface of each kind of way. */
function drawWays(view: View, ways: readonly Way[]): { edges: string; surfaces: string } {
  let [edges, surfaces] = ['', ''];
  // The order of WAYS is the painting order, so motorways end up over streets. Edges and surfaces
  // stay in separate strings because the caller paints all edges first; otherwise the edge of one
  // way would cut across the surface of another at a junction.
  for (const [kind, { minZoom, edge, color }] of Object.entries(WAYS)) {
    const ofKind = ways.filter((way) => way.kind === kind);
    if (view.zoom < minZoom || !ofKind[0]) continue;
    const path = view.path(ofKind.map(({ line }) => line));
    const width = widthOf(view, ofKind[0].kind);
    edges += stroke(path, edge, width + Math.min(1.6, width * 0.7));
    surfaces += stroke(path, color, width);
  }
  return { edges, surfaces };
}

/** Merges cells into fields of varying size, and leaves some in the colour of the land. */
function cropOf({ cell: [i, j] }: Block): string | undefined {
  const row = Math.floor(j / 2);
  // The factor is twice the number of colours, so an index of 3 or more finds none. A hash of 0.4
  // gives index 2, the last colour; 0.6 gives index 3 and thus undefined.
  return FIELDS[Math.floor(hash((i + row) / (2 + (row % 3)), row) * 6)];
}

function drawGround(view: View, blocks: readonly Block[]): string {
  const { zoom, path, box } = view;
  const paint = (color: string, test: (block: Block) => boolean) =>
    fill(path(blocks.filter(test).map(({ outline }) => outline)), color);
  // Outlines stand in for settlements from zoom 6 to 10. From zoom 11 drawTile supplies blocks,
  // which show the built-up area themselves. Settlements with a radius of 1.5 pixels or less are
  // left out.
  const builtUp =
    zoom < 6 || zoom >= 11
      ? []
      : settlementsIn(box(0)).filter(({ radius }) => radius > view.scale * 1.5);
  return [
    ...(zoom < 13 ? [] : FIELDS).map((color) => paint(color, (block) => cropOf(block) === color)),
    fill(path(woodsIn(box(0), zoom)), zoom < 9 ? '#e1ebd6' : WOOD),
    fill(path(builtUp.map(outlineOf)), '#e7e2da'),
    ...Object.entries(BLOCKS).map(([use, color]) => paint(color, (block) => block.use === use)),
  ].join('');
}

function drawBuildings(view: View, blocks: readonly Block[], roads: readonly Way[]): string {
  if (view.zoom < 15) return '';
  const area = view.box(0);
  // The margin lets in blocks that begin outside the tile but reach into it. Each ring repeats its
  // first corner, so that the stroke also draws the last wall.
  const walls = blocks
    .filter(({ outline }) => contains(area, along(outline, 0), 500))
    .flatMap((block) => buildingsOf(block, roads))
    .map((ring): Line => [...ring, along(ring, 0)]);
  const path = view.path(walls);
  return view.zoom < 16
    ? fill(path, '#e0dbd3')
    : fill(path, '#e0dbd4') + stroke(path, '#d1cbc2', 0.7);
}

function drawWater(
  { zoom, scale, path }: View,
  land: readonly Line[],
  streets: readonly Way[],
): string {
  // The rectangle extends past the tile, and the even-odd rule turns the land rings inside it into
  // holes, so only the sea is painted.
  const sea = `<path d="M-9-9H265V265H-9Z${path(land)}" fill="${WATER}" fill-rule="evenodd"/>`;
  if (zoom < 7) return sea;
  const inland = rivers.map(({ line, width }) =>
    stroke(path([line]), WATER, Math.max(1, width / scale)),
  );
  const water = sea + fill(path(lakes), WATER) + inland.join('');
  // Black in the mask hides water. The stroke reaches SHORE to either side of a street, which
  // keeps a strip of dry ground under streets that run by the water.
  const shore =
    zoom < 11
      ? ''
      : stroke(
          path(streets.filter(needsShore).map(({ line }) => line)),
          '#000',
          (2 * SHORE) / scale,
        );
  if (!shore) return water;
  return `<mask id="wet"><rect width="256" height="256" fill="#fff"/>${shore}</mask><g mask="url(#wet)">${water}</g>`;
}

/** A map tile as SVG content: real coasts, borders and place names, and invented detail. */
export function drawTile(view: View): string {
  const { zoom, path, box } = view;
  const area = box(LABEL_MARGIN + 100 / view.scale);
  const { land, borders } = countriesIn(box(32), zoom);
  // From zoom 16 the grid covers the whole label area, because wayLabels starts naming grid
  // streets there and names from outside can reach into the tile.
  const { blocks, streets } =
    zoom < 11 ? { blocks: [], streets: [] } : gridIn(zoom < 16 ? box(8) : area);
  const [fleetWays, links] = [fleetWaysIn(area), linksIn(area, zoom)];
  const roads = [...fleetWays, ...links];
  const minor = drawWays(view, [...streets, ...links.filter(({ kind }) => kind === 'secondary')]);
  const major = drawWays(
    view,
    roads.filter(({ kind }) => kind !== 'secondary'),
  );
  return [
    `<rect width="256" height="256" fill="${LAND}"/>`,
    drawGround(view, blocks),
    drawBuildings(view, blocks, roads),
    minor.edges,
    minor.surfaces,
    // Water covers whatever was invented there. Major roads cross it on bridges.
    drawWater(view, land, fleetWays),
    stroke(path(borders), '#c3b9cd', zoom < 5 ? 0.6 : 1.2),
    major.edges,
    major.surfaces,
    drawLabels(view, [...roads, ...streets]),
  ].join('');
}
