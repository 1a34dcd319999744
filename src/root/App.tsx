import { StrictMode, useEffect, useState } from 'react';
import { LogBox, StyleSheet } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { config } from '@/core/config';
import { MAIN_TOPIC, subscribe } from '@/core/eventBus';
import { logger } from '@/core/logger';
import { localizeIntl } from '@/intl/state/intl';
import { ToastConnected } from '@/navigation/widgets/ToastConnected';
import { subscribeToLocale } from '@/platform/locale';
import { hideSplashScreen, keepSplashScreen } from '@/platform/splash';
import { InitialPermissionsModalConnected } from '@/settings/widgets/InitialPermissionsModalConnected';
import { Watchers } from '@/sync/widgets/Watchers';
import { useAppFonts } from '@/theme/useAppFonts';
import { LoadingScreen } from '@/ui/base/LoadingScreen';
import { ErrorBoundary } from './ErrorBoundary';
import { RouterConnected } from './Router';
import { StartFailure } from './StartFailure';
import { startApp } from './startApp';
import type { AppStore } from './store';
import { WidgetContextsConnected } from './WidgetContextsConnected';

keepSplashScreen().catch(logger.warn);
if (config.ignoreAllLogs) LogBox.ignoreAllLogs();
if (config.debug) {
  subscribe(MAIN_TOPIC, (topic, data) => logger.log('PubSub: Event triggered', { data, topic }));
}

const styles = StyleSheet.create({ root: { flex: 1 } });

/** The root of the app: a quiet picture until the store is there, then everything else. */
export function App() {
  const areFontsReady = useAppFonts();
  const [store, setStore] = useState<AppStore>();
  const [isFailed, setIsFailed] = useState(false);
  const [attempt, setAttempt] = useState(1);

  // biome-ignore lint/correctness/useExhaustiveDependencies: each attempt starts afresh
  useEffect(() => {
    let isWanted = true;
    let started: AppStore | undefined;
    startApp().then(
      (newStore) => {
        started = newStore;
        if (isWanted) setStore(newStore);
        else newStore.stop();
      },
      (error) => {
        logger.error('App: The start failed', error);
        hideSplashScreen().catch(logger.warn);
        setIsFailed(true);
      },
    );
    return () => {
      isWanted = false;
      started?.stop();
    };
  }, [attempt]);

  useEffect(() => store && subscribeToLocale(() => store.dispatch(localizeIntl())), [store]);

  const retry = () => {
    setIsFailed(false);
    setAttempt(attempt + 1);
  };

  return (
    <ErrorBoundary>
      <StrictMode>
        {store && areFontsReady ? (
          <GestureHandlerRootView style={styles.root}>
            <Provider store={store}>
              <Watchers />
              <SafeAreaProvider>
                <WidgetContextsConnected>
                  <RouterConnected>
                    <InitialPermissionsModalConnected />
                    <ToastConnected />
                  </RouterConnected>
                </WidgetContextsConnected>
              </SafeAreaProvider>
            </Provider>
          </GestureHandlerRootView>
        ) : isFailed ? (
          <StartFailure onRetry={retry} />
        ) : (
          <LoadingScreen />
        )}
      </StrictMode>
    </ErrorBoundary>
  );
}
