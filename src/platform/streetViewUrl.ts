import { settings } from '@/core/settings';

export interface PointOfView {
  /** Degrees clockwise from north. */
  bearing: number;
  /** Degrees up from the horizon. */
  tilt: number;
  /** Each step halves the angle of view; 1 shows a right angle. */
  zoom: number;
}

export interface StreetViewPanoramaProps {
  coordinate: { latitude: number; longitude: number };
  onError: () => void;
  onSuccess: () => void;
  pov: PointOfView;
}

/** The page on which the public maps service shows the panorama at a position. */
export function getStreetViewUrl({ coordinate, pov }: StreetViewPanoramaProps): string {
  const query = new URLSearchParams({
    key: settings.streetViewKey,
    location: `${coordinate.latitude},${coordinate.longitude}`,
    heading: `${pov.bearing}`,
    pitch: `${pov.tilt}`,
    fov: `${180 / 2 ** pov.zoom}`,
  });
  return `${settings.streetViewUrl}/maps/embed/v1/streetview?${query}`;
}
