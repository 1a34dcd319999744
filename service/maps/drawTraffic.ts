import { widthOf } from './drawTile.ts';
import { hash } from './plane.ts';
import { fleetWaysIn, linksIn } from './roads.ts';
import { stroke, type View } from './view.ts';

/** Slow traffic, queues and standstills. */
const SEVERITIES = ['#f2a93b', '#f2a93b', '#e5533d', '#a3262a'];
/** The length of an incident, in segments of a road. */
const STRETCH = 3;

/** A transparent tile that marks congested stretches of the larger roads, as SVG content. */
export function drawTraffic(view: View): string {
  if (view.zoom < 7) return '';
  const area = view.box(16 + 30 / view.scale);
  return [...fleetWaysIn(area), ...linksIn(area, view.zoom)]
    .filter(({ kind }) => kind !== 'secondary' && (kind !== 'avenue' || view.zoom >= 12))
    .flatMap(({ kind, line }) =>
      line.map((point, index) => {
        const color = index % STRETCH ? undefined : SEVERITIES[Math.floor(hash(...point, 1) * 36)];
        if (!color) return '';
        const path = view.path([line.slice(index, index + STRETCH + 1)]);
        const width = Math.max(2.5, widthOf(view, kind) * 0.6);
        return stroke(path, '#fff', width + 1.5) + stroke(path, color, width);
      }),
    )
    .join('');
}
