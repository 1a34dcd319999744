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

const SETTLING_TIME = 500;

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

/** Lies over the main screens of the tabs; on all others it is out of the way. */
export function TabBar({ state }: Pick<BottomTabBarProps, 'state'>) {
  const styles = useStyles(createStyles);
  const dispatch = useDispatch();
  const isVisible = useSelector(_selectNavigationIsBottomTabBarVisible);
  const moduleName = getModuleNameFromMainRoute(useSelector(selectNavigationRouteName));
  const isWanted = moduleName === '' || state.routeNames.includes(moduleName);

  // It may have been out of the way when the app was last closed.
  useEffect(() => {
    dispatch(changeIsBottomTabBarVisible(true));
  }, [dispatch]);

  // The bar must not flicker when a screen is only passed on the way to another.
  useEffect(() => {
    if (isWanted === isVisible) return;
    const timer = setTimeout(() => dispatch(changeIsBottomTabBarVisible(isWanted)), SETTLING_TIME);
    return () => clearTimeout(timer);
  }, [dispatch, isVisible, isWanted]);

  if (!isVisible) return null;
  return (
    <View {...getTestId('tab-bar')} accessibilityRole="tablist" style={styles.bar}>
      {state.routes.map(({ key, name }, index) => (
        <TabBarButton isFocused={index === state.index} key={key} moduleName={name} />
      ))}
    </View>
  );
}
