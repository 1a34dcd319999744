import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { publish } from '@/core/eventBus';
import type { State } from '@/core/types';
import { useIntl } from '@/intl/model/useIntl';
import type { Theme } from '@/theme/defaultTheme';
import { px } from '@/theme/px';
import { useStyles } from '@/theme/ThemeContext';
import { ZoomToFitIcon } from '@/ui/icons/ZoomToFitIcon';
import { ZoomToObjectIcon } from '@/ui/icons/ZoomToObjectIcon';
import { FIT_MAIN_MAP_TO_OBJECT_ID, FIT_MAIN_MAP_TO_OBJECTS } from '../../model/topics';
import { selectObjectPoints } from '../../state/mapPoints';
import { selectSelectedObject } from '../../state/mapSelection';
import { selectMapViewProvider } from '../../state/mapView';
import { MapControlFloatingButton } from '../MapControlFloatingButton';

const createStyles = (theme: Theme) =>
  StyleSheet.create({
    column: { alignSelf: 'flex-end', marginTop: px(theme.mapControlContainerMarginTop) },
  });

export function MainMapControlsConnected() {
  const styles = useStyles(createStyles);
  const { translate } = useIntl();
  const disabled = useSelector((state: State) => selectObjectPoints(state).length === 0);
  const objectId = useSelector((state: State) => selectSelectedObject(state)?.objectId);
  const provider = useSelector(selectMapViewProvider);
  if (!provider) return null;
  return (
    <View style={styles.column}>
      <MapControlFloatingButton
        accessibilityLabel={translate('app_show_all_vehicles')}
        disabled={disabled}
        Icon={ZoomToFitIcon}
        onPress={() => publish(FIT_MAIN_MAP_TO_OBJECTS)}
        testId="map-control-button-fit-map-to-markers"
      />
      {objectId && (
        <MapControlFloatingButton
          accessibilityLabel={translate('app_fit_map')}
          disabled={disabled}
          Icon={ZoomToObjectIcon}
          onPress={() => publish(FIT_MAIN_MAP_TO_OBJECT_ID, objectId)}
          testId="map-control-button-fit-map-to-marker"
        />
      )}
    </View>
  );
}
