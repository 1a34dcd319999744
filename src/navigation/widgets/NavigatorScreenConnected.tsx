import { useIsFocused } from '@react-navigation/native';
import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { afterInteractions } from '@/platform/afterInteractions';
import { setNavigationBar, setStatusBar } from '@/platform/systemBars';
import { changeViewSize } from '@/sync/state/app';
import type { Theme } from '@/theme/defaultTheme';
import { px } from '@/theme/px';
import { useStyles, useTheme } from '@/theme/ThemeContext';
import { LoadingScreen } from '@/ui/base/LoadingScreen';
import { getTestId } from '@/ui/base/testId';
import { selectNavigationIsBottomTabBarVisible } from '../state/navigation';
import { AvoidScreenRender } from './AvoidScreenRender';

export interface NavigatorScreenProps {
  children: ReactNode;
  /** Light system bars, as outside the signed-in area, in place of the theme's. */
  hasLightBars?: boolean;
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

function Frame({
  children,
  hasLightBars = false,
  isFocused,
  testId,
}: NavigatorScreenProps & { isFocused: boolean }) {
  const styles = useStyles(createStyles);
  const dispatch = useDispatch();
  const isTabBarVisible = useSelector(selectNavigationIsBottomTabBarVisible);
  const [isBuilt, setIsBuilt] = useState(false);
  useSystemBars(isFocused, hasLightBars);

  // The press that opened the screen comes to its end first; who only passes by builds nothing.
  useEffect(() => {
    if (isFocused && !isBuilt) return afterInteractions(() => setIsBuilt(true));
  }, [isBuilt, isFocused]);

  return (
    <View
      {...getTestId(testId)}
      onLayout={({ nativeEvent }) => {
        const { height, width } = nativeEvent.layout;
        dispatch(changeViewSize({ height, width }));
      }}
      style={[styles.frame, isTabBarVisible && styles.aboveTabBar]}
    >
      {isBuilt ? children : <LoadingScreen />}
    </View>
  );
}

/** The frame of every screen: system bars, room for the tab bar, and rest while it is hidden. */
export function NavigatorScreenConnected(properties: NavigatorScreenProps) {
  const isFocused = useIsFocused();
  return (
    <AvoidScreenRender isFocused={isFocused}>
      <Frame {...properties} isFocused={isFocused} />
    </AvoidScreenRender>
  );
}
