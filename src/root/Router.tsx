import { DefaultTheme, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { type ReactNode, useEffect } from 'react';
import { SafeAreaProvider, SafeAreaView, useSafeAreaInsets } from 'react-native-safe-area-context';
import { useDispatch, useSelector } from 'react-redux';
import { selectHasLiteControlFlag } from '@/account/state/permissions';
import { logger } from '@/core/logger';
import { selectAppNetworkIsConnected } from '@/core/state/app';
import { isValidString } from '@/core/strings';
import { useIntl } from '@/intl/model/useIntl';
import { isValidRouteName, NAVIGATOR_MODULE_NAMES } from '@/navigation/model/names';
import { navigationRef, navigationService } from '@/navigation/model/navigationService';
import { STACK_DEFAULT_PROPS } from '@/navigation/model/navigatorDefaults';
import { preloadScreens } from '@/navigation/model/screens';
import { getTab } from '@/navigation/model/tabs';
import { linking } from '@/navigation/screens/linking';
import { ModuleNavigator } from '@/navigation/screens/ModuleNavigator';
import {
  adjustInitialRouteName,
  changeIsReady,
  changeRouteName,
  selectAreTabsShown,
  selectNavigationModuleName,
} from '@/navigation/state/navigation';
import { afterInteractions } from '@/platform/afterInteractions';
import { isIos, isTablet } from '@/platform/device';
import { hideSplashScreen } from '@/platform/splash';
import { selectAuthAccessToken } from '@/server/state/auth';
import { useTheme } from '@/theme/ThemeContext';
import { AppNavigator } from './AppNavigator';

interface RouterConnectedProps {
  /** Overlays that can cover any screen: dialogs, forms, toasts. */
  children?: ReactNode;
}

const { APP_MODULE, AUTH_MODULE, LITE_MODULE } = NAVIGATOR_MODULE_NAMES;

const APP_NAME = 'ROVANTA.mobile';

const Root = createNativeStackNavigator();

function RouterContent() {
  const isSignedIn = isValidString(useSelector(selectAuthAccessToken));
  const isLite = useSelector(selectHasLiteControlFlag);
  const areTabsShown = useSelector(selectAreTabsShown);
  const { statusBarConfig } = useTheme();
  return (
    <Root.Navigator
      screenOptions={{
        ...STACK_DEFAULT_PROPS.screenOptions,
        // iOS ignores `setStatusBar`, and asks the innermost native screen that has a style.
        statusBarStyle: areTabsShown && statusBarConfig.isLightContent ? 'light' : 'dark',
      }}
    >
      {!isSignedIn ? (
        <Root.Screen component={ModuleNavigator} name={AUTH_MODULE} />
      ) : isLite ? (
        <Root.Screen component={ModuleNavigator} name={LITE_MODULE} />
      ) : (
        <Root.Screen component={AppNavigator} name={APP_MODULE} />
      )}
    </Root.Navigator>
  );
}

/**
 * The space for the controls that iPads draw over the top left corner of a window, where the back
 * button is. The usual insets do not cover them. 0 in full screen.
 */
function useWindowControlsHeight(): number {
  const { top } = useSafeAreaInsets();
  const { top: height } = useSafeAreaInsets({ cornerAdaptation: 'vertical' });
  return isIos() && isTablet() && height > top ? height : 0;
}

/** Renders the signed-out, lite or signed-in area, and reports the current route to the store. */
export function RouterConnected({ children }: RouterConnectedProps) {
  const { authViewBackgroundColor, saveAreaViewBackgroundColor, viewBackgroundColor } = useTheme();
  const areTabsShown = useSelector(selectAreTabsShown);
  const { translate } = useIntl();
  const dispatch = useDispatch();
  const paddingTop = useWindowControlsHeight();

  const tab = getTab(useSelector(selectNavigationModuleName));
  const pageTitle = tab ? `${translate(tab.title)} – ${APP_NAME}` : APP_NAME;

  const isConnected = useSelector(selectAppNetworkIsConnected);
  // biome-ignore lint/correctness/useExhaustiveDependencies: reconnecting retries what failed to load
  useEffect(() => afterInteractions(preloadScreens), [isConnected]);

  const reportRoute = () => {
    const routeName = navigationService.getCurrentRouteName();
    if (routeName === APP_MODULE) dispatch(adjustInitialRouteName());
    if (isValidRouteName(routeName)) dispatch(changeRouteName(routeName));
  };
  const onReady = async () => {
    reportRoute();
    await hideSplashScreen().catch(logger.warn);
    dispatch(changeIsReady(true));
  };

  return (
    <SafeAreaView
      edges={['right', 'bottom', 'left']}
      style={{
        backgroundColor: areTabsShown ? saveAreaViewBackgroundColor : authViewBackgroundColor,
        flex: 1,
        paddingTop,
      }}
    >
      {/* Measures again, so that screens do not apply the same insets twice. */}
      <SafeAreaProvider>
        <NavigationContainer
          documentTitle={{ formatter: () => pageTitle }}
          linking={linking}
          onReady={onReady}
          onStateChange={reportRoute}
          ref={navigationRef}
          theme={{
            ...DefaultTheme,
            colors: { ...DefaultTheme.colors, background: viewBackgroundColor },
          }}
        >
          <RouterContent />
        </NavigationContainer>
        {children}
      </SafeAreaProvider>
    </SafeAreaView>
  );
}
