import { use } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useSelector } from 'react-redux';
import { RateUsBannerCardConnected } from '@/rateUs/widgets/RateUsBannerCardConnected';
import type { Theme } from '@/theme/defaultTheme';
import { px } from '@/theme/px';
import { useStyles } from '@/theme/ThemeContext';
import { Touchable } from '@/ui/base/Touchable';
import { NetworkContext, OfflineNotice } from '@/ui/layout/OfflineNotice';
import { hasSidePanel, PANEL_WIDTH } from '../../model/sheet';
import { selectFleetLoadStatus } from '../../state/mapObjects';
import { MainMapControlsConnected } from './MainMapControlsConnected';
import { MapNotice } from './MapNotice';
import { MapSearchButtonConnected } from './MapSearchButtonConnected';

const createStyles = (theme: Theme) => {
  const gutter = px(theme.gridGutter);
  return StyleSheet.create({
    overlay: {
      left: gutter,
      marginTop: gutter,
      pointerEvents: 'box-none',
      position: 'absolute',
      right: gutter,
      zIndex: 2,
    },
    column: { gap: 4, pointerEvents: 'box-none' },
    // Cancels the card's own margin, so that it lines up with the search bar.
    banner: { marginHorizontal: -gutter, pointerEvents: 'box-none' },
    panel: { width: PANEL_WIDTH },
  });
};

/** What floats at the top of the main map. `onRetry` reloads a fleet that failed to load. */
export function MapSearchOverlayConnected({ onRetry }: { onRetry: () => void }) {
  const styles = useStyles(createStyles);
  const { top } = useSafeAreaInsets();
  const { width } = useWindowDimensions();
  const isOnline = use(NetworkContext);
  const hasFailed = useSelector(selectFleetLoadStatus) === 'failed';
  return (
    <View style={[styles.overlay, { top }]}>
      <View style={[styles.column, hasSidePanel(width) && styles.panel]}>
        <MapSearchButtonConnected />
        <OfflineNotice />
        {hasFailed && isOnline && (
          <Touchable onPress={() => onRetry()} testId="button-try-again">
            <MapNotice textKey="app_vehicles_failed" />
          </Touchable>
        )}
        <View style={styles.banner}>
          <RateUsBannerCardConnected showShadow />
        </View>
      </View>
      <MainMapControlsConnected />
    </View>
  );
}
