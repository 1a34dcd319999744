import type { LeafletKeyboardEvent, PopupOptions } from 'leaflet';
import { useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { createPortal } from 'react-dom';
import type { Position } from '@/vocabulary/basics';
import { isValidPosition } from '@/vocabulary/positions';
import { useLeafletMap } from './leafletMap';
import { LeafletMarker } from './leafletMarker';
import type { MapMarkerProps } from './types';

const CENTER = { x: 0.5, y: 0.5 };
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
  const element = useRef<HTMLDivElement>(null);
  const [marker] = useState(() => new LeafletMarker());

  useLayoutEffect(
    () => (element.current ? marker.attach(map, element.current) : undefined),
    [map, marker],
  );
  useLayoutEffect(
    () => marker.place({ latitude, longitude }, zIndex),
    [latitude, longitude, marker, zIndex],
  );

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

  // All markers share one container, because React adds over a hundred listeners to each.
  return createPortal(
    // biome-ignore lint/a11y/useSemanticElements: a button may not contain views
    <div
      aria-label={accessibilityLabel ?? title}
      className="map-marker"
      data-testid={testID}
      id={id ?? identifier}
      ref={element}
      role="button"
      style={{ translate: `${-100 * anchor.x}% ${-100 * anchor.y}%` }}
      tabIndex={0}
    >
      {children}
    </div>,
    map.getPanes().markerPane,
  );
}

export const MapMarker = ({ position, ...props }: MapMarkerProps) =>
  isValidPosition(position) ? <PlacedMarker {...props} position={position} /> : null;
