import { Fragment, type ReactNode, useEffect } from 'react';
import type { MapPoint } from '../../model/clusters';
import { getLayerMarkers } from '../../model/layerMarkers';
import type { Viewport } from '../../model/viewport';
import { type ClusterKind, MapMarkerCluster } from '../markers/MapMarkerCluster';

export interface LayerProps {
  /** Called when the layer starts to leave out markers. Returns what to call when that ends. */
  onThinned: () => () => void;
  viewport: Viewport;
}

interface MapLayerProps extends LayerProps {
  clusteringEnabled: boolean;
  clusterKind: ClusterKind;
  points: readonly MapPoint[];
  renderMarker: (point: MapPoint) => ReactNode;
  selectedId?: string;
}

/** The markers and clusters of one kind of record. */
export function MapLayer({
  clusteringEnabled,
  clusterKind,
  onThinned,
  points,
  renderMarker,
  selectedId,
  viewport,
}: MapLayerProps) {
  const selected = selectedId ? points.find(({ id }) => id === selectedId) : undefined;
  const { isThinned, markers } = getLayerMarkers(points, viewport, clusteringEnabled, selected);
  useEffect(() => (isThinned ? onThinned() : undefined), [isThinned, onThinned]);
  return markers.map(({ cluster, ...point }) => (
    <Fragment key={point.id}>
      {cluster ? (
        <MapMarkerCluster {...clusterKind} {...cluster} {...point} />
      ) : (
        renderMarker(point)
      )}
    </Fragment>
  ));
}
