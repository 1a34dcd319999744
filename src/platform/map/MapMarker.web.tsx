import { divIcon, type LeafletKeyboardEvent, Marker, type PopupOptions } from 'leaflet';
import { useEffect, useEffectEvent, useLayoutEffect, useState } from 'react';
import { createPortal } from 'react-dom';
import type { Position } from '@/vocabulary/basics';
import { isValidPosition } from '@/vocabulary/positions';
import { toLatLng, useLeafletMap } from './leafletMap';
import type { MapMarkerProps } from './types';

const CENTER = { x: 0.5, y: 0.5 };
/** Leaflet adds a marker's distance from the top of the map to its z-index. */
const Z_INDEX_STEP = 1000;
/** Above a pin, and narrow enough for a small phone. */
const CALLOUT_OPTIONS: PopupOptions = { closeButton: false, maxWidth: 240, offset: [0, -34] };

/** Built from nodes: Leaflet would parse a string as HTML. */
function createCallout(title: string, description = ''): HTMLElement {
  const heading = document.createElement('strong');
  heading.style.display = 'block';
  heading.textContent = title;
  const callout = document.createElement('div');
  callout.append(heading, description);
  return callout;
}

function PlacedMarker({
  accessibilityLabel,
  anchor = CENTER,
  children,
  description,
  id,
  identifier,
  onPress,
  position: { latitude, longitude },
  testID,
  title,
  zIndex = 0,
}: MapMarkerProps & { position: Position }) {
  const map = useLeafletMap();
  const [{ host, marker }] = useState(() => {
    const html = document.createElement('div');
    const icon = divIcon({ className: '', html, iconSize: undefined });
    return { host: html, marker: new Marker([0, 0], { autoPanOnFocus: false, icon }) };
  });

  useLayoutEffect(() => {
    const place = () => {
      const latLng = toLatLng(map, { latitude, longitude });
      if (!marker.getLatLng().equals(latLng, 0)) marker.setLatLng(latLng);
    };
    place();
    map.on('moveend', place);
    return () => void map.off('moveend', place);
  }, [latitude, longitude, map, marker]);

  useLayoutEffect(() => {
    marker.addTo(map);
    return () => void marker.remove();
  }, [map, marker]);

  useLayoutEffect(() => {
    host.style.setProperty('transform', `translate(${-100 * anchor.x}%, ${-100 * anchor.y}%)`);
    marker.setZIndexOffset(zIndex * Z_INDEX_STEP);
    marker.getElement()?.setAttribute('aria-label', accessibilityLabel ?? title ?? '');
  }, [accessibilityLabel, anchor.x, anchor.y, host, marker, title, zIndex]);

  useEffect(() => {
    if (!title) return;
    // Bound to the marker, the callout follows it and goes away with it.
    marker.bindPopup(createCallout(title, description), CALLOUT_OPTIONS);
    return () => void marker.closePopup().unbindPopup();
  }, [description, marker, title]);

  const press = useEffectEvent(() => onPress?.());
  useEffect(() => {
    const handlers = {
      click: () => press(),
      // Without a listener, a long press on the marker would reach the map.
      contextmenu: () => undefined,
      keypress: ({ originalEvent }: LeafletKeyboardEvent) => {
        if (originalEvent.key === 'Enter' || originalEvent.key === ' ') press();
      },
    };
    marker.on(handlers);
    return () => void marker.off(handlers);
  }, [marker]);

  return createPortal(
    <div data-testid={testID} id={id ?? identifier}>
      {children}
    </div>,
    host,
  );
}

export const MapMarker = ({ position, ...props }: MapMarkerProps) =>
  isValidPosition(position) ? <PlacedMarker {...props} position={position} /> : null;
