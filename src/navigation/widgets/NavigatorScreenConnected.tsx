import { useIsFocused } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import type { State } from '@/core/types';
import { useFocusOnReturn } from '@/platform/focusOnReturn';
import { HIDDEN_SCREEN_STYLE } from '@/platform/hiddenScreens';
import { setNavigationBar, setStatusBar } from '@/platform/systemBars';
import type { Theme } from '@/theme/defaultTheme';
import { px } from '@/theme/px';
import { useStyles, useTheme } from '@/theme/ThemeContext';
import { getTestId } from '@/ui/base/testId';
import { BackContext } from '@/ui/layout/BackContext';
import { ScreenFocusContext } from '@/ui/layout/ScreenFocusContext';
import {
  getMainRouteName,
  getModuleNameFromRouteName,
  NAVIGATOR_MODULE_NAMES,
} from '../model/names';
import { navigationService } from '../model/navigationService';
import type { Screen } from '../model/screens';
import { selectNavigationIsBottomTabBarVisible } from '../state/navigation';
import { selectIsInMore } from '../state/tabs';
import { AvoidScreenRender } from './AvoidScreenRender';
import { ScreenContent } from './ScreenContent';

interface NavigatorScreenProps {
  params?: object;
  screen: Screen;
}

/** Outside the signed-in area the system bars are light whatever the theme, and there is no tab bar. */
const LIGHT_MODULES: readonly string[] = [
  NAVIGATOR_MODULE_NAMES.AUTH_MODULE,
  NAVIGATOR_MODULE_NAMES.LITE_MODULE,
];

const createStyles = (theme: Theme) =>
  StyleSheet.create({
    frame: { flex: 1 },
    aboveTabBar: { paddingBottom: px(theme.navigationTabBarHeight) },
  });

function useSystemBars(isFocused: boolean, hasLightBars: boolean): void {
  const { authViewBackgroundColor, navigationBarConfig, statusBarConfig } = useTheme();
  const hasLightIcons = !hasLightBars && statusBarConfig.isLightContent;
  const statusBarColor = hasLightBars ? authViewBackgroundColor : statusBarConfig.backgroundColor;
  const isNavigationBarLight = hasLightBars || navigationBarConfig.isLight;
  // A layout effect, so that a screen can set another style in its own effects.
  useLayoutEffect(() => {
    if (!isFocused) return;
    setStatusBar(hasLightIcons, statusBarColor);
    setNavigationBar(!isNavigationBarLight);
  }, [hasLightIcons, isFocused, isNavigationBarLight, statusBarColor]);
}

function Frame({ isFocused, params, screen }: NavigatorScreenProps & { isFocused: boolean }) {
  const styles = useStyles(createStyles);
  const isTabBarVisible = useSelector(selectNavigationIsBottomTabBarVisible);
  const moduleName = getModuleNameFromRouteName(screen.routeName);
  const isInMore = useSelector((state: State) => selectIsInMore(state, moduleName));
  const hasLightBars = LIGHT_MODULES.includes(moduleName);
  useSystemBars(isFocused, hasLightBars);
  const focusRef = useFocusOnReturn(isFocused);
  // Nothing lies behind the main screen of a module that has its own tab.
  const canGoBack = isInMore || screen.routeName !== getMainRouteName(moduleName);

  return (
    <View
      {...getTestId(screen.testId)}
      ref={focusRef}
      style={[
        styles.frame,
        // The tab bar hides with a delay, but a map must not be resized after it has opened.
        isTabBarVisible && !hasLightBars && !isInMore && styles.aboveTabBar,
        !isFocused && HIDDEN_SCREEN_STYLE,
      ]}
    >
      <ScreenFocusContext value={isFocused}>
        <BackContext value={canGoBack ? navigationService.back : undefined}>
          <ScreenContent isFocused={isFocused} params={params} screen={screen} />
        </BackContext>
      </ScreenFocusContext>
    </View>
  );
}

/** The frame of every screen: sets the system bars, leaves room for the tab bar, pauses when hidden. */
export function NavigatorScreenConnected(props: NavigatorScreenProps) {
  const isFocused = useIsFocused();
  return (
    <AvoidScreenRender isFocused={isFocused}>
      <Frame {...props} isFocused={isFocused} />
    </AvoidScreenRender>
  );
}
