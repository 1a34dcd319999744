import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector, useStore } from 'react-redux';
import type { State } from '@/core/types';
import { useLoadedComponent } from '@/navigation/widgets/useLoadedComponent';
import { useObjectsData } from '@/objects/widgets/useObjectsData';
import { setStatusBar } from '@/platform/systemBars';
import { selectDarkModeEnabled } from '@/settings/state/theme';
import type { Theme } from '@/theme/defaultTheme';
import { useStyles, useTheme } from '@/theme/ThemeContext';
import { getPositionString } from '@/vocabulary/positions';
import { requestLocations } from '../state/locations';
import { selectMapModuleSearchTerm, selectMapModuleSelectedPosition } from '../state/mapModule';
import { requestPointOnMap } from '../state/pointOnMap';
import { MainMapConnected } from '../widgets/main/MainMapConnected';
import { MapSearchOverlayConnected } from '../widgets/main/MapSearchOverlayConnected';

/** Loaded separately, so that the map appears sooner. */
export const loadOverlays = () => import('../widgets/overlays/SelectionOverlays');

const createStyles = (theme: Theme) =>
  StyleSheet.create({
    screen: { backgroundColor: theme.viewBackgroundColor, flex: 1 },
    map: { flex: 1 },
  });

/** The search term and the pressed point survive a restart, but what was found for them does not. */
function useRestoredLookups(): void {
  const store = useStore<State>();
  useEffect(() => {
    const searchTerm = selectMapModuleSearchTerm(store.getState());
    const point = getPositionString(selectMapModuleSelectedPosition(store.getState()));
    if (searchTerm) store.dispatch(requestLocations(searchTerm));
    if (point) store.dispatch(requestPointOnMap(point));
  }, [store]);
}

/** The map runs under the status bar, which therefore needs dark icons by day. */
function useStatusBar(isCovered: boolean): void {
  const { backgroundColor } = useTheme().statusBarConfig;
  const isLight = useSelector(selectDarkModeEnabled) || isCovered;
  const isFocused = useIsFocused();
  const navigation = useNavigation();
  useEffect(() => {
    if (!isFocused) return;
    setStatusBar(isLight, backgroundColor);
    // For iOS, which asks the native screen instead.
    navigation.setOptions({ statusBarStyle: isLight ? 'light' : 'dark' });
  }, [backgroundColor, isFocused, isLight, navigation]);
}

export default function MapMain() {
  const styles = useStyles(createStyles);
  const [isCovered, setIsCovered] = useState(false);
  const Overlays = useLoadedComponent(loadOverlays);
  const refresh = useObjectsData();
  useRestoredLookups();
  useStatusBar(isCovered);
  return (
    <View style={styles.screen}>
      {/* `aria-hidden` needs a native view. If it came and went, Android would restart the map inside. */}
      <View aria-hidden={isCovered} collapsable={false} style={styles.map}>
        <MainMapConnected />
        <MapSearchOverlayConnected onRetry={refresh} />
      </View>
      {Overlays && <Overlays onCoverChange={setIsCovered} />}
    </View>
  );
}
