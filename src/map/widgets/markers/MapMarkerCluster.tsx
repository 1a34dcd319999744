import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { publish } from '@/core/eventBus';
import { MapMarker } from '@/platform/map/MapMarker';
import type { Theme } from '@/theme/defaultTheme';
import { useStyles, useTheme } from '@/theme/ThemeContext';
import { Text } from '@/ui/base/Text';
import type { IconProps } from '@/ui/icons/Icon';
import type { Cluster, MapPoint } from '../../model/clusters';
import { getObjectMarkerColor, getObjectMarkerContrastColor } from '../../model/markerColors';
import {
  MARKER_SETTING_COLOR_OPTIONS,
  MARKER_SETTING_COLORS,
  type MarkerSettingColor,
  type MarkerSettingColorOption,
} from '../../model/markerSettings';
import { FIT_MAIN_MAP_TO_POSITIONS } from '../../model/topics';
import { getMarkerIds } from './getMarkerIds';
import { Z_INDEX } from './zIndex';

/** What the clusters of one layer have in common. */
export interface ClusterKind {
  readonly Icon: ComponentType<IconProps>;
  /** What the members are, in the plural. */
  readonly label: string;
  readonly markerSettingColor?: MarkerSettingColor;
  readonly markerSettingColorOption?: MarkerSettingColorOption;
  readonly testId: string;
  readonly zIndex?: number;
}

const MAX_COUNT = 99;

const createStyles = (theme: Theme) =>
  StyleSheet.create({
    // Includes the badge, because phones crop whatever overflows a marker.
    body: { alignItems: 'center', height: 48, justifyContent: 'center', width: 48 },
    square: {
      alignItems: 'center',
      borderRadius: 6,
      borderWidth: 3,
      height: 28,
      justifyContent: 'center',
      width: 28,
    },
    shadow: { backgroundColor: theme.mapMarkerClusterShadowColor, borderRadius: 8, padding: 2 },
    count: {
      ...theme.fonts.smallLabel,
      backgroundColor: theme.mapMarkerClusterCountBackgroundColor,
      borderRadius: 7,
      color: theme.mapMarkerClusterCountFontColor,
      minWidth: 20,
      overflow: 'hidden',
      paddingHorizontal: 3,
      position: 'absolute',
      right: 0,
      textAlign: 'center',
      top: 0,
    },
  });

/** Stands for several points. A press zooms in on them. */
export function MapMarkerCluster({
  getPositions,
  Icon,
  id,
  isSelected,
  label,
  markerSettingColor = MARKER_SETTING_COLORS.CYAN,
  markerSettingColorOption = MARKER_SETTING_COLOR_OPTIONS.WHITE,
  pointCount,
  position,
  testId,
  zIndex = Z_INDEX.PLACE,
}: Cluster & ClusterKind & MapPoint) {
  const styles = useStyles(createStyles);
  const colors = { isSelected, markerSettingColor, markerSettingColorOption, theme: useTheme() };
  const backgroundColor = getObjectMarkerColor(colors);
  const borderColor = getObjectMarkerContrastColor(colors);
  return (
    <MapMarker
      {...getMarkerIds(testId, id, isSelected)}
      accessibilityLabel={`${label} (${pointCount})`}
      onPress={() => publish(FIT_MAIN_MAP_TO_POSITIONS, getPositions())}
      position={position}
      // To reorder markers, phones remove and add them, so a few members more or less do not count.
      zIndex={(isSelected ? Z_INDEX.SELECTED : zIndex) + String(pointCount).length}
    >
      <View style={styles.body}>
        <View style={styles.shadow}>
          <View style={[styles.square, { backgroundColor, borderColor }]}>
            <Icon fill={borderColor} height="16" width="16" />
          </View>
        </View>
        <Text allowFontScaling={false} numberOfLines={1} style={styles.count}>
          {pointCount > MAX_COUNT ? `${MAX_COUNT}+` : pointCount}
        </Text>
      </View>
    </MapMarker>
  );
}
