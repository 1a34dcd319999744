import type { ReactNode, Ref } from 'react';
import type { Position } from '@/vocabulary/basics';

/** The centre of a map and the degrees it spans. */
export interface MapRegion extends Position {
  readonly latitudeDelta: number;
  readonly longitudeDelta: number;
}

/** Apple Maps measures `altitude` in metres; the other engines use `zoom`. */
export interface MapCamera {
  readonly altitude?: number;
  readonly center: Position;
  readonly heading?: number;
  readonly pitch?: number;
  readonly zoom?: number;
}

export interface EdgePadding {
  readonly bottom: number;
  readonly left: number;
  readonly right: number;
  readonly top: number;
}

export interface MapStyleRule {
  readonly elementType?: string;
  readonly featureType?: string;
  readonly stylers: ({ color: string } | { visibility: 'off' })[];
}

/** Invalid positions are ignored by all of these. */
export interface MapHandle {
  fitToCoordinates(
    positions: readonly Position[],
    options: { animated: boolean; edgePadding: EdgePadding },
  ): void;
  getCamera(): Promise<MapCamera | undefined>;
  /** Fields that are left out keep their value. */
  setCamera(camera: MapCamera, options?: { animated: boolean }): void;
}

export interface MapViewProps {
  /** Tiles, markers and shapes. On Android, each return to the screen mounts them again. */
  children?: ReactNode;
  customMapStyle?: MapStyleRule[];
  initialRegion: MapRegion;
  legalLabelInsets?: EdgePadding;
  /** `none` leaves the base map to `MapTiles`. */
  mapType?: 'hybrid' | 'none' | 'standard';
  maxZoomLevel?: number;
  /** The user starts to drag or zoom the map. */
  onGesture?: () => void;
  onLongPress?: (position: Position) => void;
  onMapReady?: () => void;
  /** Not called for presses on markers. */
  onPress?: (position: Position) => void;
  /** `isInitial` is true while neither the user nor the app has moved the map, as after layout. */
  onRegionChangeComplete?: (region: MapRegion, details: { isInitial: boolean }) => void;
  /** Without one, the platform's own engine. */
  provider?: 'google';
  ref?: Ref<MapHandle>;
  showsPointsOfInterest?: boolean;
  showsTraffic?: boolean;
  showsUserLocation?: boolean;
  testID?: string;
  /** Shows Android's navigation buttons after a press on a marker, which then also centres the map on it. */
  toolbarEnabled?: boolean;
  userInterfaceStyle?: 'dark' | 'light';
}

export interface MapMarkerProps {
  accessibilityLabel?: string;
  /** The point of the image that lies on the position, as fractions of its size. */
  anchor?: { readonly x: number; readonly y: number };
  /**
   * One view of a fixed size that does not overflow. Phones show a snapshot of it, retaken when this
   * prop changes, so it must not read the store by itself.
   */
  children: ReactNode;
  /** With `title`, the callout that opens on a press. */
  description?: string;
  id?: string;
  identifier?: string;
  onPress?: () => void;
  /** Nothing is rendered for an invalid position. */
  position: Partial<Position> | null | undefined;
  testID?: string;
  title?: string;
  zIndex?: number;
}

export interface MapTilesProps {
  maximumZ: number;
  /** True for a base map, false for an overlay on it. */
  shouldReplaceMapContent: boolean;
  tileSize: number;
  /** With `{z}`, `{x}` and `{y}`. */
  urlTemplate: string;
}

interface ShapeProps {
  strokeColor: string;
  strokeWidth: number;
  testID?: string;
  zIndex?: number;
}

/** Invalid positions are left out of lines and polygons. */
export interface MapPolylineProps extends ShapeProps {
  coordinates: readonly Position[];
  lineDashPattern?: readonly number[];
}

export interface MapPolygonProps extends ShapeProps {
  coordinates: readonly Position[];
  fillColor: string;
}

export interface MapCircleProps extends ShapeProps {
  center: Partial<Position> | null | undefined;
  fillColor: string;
  /** In metres. */
  radius: number;
}
