import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { changeViewSize } from '@/core/state/app';
import { useFocusOnReturn } from '@/platform/focusOnReturn';
import { HIDDEN_SCREEN_STYLE } from '@/platform/hiddenScreens';
import { setNavigationBar, setStatusBar } from '@/platform/systemBars';
import type { Theme } from '@/theme/defaultTheme';
import { px } from '@/theme/px';
import { useStyles, useTheme } from '@/theme/ThemeContext';
import { LoadingScreen } from '@/ui/base/LoadingScreen';
import { getTestId } from '@/ui/base/testId';
import type { Load } from '../model/modules';
import { selectNavigationIsBottomTabBarVisible } from '../state/navigation';
import { AvoidScreenRender } from './AvoidScreenRender';
import { useLoaded } from './useLoaded';

export interface NavigatorScreenProps<Params extends object> {
  /** Outside the signed-in area: light system bars in place of the theme's, and no tab bar. */
  hasLightBars?: boolean;
  loadContent: Load<Params>;
  params: Params;
  testId?: string;
}

const createStyles = (theme: Theme) =>
  StyleSheet.create({
    frame: { flex: 1 },
    aboveTabBar: { paddingBottom: px(theme.navigationTabBarHeight) },
  });

function useSystemBars(isFocused: boolean, hasLightBars: boolean): void {
  const { authViewBackgroundColor, navigationBarConfig, statusBarConfig } = useTheme();
  const hasLightSigns = !hasLightBars && statusBarConfig.isLightContent;
  const statusBarColor = hasLightBars ? authViewBackgroundColor : statusBarConfig.backgroundColor;
  const isNavigationBarLight = hasLightBars || navigationBarConfig.isLight;
  useEffect(() => {
    if (!isFocused) return;
    setStatusBar(hasLightSigns, statusBarColor);
    setNavigationBar(!isNavigationBarLight);
  }, [hasLightSigns, isFocused, isNavigationBarLight, statusBarColor]);
}

function Frame<Params extends object>({
  hasLightBars = false,
  isFocused,
  loadContent,
  params,
  testId,
}: NavigatorScreenProps<Params> & { isFocused: boolean }) {
  const styles = useStyles(createStyles);
  const dispatch = useDispatch();
  const isTabBarVisible = useSelector(selectNavigationIsBottomTabBarVisible);
  // A screen that lies below the one that was asked for is built when the user comes to it.
  const Content = useLoaded(loadContent, isFocused);
  useSystemBars(isFocused, hasLightBars);
  const focusRef = useFocusOnReturn(isFocused);

  return (
    <View
      {...getTestId(testId)}
      onLayout={({ nativeEvent }) => {
        const { height, width } = nativeEvent.layout;
        dispatch(changeViewSize({ height, width }));
      }}
      ref={focusRef}
      style={[
        styles.frame,
        isTabBarVisible && !hasLightBars && styles.aboveTabBar,
        !isFocused && HIDDEN_SCREEN_STYLE,
      ]}
    >
      {Content ? <Content {...params} /> : <LoadingScreen />}
    </View>
  );
}

/** The frame of every screen: system bars, room for the tab bar, and rest while it is hidden. */
export function NavigatorScreenConnected<Params extends object>(
  properties: NavigatorScreenProps<Params>,
) {
  const isFocused = useIsFocused();
  return (
    <AvoidScreenRender isFocused={isFocused}>
      <Frame {...properties} isFocused={isFocused} />
    </AvoidScreenRender>
  );
}
