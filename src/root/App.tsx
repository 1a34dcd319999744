import { StrictMode, useEffect, useState } from 'react';
import { LogBox, StyleSheet } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { AddressDialogsConnected } from '@/addresses/widgets/AddressDialogsConnected';
import { config } from '@/core/config';
import { ANY_TOPIC, subscribe } from '@/core/eventBus';
import { logger } from '@/core/logger';
import { localizeIntl } from '@/intl/state/intl';
import { registerScreens } from '@/navigation/model/screens';
import { registerTabs } from '@/navigation/model/tabs';
import { ToastConnected } from '@/navigation/widgets/ToastConnected';
import { subscribeToLocale } from '@/platform/locale';
import { PanRoot } from '@/platform/PanView';
import { restartApp, watchTimeZone } from '@/platform/restart';
import { hideSplashScreen, keepSplashScreen } from '@/platform/splash';
import { PushNotificationWizardConnected } from '@/push/widgets/PushNotificationWizardConnected';
import { RateUsBannerDialogConnected } from '@/rateUs/widgets/RateUsBannerDialogConnected';
import { RateUsFeedbackConnected } from '@/rateUs/widgets/RateUsFeedbackConnected';
import { InitialPermissionsModalConnected } from '@/settings/widgets/InitialPermissionsModalConnected';
import { Watchers } from '@/sync/widgets/Watchers';
import { useAppFonts } from '@/theme/useAppFonts';
import { LoadingScreen } from '@/ui/base/LoadingScreen';
import { ErrorBoundary } from './ErrorBoundary';
import { RouterConnected } from './Router';
import { StartFailure } from './StartFailure';
import { SCREEN_TEST_IDS, SCREENS } from './screens';
import { startApp } from './startApp';
import type { AppStore } from './store';
import { TABS } from './tabs';
import { WidgetContextsConnected } from './WidgetContextsConnected';

registerScreens(SCREENS, SCREEN_TEST_IDS);
registerTabs(TABS);

keepSplashScreen().catch(logger.warn);
if (config.ignoreAllLogs) LogBox.ignoreAllLogs();
if (config.debug) {
  subscribe(ANY_TOPIC, (event) => logger.log('PubSub: Event triggered', event));
}

const styles = StyleSheet.create({ root: { flex: 1 } });

/** Shows the loading screen until the store and the fonts are ready. */
export function App() {
  const areFontsReady = useAppFonts();
  const [store, setStore] = useState<AppStore>();
  const [hasFailed, setHasFailed] = useState(false);
  const [attempt, setAttempt] = useState(1);

  // biome-ignore lint/correctness/useExhaustiveDependencies: a new attempt restarts the app
  useEffect(() => {
    let isActive = true;
    let started: AppStore | undefined;
    startApp().then(
      (newStore) => {
        started = newStore;
        if (isActive) setStore(newStore);
        else newStore.stop();
      },
      (error) => {
        logger.error('App: The start failed', error);
        hideSplashScreen().catch(logger.warn);
        setHasFailed(true);
      },
    );
    return () => {
      isActive = false;
      started?.stop();
    };
  }, [attempt]);

  useEffect(() => store && subscribeToLocale(() => store.dispatch(localizeIntl())), [store]);

  useEffect(() => {
    if (!store) return;
    // A request that the restart cuts off could lose new tokens.
    return watchTimeZone(() => void restartApp().then(store.stop, logger.error));
  }, [store]);

  const retry = () => {
    setHasFailed(false);
    setAttempt(attempt + 1);
  };

  return (
    <ErrorBoundary>
      <StrictMode>
        {store && areFontsReady ? (
          <PanRoot style={styles.root}>
            <Provider store={store}>
              <Watchers />
              <SafeAreaProvider>
                <WidgetContextsConnected>
                  <RouterConnected>
                    <InitialPermissionsModalConnected />
                    <RateUsBannerDialogConnected />
                    <RateUsFeedbackConnected />
                    <AddressDialogsConnected />
                    <PushNotificationWizardConnected toast={<ToastConnected />} />
                  </RouterConnected>
                </WidgetContextsConnected>
              </SafeAreaProvider>
            </Provider>
          </PanRoot>
        ) : hasFailed ? (
          <StartFailure onRetry={retry} />
        ) : (
          <LoadingScreen />
        )}
      </StrictMode>
    </ErrorBoundary>
  );
}
