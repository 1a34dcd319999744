import type { LatLngTuple, Map as LeafletMap } from 'leaflet';
import { createContext, use, useSyncExternalStore } from 'react';
import type { Position } from '@/vocabulary/basics';
import { wrapLongitude } from './bounds';

export const LeafletContext = createContext<LeafletMap | undefined>(undefined);

export function useLeafletMap(): LeafletMap {
  const map = use(LeafletContext);
  if (!map) throw new Error('Map overlays must be rendered inside a MapView');
  return map;
}

/** Leaflet repeats the tiles east and west, but not the overlays: they go on the copy in view. */
export const toLatLng = (map: LeafletMap, { latitude, longitude }: Position): LatLngTuple => [
  latitude,
  wrapLongitude(longitude, map.getCenter().lng),
];

/** The longitude on the copy of the world that is in view. */
export const useLongitudeInView = (map: LeafletMap, longitude = 0): number =>
  useSyncExternalStore(
    (onChange) => {
      map.on('moveend', onChange);
      return () => void map.off('moveend', onChange);
    },
    () => wrapLongitude(longitude, map.getCenter().lng),
  );

/** Leaflet ends a zoom after this duration, whatever the style sheet says. */
export const ZOOM_ANIMATION = { duration: 250, easing: 'cubic-bezier(0, 0, .25, 1)' };

/** The part of Leaflet's style sheet that we use; the original refers to images Metro cannot serve. */
export const LEAFLET_CSS = `
.leaflet-container { position: absolute; inset: 0; overflow: hidden; outline-offset: -2px; cursor: grab;
  background: #e8e6e1; touch-action: none; user-select: none; -webkit-tap-highlight-color: transparent }
.leaflet-dragging .leaflet-container { cursor: grabbing }
.leaflet-pane, .leaflet-tile, .map-marker, .leaflet-tile-container, .leaflet-pane > svg,
  .leaflet-layer { position: absolute; left: 0; top: 0 }
/* Tiles overlap slightly, which hides the seams between zoom levels. */
.leaflet-tile { visibility: hidden; -webkit-user-drag: none; width: 256.5px !important;
  height: 256.5px !important }
.leaflet-tile-loaded { visibility: inherit }
.leaflet-tile-pane { z-index: 200 } .leaflet-overlay-pane { z-index: 400 }
.leaflet-marker-pane { z-index: 600 } .leaflet-popup-pane { z-index: 700 }
.leaflet-tile-container, .leaflet-pane > svg { pointer-events: none }
/* Halves the repainting during a pan. */
.leaflet-map-pane { will-change: transform }
.leaflet-zoom-animated { transform-origin: 0 0 }
svg.leaflet-zoom-animated, .leaflet-zoom-anim .leaflet-zoom-animated { will-change: transform }
.leaflet-zoom-anim .leaflet-zoom-animated {
  transition: transform ${ZOOM_ANIMATION.duration}ms ${ZOOM_ANIMATION.easing} }
.leaflet-zoom-anim .leaflet-tile, .leaflet-pan-anim .leaflet-tile { transition: none }
.leaflet-zoom-anim .leaflet-zoom-hide { visibility: hidden }
/* Set on the pane, so that the cursor of a drag does not restyle every marker. */
.leaflet-marker-pane { cursor: pointer }
.map-marker { width: max-content; outline: none }
.map-marker:focus-visible { outline: 2px solid #00a2bd; border-radius: 8px }
.leaflet-popup { position: absolute; margin-bottom: 8px }
.leaflet-popup-content { padding: 8px 12px; border-radius: 8px; background: #fff; color: #222;
  font: 14px/1.35 system-ui, sans-serif; box-shadow: 0 1px 6px #0005 }
.map-dark .leaflet-container { background: #1f262b }
.map-dark .map-base-tiles { filter: invert(.92) hue-rotate(180deg) saturate(.6) }
`;
