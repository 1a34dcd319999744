import { Fragment, type ReactNode, useDeferredValue, useEffect } from 'react';
import type { MapPoint } from '../../model/clusters';
import { getLayerMarkers } from '../../model/layerMarkers';
import type { Viewport } from '../../model/viewport';
import { type ClusterKind, MapMarkerCluster } from '../markers/MapMarkerCluster';

export interface LayerProps {
  /** Says on the map that markers are missing. Returns a function that removes the notice. */
  showNotice: (textKey: string) => () => void;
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
  points: latestPoints,
  renderMarker,
  selectedId,
  showNotice,
  viewport,
}: MapLayerProps) {
  // Reindexing a large fleet gets a task of its own, apart from the change that moved it.
  const points = useDeferredValue(latestPoints);
  const selected = selectedId ? points.find(({ id }) => id === selectedId) : undefined;
  const { isThinned, markers } = getLayerMarkers(points, viewport, clusteringEnabled, selected);
  useEffect(
    () => (isThinned ? showNotice('app_markers_left_out') : undefined),
    [isThinned, showNotice],
  );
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
