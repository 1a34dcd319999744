import { useSelector } from 'react-redux';
import { hasObjectViewTrackControlFlag } from '@/account/model/recordPermissions';
import type { State } from '@/core/types';
import { isAsset } from '@/objects/model/objectClasses';
import { createSelectObjectByObjectId } from '@/objects/state/enrichedObjects';
import { isIos } from '@/platform/device';
import { MapPolyline } from '@/platform/map/MapOverlays';
import { useTheme } from '@/theme/ThemeContext';
import { getTestId } from '@/ui/base/testId';
import type { Position } from '@/vocabulary/basics';
import { usesGoogleEngine } from '../../model/providers';
import { selectMapViewProvider } from '../../state/mapView';

interface DetailMapTraceProps {
  objectId: string;
  trackPositions: readonly Position[];
}

const DASH_PATTERN = [6];

/** The line that an object has travelled: dashed for an asset. */
export function DetailMapTraceConnected({ objectId, trackPositions }: DetailMapTraceProps) {
  const theme = useTheme();
  const selectObject = createSelectObjectByObjectId(objectId);
  const isAllowed = useSelector((state: State) =>
    hasObjectViewTrackControlFlag(selectObject(state)),
  );
  const objectIsAsset = useSelector((state: State) => isAsset(selectObject(state)));
  const provider = useSelector(selectMapViewProvider);
  if (!isAllowed) return null;
  // Google's engine on iOS measures dashes in metres, so they vanish when zoomed out.
  const isDashed = objectIsAsset && !(isIos() && usesGoogleEngine(provider));
  return (
    <>
      {isDashed && (
        <MapPolyline
          {...getTestId('detail-map-track-background')}
          coordinates={trackPositions}
          strokeColor={theme.mapPolylineDashedBackgroundStrokeColor}
          strokeWidth={theme.mapPolylineDashedBackgroundStrokeWidth}
          zIndex={98}
        />
      )}
      <MapPolyline
        {...getTestId('detail-map-track')}
        coordinates={trackPositions}
        lineDashPattern={isDashed ? DASH_PATTERN : undefined}
        strokeColor={isDashed ? theme.mapPolylineDashedStrokeColor : theme.mapPolylineStrokeColor}
        strokeWidth={isDashed ? theme.mapPolylineDashedStrokeWidth : theme.mapPolylineStrokeWidth}
        zIndex={99}
      />
    </>
  );
}
