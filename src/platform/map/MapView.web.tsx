import { circleMarker, type LatLng, Map as LeafletMap } from 'leaflet';
import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Position } from '@/vocabulary/basics';
import { isValidPosition } from '@/vocabulary/positions';
import { getBounds, limitPadding, wrapLongitude } from './bounds';
import { LEAFLET_CSS, LeafletContext, toLatLng } from './leafletMap';
import type { MapRegion, MapViewProps } from './types';

const LONG_PRESS_DELAY = 500;
const DOUBLE_CLICK_DELAY = 300;
/** Fits may end between zoom levels, so that they fill the view. */
const ZOOM_SNAP = 0.25;
const OWN_POSITION_STYLE = {
  color: '#fff',
  fillColor: '#1a73e8',
  fillOpacity: 1,
  interactive: false,
  radius: 7,
};

const toPosition = ({ lat, lng }: LatLng): Position => ({
  latitude: lat,
  longitude: wrapLongitude(lng),
});

/** Centred on the middle of the latitudes in view, as the native engines report it. */
function getRegion(map: LeafletMap): MapRegion {
  const bounds = map.getBounds();
  return {
    ...toPosition(bounds.getCenter()),
    latitudeDelta: bounds.getNorth() - bounds.getSouth(),
    longitudeDelta: bounds.getEast() - bounds.getWest(),
  };
}

function showRegion(map: LeafletMap, region: MapRegion): void {
  // A hair less than the region, or rounding would reopen a saved view one step further out.
  const latitudeReach = region.latitudeDelta * 0.499;
  const longitudeReach = region.longitudeDelta * 0.499;
  map.fitBounds(
    [
      [region.latitude - latitudeReach, region.longitude - longitudeReach],
      [region.latitude + latitudeReach, region.longitude + longitudeReach],
    ],
    { animate: false },
  );
}

/**
 * Leaflet has no long press for the mouse, and browsers differ in whether a held finger is one. Returns a
 * function that drops an unfinished press.
 */
function watchPresses(map: LeafletMap, report: (position: Position, isLong: boolean) => void) {
  let timer: ReturnType<typeof setTimeout> | undefined;
  let wasLong = false;
  const cancel = () => clearTimeout(timer);
  const reportLong = (latLng: LatLng) => {
    if (!wasLong) report(toPosition(latLng), true);
    wasLong = true;
  };
  const container = map.getContainer();
  container.addEventListener('pointerdown', (event) => {
    cancel();
    wasLong = false;
    const isOnMarker = event.target instanceof Element && event.target.closest('[role=button]');
    if (!event.isPrimary || isOnMarker) return;
    timer = setTimeout(() => reportLong(map.mouseEventToLatLng(event)), LONG_PRESS_DELAY);
  });
  container.addEventListener('pointerup', cancel);
  container.addEventListener('pointercancel', cancel);
  // Or the browser would click whatever has appeared under the finger since.
  container.addEventListener('touchend', (event) => wasLong && event.preventDefault());
  map.on('dblclick dragstart zoomstart', cancel);
  map.on('contextmenu', ({ latlng }) => reportLong(latlng));
  map.on('click', ({ latlng }) => {
    cancel();
    if (wasLong) return;
    // The first click of a double click, which zooms, is no press.
    timer = setTimeout(() => report(toPosition(latlng), false), DOUBLE_CLICK_DELAY);
  });
  return cancel;
}

function showOwnPosition(map: LeafletMap): () => void {
  const dot = circleMarker([0, 0], OWN_POSITION_STYLE);
  const watch = navigator.geolocation?.watchPosition(
    ({ coords }) => dot.setLatLng(toLatLng(map, coords)).addTo(map),
    () => dot.remove(),
  );
  return () => {
    navigator.geolocation?.clearWatch(watch);
    dot.remove();
  };
}

const isScrollable = (target: EventTarget): boolean =>
  target instanceof HTMLElement &&
  getComputedStyle(target).overflowY === 'auto' &&
  target.scrollHeight > target.clientHeight;

/**
 * Over a map in a page that scrolls, the wheel scrolls the page unless Ctrl or ⌘ is held. Called before
 * Leaflet sees the event. A pinch on a trackpad sets `ctrlKey`.
 */
