import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import type { State } from '@/core/types';
import { formatObjectLabel } from '@/objects/model/formatObject';
import { isAsset } from '@/objects/model/objectClasses';
import { createSelectObjectByObjectId } from '@/objects/state/enrichedObjects';
import { MapMarker } from '@/platform/map/MapMarker';
import { useTheme } from '@/theme/ThemeContext';
import { getObjectMarkerColor, getObjectMarkerContrastColor } from '../../model/markerColors';
import { MARKER_SETTING_POINTS } from '../../model/markerSettings';
import { formatMarkerLabel, isMarkerSelected } from '../../model/objectMarker';
import {
  changeMapModuleSelectedObjectId,
  selectMapModuleSelectedObjectId,
} from '../../state/mapModule';
import { selectObjectMarkerSettings } from '../../state/mapView';
import { getMarkerIds } from './getMarkerIds';
import { CALLOUT_HEIGHT, ObjectMarkerCallout } from './ObjectMarkerCallout';
import { ObjectMarkerPin, PIN_HEIGHT } from './ObjectMarkerPin';
import { Z_INDEX } from './zIndex';

interface ObjectMarkerProps {
  /** By default, a press selects the object on the main map. */
  ignoresPress?: boolean;
  /** For the one object of a detail map, which is always highlighted. */
  isSelected?: boolean;
  objectId: string;
}

const ANCHOR_WITH_CALLOUT = { x: 0.5, y: 1 - PIN_HEIGHT / 2 / (CALLOUT_HEIGHT + PIN_HEIGHT) };

export function ObjectMarkerConnected({
  ignoresPress = false,
  isSelected: isAlwaysSelected = false,
  objectId,
}: ObjectMarkerProps) {
  const theme = useTheme();
  const dispatch = useDispatch();
  const object = useSelector(createSelectObjectByObjectId(objectId));
  const { hasAssetsControlFlag, label, labelColor, point, pointColor } = useSelector(
    selectObjectMarkerSettings,
  );
  const isSelected = useSelector(
    (state: State) =>
      isAlwaysSelected ||
      (object !== undefined &&
        isMarkerSelected(object, selectMapModuleSelectedObjectId(state), hasAssetsControlFlag)),
  );
  if (!object) return null;

  // The image gets only what it shows of the object, or each report would retake the snapshot.
  const objectIsAsset = isAsset(object);
  const pinColors = { isSelected, markerSettingColor: pointColor, objectIsAsset, theme };
  const labelColors = { ...pinColors, markerSettingColorOption: labelColor };
  const pinColor = getObjectMarkerColor(pinColors);
  const color = getObjectMarkerColor(labelColors);
  const contrastColor = getObjectMarkerContrastColor(labelColors);
  const showCallout = isSelected || point === MARKER_SETTING_POINTS.POINTS_AND_LABELS;
  const showCouplingBadge = object.couplings.length > 0 && !objectIsAsset && hasAssetsControlFlag;
  const text = formatMarkerLabel(object, label);
  const { course, ignitionOn, isInactive, objectClass, standStill } = object;
  const hasStatus = Boolean(object.lastGpsTime);
  const status = hasStatus
    ? { course, ignitionOn, isInactive, objectClass, standStill }
    : undefined;
  return (
    <MapMarker
      {...getMarkerIds('object-marker', objectId, isSelected)}
      accessibilityLabel={formatObjectLabel(object)}
      anchor={showCallout ? ANCHOR_WITH_CALLOUT : undefined}
      onPress={ignoresPress ? undefined : () => dispatch(changeMapModuleSelectedObjectId(objectId))}
      position={object.position}
      zIndex={isSelected ? Z_INDEX.SELECTED : Z_INDEX.OBJECT}
    >
      <View style={styles.body}>
        {showCallout && (
          <ObjectMarkerCallout
            color={color}
            contrastColor={contrastColor}
            showCouplingBadge={showCouplingBadge}
            status={status}
            text={text}
            theme={theme}
          />
        )}
        <ObjectMarkerPin color={pinColor} />
      </View>
    </MapMarker>
  );
}

const styles = StyleSheet.create({ body: { alignItems: 'center' } });
