import { buildSettings } from '@/core/buildSettings';

export interface PointOfView {
  /** Degrees clockwise from north. */
  bearing: number;
  /** Degrees up from the horizon. */
  tilt: number;
  /** Each step halves the field of view; 1 is 90 degrees. */
  zoom: number;
}

export interface StreetViewPanoramaProps {
  coordinate: { latitude: number; longitude: number };
  /** The frame has loaded. Also called for an error page, which a frame does not report. */
  onLoad: () => void;
  pov: PointOfView;
  /** How far from the coordinate to look for imagery, in metres. */
  radius: number;
}

/** The URL of the maps service's embeddable panorama. */
export function getStreetViewUrl({ coordinate, pov, radius }: StreetViewPanoramaProps): string {
  const query = new URLSearchParams({
    key: buildSettings.streetViewKey,
    location: `${coordinate.latitude},${coordinate.longitude}`,
    heading: `${pov.bearing}`,
    pitch: `${pov.tilt}`,
    fov: `${180 / 2 ** pov.zoom}`,
    radius: `${radius}`,
  });
  return `${buildSettings.streetViewUrl}/maps/embed/v1/streetview?${query}`;
}
