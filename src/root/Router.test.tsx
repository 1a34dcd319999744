import { useRoute } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { applyMiddleware, combineReducers, legacy_createStore, type Reducer } from 'redux';
import createSagaMiddleware from 'redux-saga';
import { CONTROL_FLAGS } from '@/account/model/controlFlags';
import { controlFlagsReducer } from '@/account/state/controlFlags';
import { settingsReducer } from '@/account/state/settings';
import { toReducers } from '@/core/defineSlice';
import { appSlice, userStateIsRehydrated } from '@/core/state/app';
import type { AnyAction, State } from '@/core/types';
import { INITIAL_STATE as INITIAL_INTL, intlReducer } from '@/intl/state/intl';
import { navigationSaga } from '@/navigation/effects/navigation';
import { type Modules, registerModules } from '@/navigation/model/modules';
import { getModuleNameFromRouteName, type RouteName } from '@/navigation/model/names';
import { navigationService } from '@/navigation/model/navigationService';
import { createModuleNavigator } from '@/navigation/screens/createModuleNavigator';
import { createScreen } from '@/navigation/screens/createScreen';
import {
  changeSelectedSorting,
  navigationSlice,
  selectNavigationIsReady,
  selectNavigationModuleName,
  selectNavigationRouteName,
} from '@/navigation/state/navigation';
import { selectNavigationMoreMenuItems } from '@/navigation/state/tabs';
import { authSlice } from '@/server/state/auth';
import { Text } from '@/ui/base/Text';
import { RouterConnected } from './Router';

jest.mock(
  'react-native-safe-area-context',
  () => jest.requireActual('react-native-safe-area-context/jest/mock').default,
);
jest.mock('@/platform/splash', () => ({
  hideSplashScreen: () => Promise.reject(new Error('The splash screen stays')),
}));

const Content = () => <Text>{useRoute().name}</Text>;

/** A module whose screens show the names of their routes. */
function createModule(...routeNames: readonly RouteName[]) {
  const screens = routeNames.map((name) => [
    name,
    createScreen(async () => ({ default: Content })),
  ]);
  const isMore = getModuleNameFromRouteName(routeNames[0] ?? '') === 'more';
  const Navigator = createModuleNavigator(
    Object.fromEntries(screens),
    isMore ? selectNavigationMoreMenuItems : undefined,
  );
  return async () => ({ default: Navigator });
}

const MODULES: Modules = {
  addresses: createModule('addresses/main', 'addresses/details'),
  drivers: createModule('drivers/main'),
  map: createModule('map/main'),
  messages: createModule('messages/main'),
  more: createModule('more/main'),
  objects: createModule('objects/main', 'objects/details'),
  settings: createModule('settings/main'),
};

const reduce = combineReducers({
  ...toReducers([appSlice, authSlice]),
  ...controlFlagsReducer,
  ...intlReducer,
  ...toReducers([navigationSlice]),
  ...settingsReducer,
}) as unknown as Reducer<State, AnyAction, State>;

function createStore() {
  const sagas = createSagaMiddleware();
  const auth = {
    ...authSlice.initialState,
    data: { ...authSlice.initialState.data, accessToken: 'token' },
  };
  const intl = { ...INITIAL_INTL, isConfigured: true };
  const store = legacy_createStore(reduce, { auth, intl }, applyMiddleware(sagas));
  sagas.run(navigationSaga);
  return store;
}

let store: ReturnType<typeof createStore>;

/** Drawing and loading take turns. */
async function settle() {
  for (let turn = 0; turn < 8; turn++) {
    await act(() => jest.advanceTimersByTimeAsync(100));
  }
}
const press = async (testId: string) => {
  await fireEvent.press(screen.getByTestId(testId));
  await settle();
};
const perform = async (step: () => unknown) => {
  await act(async () => void step());
  await settle();
};
const getPlace = () => [
  navigationService.getCurrentRouteName(),
  selectNavigationRouteName(store.getState()),
  selectNavigationModuleName(store.getState()),
];

async function start(modules: Modules) {
  registerModules(modules);
  store = createStore();
  await render(
    <Provider store={store}>
      <RouterConnected />
    </Provider>,
  );
  const controlFlags = Object.values(CONTROL_FLAGS).filter((name) => name !== CONTROL_FLAGS.LITE);
  await perform(() => {
    store.dispatch(userStateIsRehydrated());
    const answer = { lastFetched: 1, question: '' };
    store.dispatch({ ...answer, type: 'settings/FETCH_RECEIVE', body: [] });
    store.dispatch({ ...answer, type: 'controlFlags/FETCH_RECEIVE', body: { controlFlags } });
  });
}

beforeEach(() => jest.useFakeTimers());

test('opens a module by its name wherever the user has put it, on top of its main screen', async () => {
  await start(MODULES);
  expect(getPlace()).toEqual(['map/main', 'map/main', 'map']);

  await perform(() => navigationService.navigate('addresses', { screen: 'addresses/details' }));
  expect(getPlace()).toEqual(['addresses/details', 'addresses/details', 'addresses']);
  expect(screen.queryByTestId('tab-bar')).toBeNull();
  for (const place of ['addresses/main', 'more/main', 'map/main']) {
    await perform(() => navigationService.back());
    expect(getPlace()).toContain(place);
  }
});

test('a tab leads to its main screen, however deep the user was there', async () => {
  await start(MODULES);
  await press('tab-bar-button-objects');
  await perform(() => navigationService.navigate('objects/details'));
  await perform(() => navigationService.navigateToMain('map'));
  await press('tab-bar-button-objects');
  expect(getPlace()).toContain('objects/main');
  await perform(() => navigationService.back());
  expect(getPlace()).toContain('map/main');
});

test('the user stays where he is while his module gets a tab of its own and loses it again', async () => {
  await start(MODULES);
  await perform(() => navigationService.navigate('addresses', { screen: 'addresses/details' }));
  for (const position of [0, 7]) {
    await perform(() => store.dispatch(changeSelectedSorting('addresses', position)));
    expect(getPlace()).toContain('addresses/details');
    expect(screen.getByText('addresses/details')).toBeVisible();
  }
  await perform(() => navigationService.back());
  expect(getPlace()).toContain('addresses/main');
});

test('tells that it is ready although the splash screen could not be hidden, and needs no module', async () => {
  await start({});
  expect(selectNavigationIsReady(store.getState())).toBe(true);
  await perform(() => navigationService.navigateToMain('map'));
  expect(getPlace()).toContain('app');
});
