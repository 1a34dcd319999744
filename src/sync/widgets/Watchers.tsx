import { useEffect } from 'react';
import { Appearance, AppState, Keyboard } from 'react-native';
import { useStore } from 'react-redux';
import { logger } from '@/core/logger';
import {
  APP_STATES,
  changeAppMode,
  changeAppNetworkIsConnected,
  changeAppNetworkType,
  changeAppStateToActive,
  changeAppStateToBackGround,
  changeAppStateToInactive,
  changeIsKeyboardVisible,
  initAppState,
  isValidAppMode,
  isValidAppState,
  selectAppIsKeyboardVisible,
  selectAppNetworkIsConnected,
  selectAppNetworkType,
  selectAppState,
} from '@/core/state/app';
import type { State } from '@/core/types';
import { getNetworkState, type NetworkState, subscribeToNetworkState } from '@/platform/network';

/** Some devices fail to report that the network is back. */
const NETWORK_CHECK_INTERVAL = 2000;

const CHANGES = {
  [APP_STATES.ACTIVE]: changeAppStateToActive,
  [APP_STATES.BACKGROUND]: changeAppStateToBackGround,
  [APP_STATES.INACTIVE]: changeAppStateToInactive,
};

/** Turns what the device reports into actions: colour scheme, life cycle, keyboard, network. */
export function Watchers() {
  const store = useStore<State>();

  useEffect(() => {
    const reportMode = (mode: unknown) => {
      if (isValidAppMode(mode)) store.dispatch(changeAppMode(mode));
    };
    reportMode(Appearance.getColorScheme());
    const subscription = Appearance.addChangeListener(({ colorScheme }) => reportMode(colorScheme));
    return () => subscription.remove();
  }, [store]);

  useEffect(() => {
    const { currentState } = AppState;
    if (isValidAppState(currentState)) store.dispatch(initAppState(currentState));
    const subscriptions = [
      AppState.addEventListener('change', (state) => {
        if (isValidAppState(state) && state !== selectAppState(store.getState())) {
          store.dispatch(CHANGES[state]());
        }
      }),
      AppState.addEventListener('memoryWarning', () => logger.warn('App: Memory is low')),
    ];
    return () => {
      for (const subscription of subscriptions) subscription.remove();
    };
  }, [store]);

  useEffect(() => {
    const report = (isVisible: boolean) => {
      if (isVisible === selectAppIsKeyboardVisible(store.getState())) return;
      store.dispatch(changeIsKeyboardVisible(isVisible));
    };
    const subscriptions = [
      Keyboard.addListener('keyboardDidShow', () => report(true)),
      Keyboard.addListener('keyboardDidHide', () => report(false)),
    ];
    return () => {
      for (const subscription of subscriptions) subscription.remove();
    };
  }, [store]);

  useEffect(() => {
    const report = ({ isConnected, type }: NetworkState) => {
      const state = store.getState();
      if (type !== selectAppNetworkType(state)) store.dispatch(changeAppNetworkType(type));
      if (isConnected !== selectAppNetworkIsConnected(state)) {
        store.dispatch(changeAppNetworkIsConnected(isConnected));
      }
    };
    const unsubscribe = subscribeToNetworkState(report);
    const timer = setInterval(
      () => getNetworkState().then(report, (error) => logger.warn(error)),
      NETWORK_CHECK_INTERVAL,
    );
    return () => {
      clearInterval(timer);
      unsubscribe();
    };
  }, [store]);

  return null;
}
