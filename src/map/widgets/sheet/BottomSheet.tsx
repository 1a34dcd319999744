import { createContext, type ReactNode, use, useEffect, useState } from 'react';
import {
  Animated,
  type LayoutChangeEvent,
  StyleSheet,
  useWindowDimensions,
  View,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useDispatch } from 'react-redux';
import { useTabPress } from '@/navigation/widgets/useTabPress';
import { clipOverflow } from '@/platform/clipOverflow';
import { PanView } from '@/platform/PanView';
import type { Theme } from '@/theme/defaultTheme';
import { px } from '@/theme/px';
import { useStyles, useTheme } from '@/theme/ThemeContext';
import { getTestId } from '@/ui/base/testId';
import { useBackButton } from '@/ui/base/useBackButton';
import { NetworkContext } from '@/ui/layout/OfflineNotice';
import { getStopBelow, hasSidePanel, PANEL_WIDTH } from '../../model/sheet';
import { resetMapModuleSelection } from '../../state/mapModule';
import { BottomSheetHandle } from './BottomSheetHandle';
import { useSheetMotion } from './useSheetMotion';

interface BottomSheetProps {
  /** Determines the height of the compact sheet. */
  compactView: ReactNode;
  /** Mounted only once the sheet expands. */
  fullView: ReactNode;
  /** Pass the props on to an `ImageHeader`. */
  renderHeader: (props: {
    allowFontScaling: boolean;
    onPress: () => void;
    showBackButton: boolean;
  }) => ReactNode;
  /** Identifies what is shown. A new one brings back a sheet that is sliding out. */
  selectionId: string;
  testId: string;
}

/** Reports to the map screen whether a sheet covers all of it. */
export const SheetCoverContext = createContext<(isCovered: boolean) => void>(() => {});

const CORNER_RADIUS = 14;
/** The distance over which the views cross-fade, and the status bar fills in. */
const FADE_DISTANCE = 80;

const createStyles = (theme: Theme) => {
  const corners = { borderTopLeftRadius: CORNER_RADIUS, borderTopRightRadius: CORNER_RADIUS };
  return StyleSheet.create({
    frame: { ...StyleSheet.absoluteFill, ...clipOverflow, pointerEvents: 'box-none', zIndex: 3 },
    statusBar: {
      backgroundColor: theme.bottomSheetFullScreenBackgroundColor,
      pointerEvents: 'none',
      position: 'absolute',
      width: '100%',
    },
    sheet: { ...corners, boxShadow: `0 0 8px ${theme.overlayTopBoxShadowColor}`, flex: 1 },
    panel: { marginLeft: px(theme.gridGutter), width: PANEL_WIDTH },
    surface: {
      ...corners,
      backgroundColor: theme.compactViewBackgroundColor,
      flex: 1,
      overflow: 'hidden',
    },
    fullView: { ...StyleSheet.absoluteFill, backgroundColor: theme.bottomSheetBackgroundColor },
  });
};

function useHeight() {
  const [height, setHeight] = useState(0);
  const measure = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    // Hidden screens can report zero.
    if (layout.height > 0) setHeight(layout.height);
  };
  return [height, measure] as const;
}

/**
 * The frame of every overlay on the main map; dismissing it clears the map's selection. The full
 * view does not drag the sheet, so the lists and maps in it keep their own gestures.
 */
export function BottomSheet({
  compactView,
  fullView,
  renderHeader,
  selectionId,
  testId,
}: BottomSheetProps) {
  const styles = useStyles(createStyles);
  const dispatch = useDispatch();
  const isPanel = hasSidePanel(useWindowDimensions().width);
  const gutter = px(useTheme().gridGutter);
  const top = useSafeAreaInsets().top + (isPanel ? gutter : 0);

  const [height, measureSheet] = useHeight();
  const [headerHeight, measureHeader] = useHeight();
  const [compactHeight, measureCompactView] = useHeight();
  const compact = Math.max(1, height - headerHeight - compactHeight);
  const isMeasured = height > 0 && headerHeight > 0 && compactHeight > 0;
  const { content, moveTo, offset, pan, stop } = useSheetMotion(
    isMeasured ? { compact, full: 0, hidden: height } : undefined,
    () => dispatch(resetMapModuleSelection()),
  );

  const [shownId, setShownId] = useState(selectionId);
  if (shownId !== selectionId) {
    setShownId(selectionId);
    if (stop === 'hidden') moveTo('compact');
  }

  const toggle = () => moveTo(stop === 'full' ? 'compact' : 'full');
  const stepBack = () => {
    moveTo(getStopBelow(stop));
    return true;
  };
  useBackButton(stepBack);
  useTabPress(stepBack);

  const coversMap = content === 'full' && !isPanel;
  const reportCover = use(SheetCoverContext);
  useEffect(() => {
    reportCover(coversMap);
    return () => reportCover(false);
  }, [coversMap, reportCover]);

  // The search bar already says so while the map is visible.
  const hidesOfflineNotice = use(NetworkContext) || content !== 'full';
  const fadeIn = (from: number, to: number) =>
    offset.interpolate({ extrapolate: 'clamp', inputRange: [to, from], outputRange: [1, 0] });

  return (
    <View style={styles.frame}>
      {!isPanel && (
        <Animated.View
          style={[
            styles.statusBar,
            { height: top + CORNER_RADIUS, opacity: fadeIn(FADE_DISTANCE, 0) },
          ]}
        />
      )}
      <Animated.View
        {...getTestId(testId)}
        onLayout={measureSheet}
        style={[
          styles.sheet,
          isPanel && styles.panel,
          coversMap && { boxShadow: [] },
          { marginTop: top, transform: [{ translateY: offset }] },
        ]}
      >
        <View style={styles.surface}>
          <PanView {...pan} {...getTestId('bottom-sheet-drag')} axis="y">
            <View onLayout={measureHeader}>
              <BottomSheetHandle
                expansion={fadeIn(compact, 0)}
                isExpanded={stop === 'full'}
                onPress={toggle}
              />
              <NetworkContext value={hidesOfflineNotice}>
                {renderHeader({
                  allowFontScaling: false,
                  onPress: toggle,
                  showBackButton: false,
                })}
              </NetworkContext>
            </View>
            {content !== 'full' && <View onLayout={measureCompactView}>{compactView}</View>}
          </PanView>
          {content !== 'compact' && (
            <Animated.View
              style={[
                styles.fullView,
                {
                  opacity: fadeIn(compact, Math.max(0, compact - FADE_DISTANCE)),
                  top: headerHeight,
                },
              ]}
            >
              {fullView}
            </Animated.View>
          )}
        </View>
      </Animated.View>
    </View>
  );
}
