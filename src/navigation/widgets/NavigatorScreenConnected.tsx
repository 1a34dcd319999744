import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { setNavigationBar, setStatusBar } from '@/platform/systemBars';
import { changeViewSize } from '@/sync/state/app';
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
  /** Light system bars, as outside the signed-in area, in place of the theme's. */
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

  return (
    <View
      {...getTestId(testId)}
      onLayout={({ nativeEvent }) => {
        const { height, width } = nativeEvent.layout;
        dispatch(changeViewSize({ height, width }));
      }}
      style={[styles.frame, isTabBarVisible && styles.aboveTabBar]}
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
