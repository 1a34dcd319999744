import { StyleSheet, View } from 'react-native';
import { useTheme } from '@/theme/ThemeContext';
import { getObjectMarkerColor } from '../../model/markerColors';
import {
  MARKER_SETTING_COLOR_OPTIONS,
  MARKER_SETTING_COLORS,
  MARKER_SETTING_LABELS,
  MARKER_SETTING_POINTS,
} from '../../model/markerSettings';
import * as mapView from '../../state/mapView';
import { RadioCard } from './RadioCard';

const POINT_OPTIONS = [
  {
    text: 'cvl_settings_vehicle_representation_points_and_description',
    value: MARKER_SETTING_POINTS.POINTS_AND_LABELS,
  },
  { text: 'cvl_settings_vehicle_representation_points', value: MARKER_SETTING_POINTS.POINTS_ONLY },
];

const LABEL_OPTIONS = [
  {
    text: 'cvl_settings_map_vehicle_description_number_name',
    value: MARKER_SETTING_LABELS.LABEL_NUMBER_AND_NAME,
  },
  {
    text: 'cvl_settings_map_vehicle_description_number',
    value: MARKER_SETTING_LABELS.LABEL_NUMBER_ONLY,
  },
  {
    text: 'cvl_settings_map_vehicle_description_name',
    value: MARKER_SETTING_LABELS.LABEL_NAME_ONLY,
  },
];

const COLOR_OPTIONS = [
  { text: 'cvl_white', value: MARKER_SETTING_COLOR_OPTIONS.WHITE },
  {
    text: 'cvl_settings_vehicles_on_map_same_color_as_points',
    value: MARKER_SETTING_COLOR_OPTIONS.SAME_AS_POINTS,
  },
];

/** The cards that set how vehicles look on the map. */
export function SettingsMapMarkersConnected() {
  const theme = useTheme();
  const colors = Object.values(MARKER_SETTING_COLORS).map((value) => {
    const backgroundColor = getObjectMarkerColor({ markerSettingColor: value, theme });
    return {
      icon: <View style={[styles.dot, { backgroundColor }]} />,
      text: `cvl_${value}`,
      value,
    };
  });
  return (
    <>
      <RadioCard
        change={mapView.changeMapViewMarkerSettingPoint}
        options={POINT_OPTIONS}
        select={mapView.selectMapViewMarkerSettingPoint}
        title="cvl_settings_map_representation_section"
      />
      <RadioCard
        change={mapView.changeMapViewMarkerSettingLabel}
        options={LABEL_OPTIONS}
        select={mapView.selectMapViewMarkerSettingLabel}
        title="cvl_settings_map_vehicle_description_section"
      />
      <RadioCard
        change={mapView.changeMapViewMarkerSettingColorPoint}
        description="cvl_setting_vehicles_on_map_edit_description"
        options={colors}
        select={mapView.selectMapViewMarkerSettingColorPoints}
        testId="label-button-point"
        title="cvl_settings_vehicles_on_map_points"
      />
      <RadioCard
        change={mapView.changeMapViewMarkerSettingColorLabel}
        options={COLOR_OPTIONS}
        select={mapView.selectMapViewMarkerSettingColorLabel}
        testId="label-button-label"
        title="cvl_settings_vehicles_on_map_labels"
      />
      <RadioCard
        change={mapView.changeMapViewMarkerSettingColorCluster}
        options={COLOR_OPTIONS}
        select={mapView.selectMapViewMarkerSettingColorCluster}
        testId="label-button-cluster"
        title="cvl_settings_vehicles_on_map_clusters"
      />
    </>
  );
}

const styles = StyleSheet.create({ dot: { borderRadius: 8, height: 16, width: 16 } });
