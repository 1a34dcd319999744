import { DefaultTheme, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { SafeAreaProvider, SafeAreaView } from 'react-native-safe-area-context';
import { useDispatch, useSelector } from 'react-redux';
import { selectHasLiteControlFlag } from '@/account/state/permissions';
import { logger } from '@/core/logger';
import { isValidString } from '@/core/strings';
import { useIntl } from '@/intl/model/useIntl';
import { isValidRouteName, NAVIGATOR_MODULE_NAMES } from '@/navigation/model/names';
import { navigationRef, navigationService } from '@/navigation/model/navigationService';
import { STACK_DEFAULT_PROPS } from '@/navigation/model/navigatorDefaults';
import { LiteNavigator } from '@/navigation/screens/LiteNavigator';
import { linking } from '@/navigation/screens/linking';
import {
  adjustInitialRouteName,
  changeIsReady,
  changeRouteName,
  selectNavigationModuleName,
} from '@/navigation/state/navigation';
import { MODULE_LOOKS } from '@/navigation/widgets/moduleLooks';
import { hideSplashScreen } from '@/platform/splash';
import { selectAuthAccessToken } from '@/server/state/auth';
import { AuthNavigator } from '@/signIn/screens/AuthNavigator';
import type { Theme } from '@/theme/defaultTheme';
import { useStyles, useTheme } from '@/theme/ThemeContext';
import { AppNavigator } from './AppNavigator';

interface RouterConnectedProps {
  /** What can lie over any screen: dialogs, forms, notices. */
  children?: ReactNode;
}

const { APP_MODULE, AUTH_MODULE, LITE_MODULE } = NAVIGATOR_MODULE_NAMES;

const APP_NAME = 'ROVANTA.mobile';

const Root = createNativeStackNavigator();

const createStyles = (theme: Theme) =>
  StyleSheet.create({
    safeArea: { backgroundColor: theme.saveAreaViewBackgroundColor, flex: 1 },
  });

function RouterContent() {
  const isSignedIn = isValidString(useSelector(selectAuthAccessToken));
  const isLite = useSelector(selectHasLiteControlFlag);
  return (
    <Root.Navigator {...STACK_DEFAULT_PROPS}>
      {!isSignedIn ? (
        <Root.Screen component={AuthNavigator} name={AUTH_MODULE} />
      ) : isLite ? (
        <Root.Screen component={LiteNavigator} name={LITE_MODULE} />
      ) : (
        <Root.Screen component={AppNavigator} name={APP_MODULE} />
      )}
    </Root.Navigator>
  );
}

/** Shows the area that is the user's, and tells the store where he is. */
export function RouterConnected({ children }: RouterConnectedProps) {
  const styles = useStyles(createStyles);
  const { viewBackgroundColor } = useTheme();
  const { translate } = useIntl();
  const dispatch = useDispatch();

  const moduleLook = MODULE_LOOKS[useSelector(selectNavigationModuleName)];
  const pageTitle = moduleLook ? `${translate(moduleLook.label)} – ${APP_NAME}` : APP_NAME;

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
    <SafeAreaView edges={['right', 'bottom', 'left']} style={styles.safeArea}>
      {/* Measures anew, so that no screen inside keeps clear of the same edges again. */}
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
