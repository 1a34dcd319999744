import { type ReactNode, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { Theme } from '@/theme/defaultTheme';
import { px } from '@/theme/px';
import { useStyles, useTheme } from '@/theme/ThemeContext';
import { useToggle } from '@/ui/base/useToggle';
import { READABLE_WIDTH } from '@/ui/layout/StyledTabContent';
import { isValidPosition } from '@/vocabulary/positions';
import { DetailMapConnected, type DetailMapProps } from './DetailMapConnected';
import { DetailMapControls } from './DetailMapControls';
import { NoPositionIndicator } from './NoPositionIndicator';

interface MapWithDetailsProps extends DetailMapProps {
  /** The cards below the map. */
  details: ReactNode;
  /** A button bar that stays in place below the cards, and hides with them. */
  footer?: ReactNode;
  /** The map's height while the cards show. By default it takes the space that they leave. */
  mapHeight?: number;
  /** Shown instead of the map. */
  placeholder?: ReactNode;
  /** Defaults to whether one of `fitToPositions` is valid. */
  showDetailMap?: boolean;
  showVehicleIcon?: boolean;
}

const MIN_MAP_HEIGHT = 200;
/** The map takes every drag that starts on it, so the page can only be scrolled by its cards. */
const MIN_DETAILS_HEIGHT = 60;

const createStyles = (theme: Theme) => {
  const gutter = px(theme.gridGutter);
  return StyleSheet.create({
    page: { backgroundColor: theme.tabContentBackgroundColor, flex: 1 },
    content: { flexGrow: 1 },
    largeMap: { flexGrow: 1 },
    details: {
      alignSelf: 'center',
      marginBottom: gutter / 2,
      marginTop: -gutter / 2,
      maxWidth: READABLE_WIDTH,
      width: '100%',
    },
  });
};

/** The body of a details screen: a map above cards, with a button that lets the map fill it. */
export function MapWithDetails({
  details,
  footer,
  mapHeight,
  placeholder,
  showDetailMap,
  showVehicleIcon,
  ...map
}: MapWithDetailsProps) {
  const styles = useStyles(createStyles);
  const gutter = px(useTheme().gridGutter);
  const [isEnlarged, toggleEnlarged] = useToggle();
  const showMap = showDetailMap ?? map.fitToPositions.some(isValidPosition);
  const showDetails = !isEnlarged || !showMap;
  const [pageHeight, setPageHeight] = useState(Infinity);
  const minHeight = Math.min(
    (mapHeight ?? MIN_MAP_HEIGHT) + 2 * gutter,
    // Phones held sideways have little room.
    pageHeight - MIN_DETAILS_HEIGHT,
  );
  return (
    <>
      <ScrollView
        alwaysBounceVertical={false}
        contentContainerStyle={styles.content}
        onLayout={({ nativeEvent }) => setPageHeight(nativeEvent.layout.height)}
        style={styles.page}
      >
        <View style={[{ minHeight }, !(mapHeight && showDetails) && styles.largeMap]}>
          {showMap ? (
            <>
              <DetailMapConnected {...map} />
              <DetailMapControls
                onToggleShowDetails={toggleEnlarged}
                showDetails={showDetails}
                showVehicleIcon={showVehicleIcon}
              />
            </>
          ) : (
            (placeholder ?? <NoPositionIndicator />)
          )}
        </View>
        {showDetails && <View style={styles.details}>{details}</View>}
      </ScrollView>
      {showDetails && footer}
    </>
  );
}
