import Supercluster, { type ClusterFeature, type PointFeature } from 'supercluster';
import type { Position } from '@/vocabulary/basics';
import { getBoundingBox, getZoom, TILE_SIZE, type Viewport } from './viewport';

export interface MapPoint {
  readonly id: string;
  readonly position: Position;
}

export interface Cluster {
  readonly getPositions: () => Position[];
  readonly isSelected: boolean;
  readonly pointCount: number;
}

/** A single point, or a cluster of several. */
export interface ClusterMarker extends MapPoint {
  /** Clusters only. Their `id` is that of a member, so it survives live changes and zooming. */
  readonly cluster?: Cluster;
}

type Properties = { id: string };
type Feature = ClusterFeature<Properties> | PointFeature<Properties>;

/** Above this, points stand alone, unless there are too many of them. */
export const MAX_CLUSTER_ZOOM = 15;
const MAX_INDEXED_ZOOM = 18;
/** In pixels; a little more than a cluster's width. */
const RADIUS = 48;
/** Markers are mounted this many screens beyond each edge, so that a pan reveals no gaps. */
export const MARGIN = 0.5;

const getPosition = ({ geometry }: Feature): Position => {
  const [longitude = 0, latitude = 0] = geometry.coordinates;
  return { latitude, longitude };
};

const isCluster = (feature: Feature): feature is ClusterFeature<Properties> =>
  'cluster' in feature.properties;

/** Indexing all zoom levels takes twice as long, so a band is indexed when it is first shown. */
const ZOOM_BANDS = [
  { minZoom: 0, maxZoom: 10 },
  { minZoom: 11, maxZoom: 13 },
  { minZoom: 14, maxZoom: MAX_CLUSTER_ZOOM },
  { minZoom: MAX_CLUSTER_ZOOM + 1, maxZoom: MAX_INDEXED_ZOOM },
];

const createIndex = (points: readonly MapPoint[], zoom: number) =>
  new Supercluster<Properties, Properties>({
    ...ZOOM_BANDS.find(({ maxZoom }) => zoom <= maxZoom),
    extent: TILE_SIZE,
    radius: RADIUS,
    // With a reducer, a cluster inherits the properties of the point that it formed around.
    reduce: () => {},
  }).load(
    points.map(({ id, position }) => ({
      geometry: { coordinates: [position.longitude, position.latitude], type: 'Point' },
      properties: { id },
      type: 'Feature',
    })),
  );

type Index = ReturnType<typeof createIndex>;

const indexes = new WeakMap<readonly MapPoint[], Index[]>();

function getIndex(points: readonly MapPoint[], zoom: number): Index {
  const known = indexes.get(points) ?? [];
  const found = known.find(({ options }) => options.minZoom <= zoom && zoom <= options.maxZoom);
  if (found) return found;
  const index = createIndex(points, zoom);
  indexes.set(points, [...known, index]);
  return index;
}

/**
 * Finds the feature that holds `point` without listing any cluster's members. `reach` is how far,
 * in degrees, a member can be from its cluster's centre.
 */
function findHolder(
  index: Index,
  features: readonly Feature[],
  point: MapPoint,
  reach: number,
): Feature | undefined {
  const getDistance = ({ latitude, longitude }: Position) =>
    Math.hypot(latitude - point.position.latitude, longitude - point.position.longitude);
  return (
    features.find(({ properties }) => properties.id === point.id) ??
    features
      .filter(isCluster)
      .map((cluster) => ({ cluster, distance: getDistance(getPosition(cluster)) }))
      .filter(({ distance }) => distance <= reach)
      .sort((a, b) => a.distance - b.distance)
      .find(({ cluster }) =>
        findHolder(index, index.getChildren(cluster.properties.cluster_id), point, reach / 2),
      )?.cluster
  );
}

/** The markers in and around the viewport. Indexes are cached for each list of points. */
export function clusterize(
  points: readonly MapPoint[],
  viewport: Viewport,
  selected?: MapPoint,
): ClusterMarker[] {
  const zoom = Math.min(MAX_INDEXED_ZOOM, Math.max(0, Math.floor(getZoom(viewport))));
  const index = getIndex(points, zoom);
  const features = index.getClusters(getBoundingBox(viewport, MARGIN), zoom);
  // Two radii at each level, and the radius halves from level to level.
  const reach = (4 * RADIUS * 360) / TILE_SIZE / 2 ** zoom;
  const holder = selected && findHolder(index, features, selected, reach);

  const markers = features.map((feature) => ({
    cluster: isCluster(feature)
      ? {
          getPositions: () =>
            index.getLeaves(feature.properties.cluster_id, Infinity).map(getPosition),
          isSelected: feature === holder,
          pointCount: feature.properties.point_count,
        }
      : undefined,
    id: feature.properties.id,
    position: getPosition(feature),
  }));
  // The order differs between indexes, and phones remove and add markers that change places.
  return markers.sort((a, b) => (a.id < b.id ? -1 : 1));
}
