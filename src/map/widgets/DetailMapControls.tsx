import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { publish } from '@/core/eventBus';
import { useIntl } from '@/intl/model/useIntl';
import type { Theme } from '@/theme/defaultTheme';
import { px } from '@/theme/px';
import { useStyles } from '@/theme/ThemeContext';
import { CollapseIcon } from '@/ui/icons/CollapseIcon';
import { ExpandIcon } from '@/ui/icons/ExpandIcon';
import { ShowAllItemsIcon } from '@/ui/icons/ShowAllItemsIcon';
import { ZoomToFitIcon } from '@/ui/icons/ZoomToFitIcon';
import { FIT_DETAIL_MAP_TO_POSITIONS } from '../model/topics';
import { selectCanShowDetailMap } from '../state/mapView';
import { MapControlFloatingButton } from './MapControlFloatingButton';

interface DetailMapControlsProps {
  onToggleShowDetails?: () => void;
  showDetails?: boolean;
  showVehicleIcon?: boolean;
}

const createStyles = (theme: Theme) => {
  const gutter = px(theme.gridGutter);
  return StyleSheet.create({
    column: {
      bottom: 0,
      columnGap: gutter,
      // On phones held sideways, the map is too low for two buttons below each other.
      flexWrap: 'wrap-reverse',
      pointerEvents: 'box-none',
      position: 'absolute',
      right: 2 * gutter,
      top: 2 * gutter,
    },
  });
};

/** Floats over a detail map; render it after the map, in the same parent. */
export function DetailMapControls({
  onToggleShowDetails,
  showDetails = true,
  showVehicleIcon = false,
}: DetailMapControlsProps) {
  const styles = useStyles(createStyles);
  const { translate } = useIntl();
  const hasMap = useSelector(selectCanShowDetailMap);
  if (!hasMap) return null;
  return (
    <View style={styles.column}>
      <MapControlFloatingButton
        accessibilityLabel={translate('app_fit_map')}
        Icon={showVehicleIcon ? ZoomToFitIcon : ShowAllItemsIcon}
        onPress={() => publish(FIT_DETAIL_MAP_TO_POSITIONS)}
        testId="detail-map-control-button-zoom-to-fit"
      />
      {onToggleShowDetails && (
        <MapControlFloatingButton
          accessibilityLabel={translate(showDetails ? 'app_enlarge_map' : 'cvl_aria_show_details')}
          Icon={showDetails ? ExpandIcon : CollapseIcon}
          onPress={onToggleShowDetails}
          testId="detail-map-control-button-toggle-details"
        />
      )}
    </View>
  );
}
