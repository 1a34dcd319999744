import { type Ref, useEffect, useEffectEvent, useImperativeHandle } from 'react';
import { View, type ViewProps } from 'react-native';

const CENTER = { latitude: 52, longitude: 10 };

/** The methods on the ref of every map. Tests read them through `jest.requireMock`. */
export const mapMethods = {
  animateCamera: jest.fn(),
  animateToRegion: jest.fn(),
  coordinateForPoint: jest.fn(async () => CENTER),
  fitToCoordinates: jest.fn(),
  fitToElements: jest.fn(),
  fitToSuppliedMarkers: jest.fn(),
  getCamera: jest.fn(async () => ({ center: CENTER, heading: 0, pitch: 0, zoom: 6 })),
  getMapBoundaries: jest.fn(async () => ({
    northEast: { latitude: 56, longitude: 14 },
    southWest: { latitude: 48, longitude: 6 },
  })),
  pointForCoordinate: jest.fn(async () => ({ x: 0, y: 0 })),
  setCamera: jest.fn(),
  setRegion: jest.fn(),
};

const markerMethods = {
  animateMarkerToCoordinate: jest.fn(),
  hideCallout: jest.fn(),
  redraw: jest.fn(),
  showCallout: jest.fn(),
};

type Props = ViewProps & { ref?: Ref<object> };

interface MapProps extends Props {
  initialCamera?: { center: object };
  initialRegion?: object;
  onMapReady?: () => void;
  onRegionChangeComplete?: (region?: object) => void;
}

export default function MapView({ ref, ...props }: MapProps) {
  useImperativeHandle(ref, () => ({ ...mapMethods }), []);
  const reportReady = useEffectEvent(() => {
    // The library renders its children before it passes `onMapReady` on, so this event can be first.
    const { initialCamera, initialRegion } = props;
    const reopened = { ...initialCamera?.center, latitudeDelta: 4, longitudeDelta: 4 };
    props.onRegionChangeComplete?.(initialRegion ?? reopened);
    props.onMapReady?.();
  });
  useEffect(() => {
    reportReady();
  }, []);
  return <View {...props} />;
}

export function Marker({ ref, ...props }: Props) {
  useImperativeHandle(ref, () => markerMethods);
  return <View {...props} />;
}

export const Callout = View;
export const Circle = View;
export const Polygon = View;
export const Polyline = View;
export const UrlTile = View;

export const PROVIDER_DEFAULT = undefined;
export const PROVIDER_GOOGLE = 'google';
