import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import type { Theme } from '@/theme/defaultTheme';
import { px } from '@/theme/px';
import { useStyles } from '@/theme/ThemeContext';
import { getTestId } from '@/ui/base/testId';
import { getModuleNameFromMainRoute } from '../model/names';
import {
  _selectNavigationIsBottomTabBarVisible,
  changeIsBottomTabBarVisible,
  selectNavigationRouteName,
} from '../state/navigation';
import { TabBarButton } from './TabBarButton';

interface TabBarProps extends Pick<BottomTabBarProps, 'state'> {
  /** A full-screen overlay is open. */
  isCovered: boolean;
}

const VISIBILITY_DELAY = 500;

const createStyles = (theme: Theme) =>
  StyleSheet.create({
    bar: {
      backgroundColor: theme.navigationTabBarBackgroundColor,
      bottom: 0,
      flexDirection: 'row',
      height: px(theme.navigationTabBarHeight),
      left: 0,
      position: 'absolute',
      right: 0,
    },
  });

/** Overlays the main screens of the tabs, and is hidden on all other screens. */
export function TabBar({ isCovered, state }: TabBarProps) {
  const styles = useStyles(createStyles);
  const dispatch = useDispatch();
  const isVisible = useSelector(_selectNavigationIsBottomTabBarVisible);
  const moduleName = getModuleNameFromMainRoute(useSelector(selectNavigationRouteName));
  const shouldShow = !isCovered && (moduleName === '' || state.routeNames.includes(moduleName));

  // Visibility is persisted, and the app may have been closed with the bar hidden.
  useEffect(() => {
    dispatch(changeIsBottomTabBarVisible(true));
  }, [dispatch]);

  // Delayed, so that the bar does not flicker when the user only passes through a screen.
  useEffect(() => {
    if (shouldShow === isVisible) return;
    const timer = setTimeout(
      () => dispatch(changeIsBottomTabBarVisible(shouldShow)),
      VISIBILITY_DELAY,
    );
    return () => clearTimeout(timer);
  }, [dispatch, isVisible, shouldShow]);

  if (!isVisible) return null;
  return (
    <View {...getTestId('tab-bar')} accessibilityRole="tablist" style={styles.bar}>
      {state.routes.map(({ key, name }, index) => (
        <TabBarButton isFocused={index === state.index} key={key} moduleName={name} />
      ))}
    </View>
  );
}
