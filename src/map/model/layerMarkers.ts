import {
  type ClusterMarker,
  clusterize,
  MARGIN,
  MAX_CLUSTER_ZOOM,
  type MapPoint,
} from './clusters';
import { getBoundingBox, getZoom, isInBox, TILE_SIZE, type Viewport } from './viewport';

export interface LayerMarkers {
  /** Some points in view were left out. */
  readonly isThinned: boolean;
  readonly markers: readonly ClusterMarker[];
}

/** Every marker is a view of its own; more than this makes panning stutter. */
export const MAX_MARKERS = 300;
/** In pixels. Pins that are closer than this hide each other anyway. */
const SMALLEST_CELL = 8;

/** Keeps one point per grid cell. The grid is fixed to the world, so panning picks the same ones. */
function thinOut(points: readonly MapPoint[], zoom: number): readonly MapPoint[] {
  let width = (SMALLEST_CELL * 360) / TILE_SIZE / 2 ** Math.floor(zoom);
  let height = width / 2;
  let kept = points;
  while (kept.length > MAX_MARKERS) {
    const cells = new Set<number>();
    const columns = Math.ceil(360 / width) + 1;
    kept = kept.filter(({ position: { latitude, longitude } }) => {
      const cell = Math.floor(latitude / height) * columns + Math.floor(longitude / width);
      return !cells.has(cell) && cells.add(cell);
    });
    if (height < width) height *= 2;
    else width *= 2;
  }
  return kept;
}

function getSingleMarkers(
  points: readonly MapPoint[],
  viewport: Viewport,
  selected: MapPoint | undefined,
): LayerMarkers {
  const within = (list: readonly MapPoint[], margin: number) => {
    const box = getBoundingBox(viewport, margin);
    return list.filter(({ position }) => isInBox(box, position));
  };
  const nearby = within(points, MARGIN);
  if (nearby.length <= MAX_MARKERS) return { isThinned: false, markers: nearby };

  const visible = within(nearby, 0.05);
  const kept = thinOut(visible, getZoom(viewport));
  return {
    isThinned: kept !== visible,
    markers: selected && !kept.includes(selected) ? [...kept, selected] : kept,
  };
}

/** What a layer mounts for the viewport: a bounded number, however many points there are. */
export function getLayerMarkers(
  points: readonly MapPoint[],
  viewport: Viewport,
  clusteringEnabled: boolean,
  selected?: MapPoint,
): LayerMarkers {
  const zoom = getZoom(viewport);
  if (!Number.isFinite(zoom)) return { isThinned: false, markers: [] };
  if (!clusteringEnabled || zoom >= MAX_CLUSTER_ZOOM + 1) {
    const single = getSingleMarkers(points, viewport, selected);
    if (!clusteringEnabled || !single.isThinned) return single;
  }
  return { isThinned: false, markers: clusterize(points, viewport, selected) };
}