function leaveWheelToPage(event: WheelEvent) {
  if (event.ctrlKey || event.metaKey) return;
  if (event.composedPath().some(isScrollable)) event.stopPropagation();
}

/** Fills its parent. Leaflet has no base map of its own, so the props that style one do nothing. */
export function MapView({
  children,
  initialRegion,
  maxZoomLevel = 20,
  onGesture,
  onLongPress,
  onMapReady,
  onPress,
  onRegionChangeComplete,
  ref,
  showsUserLocation = false,
  testID,
  userInterfaceStyle,
}: MapViewProps) {
  const frame = useRef<HTMLDivElement>(null);
  const hasMoved = useRef(false);
  const isMovedByApp = useRef(false);
  const [map, setMap] = useState<LeafletMap>();

  const reportRegion = useEffectEvent((leaflet: LeafletMap) =>
    onRegionChangeComplete?.(getRegion(leaflet), { isInitial: !hasMoved.current }),
  );
  const reportPress = useEffectEvent((position: Position, isLong: boolean) =>
    (isLong ? onLongPress : onPress)?.(position),
  );
  const reportGesture = useEffectEvent(() => onGesture?.());
  const reportReady = useEffectEvent(() => onMapReady?.());
  const createMap = useEffectEvent((container: HTMLElement) => {
    const leaflet = new LeafletMap(container, {
      attributionControl: false,
      maxZoom: maxZoomLevel,
      minZoom: 1,
      trackResize: false,
      zoomControl: false,
      zoomSnap: ZOOM_SNAP,
    });
    showRegion(leaflet, initialRegion);
    return leaflet;
  });

  useEffect(() => {
    const container = document.createElement('div');
    frame.current?.append(container);
    container.addEventListener('wheel', leaveWheelToPage, { capture: true });
    const leaflet = createMap(container);
    leaflet.on('movestart', () => {
      hasMoved.current = true;
      if (!isMovedByApp.current) reportGesture();
    });
    leaflet.on('moveend', () => {
      isMovedByApp.current = false;
      reportRegion(leaflet);
    });
    const cancelPress = watchPresses(leaflet, (position, isLong) => reportPress(position, isLong));
    const observer = new ResizeObserver(() => leaflet.invalidateSize({ animate: false }));
    observer.observe(container);
    setMap(leaflet);
    return () => {
      cancelPress();
      observer.disconnect();
      // Not `leaflet.remove()`, because a zoom that ends after it throws.
      leaflet.off();
      // A focused map handles the whole page's keys, and not every browser reports a blur on removal.
      leaflet.keyboard.disable();
      container.remove();
    };
  }, []);

  useEffect(() => {
    if (!map) return;
    reportRegion(map);
    reportReady();
  }, [map]);

  useEffect(
    () => (map && showsUserLocation ? showOwnPosition(map) : undefined),
    [map, showsUserLocation],
  );

  useImperativeHandle(ref, () => ({
    fitToCoordinates(positions, { animated, edgePadding }) {
      const bounds = getBounds(positions);
      if (!map || !bounds) return;
      isMovedByApp.current = true;
      const { x: width, y: height } = map.getSize();
      const { bottom, left, right, top } = limitPadding(edgePadding, width, height);
      map.fitBounds(
        [
          [bounds.south, bounds.west],
          [bounds.north, bounds.east],
        ],
        { animate: animated, paddingBottomRight: [right, bottom], paddingTopLeft: [left, top] },
      );
    },
    getCamera: async () => map && { center: toPosition(map.getCenter()), zoom: map.getZoom() },
    setCamera({ center, zoom }, options) {
      if (!map || !isValidPosition(center)) return;
      isMovedByApp.current = true;
      map.setView(toLatLng(map, center), zoom, { animate: options?.animated ?? false });
    },
  }));

  return (
    <View style={StyleSheet.absoluteFill} testID={testID}>
      <style href="leaflet" precedence="default">
        {LEAFLET_CSS}
      </style>
      <div className={userInterfaceStyle === 'dark' ? 'map-dark' : undefined} ref={frame} />
      {map && <LeafletContext value={map}>{children}</LeafletContext>}
    </View>
  );
}
