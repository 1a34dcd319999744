import { useRoute } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Provider, useSelector } from 'react-redux';
import { applyMiddleware, legacy_createStore } from 'redux';
import createSagaMiddleware from 'redux-saga';
import { CONTROL_FLAGS } from '@/account/model/controlFlags';
import { controlFlagsResource } from '@/account/state/controlFlags';
import { settingsResource } from '@/account/state/settings';
import { combineSlices } from '@/core/defineSlice';
import { appSlice, networkIsConnectedChanged, userStateIsRehydrated } from '@/core/state/app';
import { intlSlice } from '@/intl/state/intl';
import { navigationSaga } from '@/navigation/effects/navigation';
import { navigationService } from '@/navigation/model/navigationService';
import type { Screens } from '@/navigation/model/screens';
import {
  changeSelectedSorting,
  navigationSlice,
  selectNavigationIsReady,
  selectNavigationModuleName,
  selectNavigationRouteName,
} from '@/navigation/state/navigation';
import { useFamilyRoute } from '@/navigation/widgets/useFamilyRoute';
import { useLeaveForm } from '@/navigation/widgets/useLeaveForm';
import { authSlice } from '@/server/state/auth';
import { registerTestModules } from '@/testing/testModules';
import { LoadingScreen } from '@/ui/base/LoadingScreen';
import { Text } from '@/ui/base/Text';
import { RouterConnected } from './Router';

jest.mock(
  'react-native-safe-area-context',
  () => jest.requireActual('react-native-safe-area-context/jest/mock').default,
);
jest.mock('@/platform/splash', () => ({
  hideSplashScreen: () => Promise.reject(new Error('The splash screen stays')),
}));
jest.mock('@/ui/base/LoadingScreen', () => ({ LoadingScreen: jest.fn(() => null) }));

function Content({ objectId }: { addressId?: string; objectId?: string }) {
  const { name } = useRoute();
  const [moduleAtMount] = useState(useSelector(selectNavigationModuleName));
  return (
    <>
      <Text>{objectId ? `${name} of ${objectId}` : name}</Text>
      <Text>{`mounted in ${moduleAtMount}`}</Text>
      <Text>{`street view: ${useFamilyRoute('streetView.address')}`}</Text>
    </>
  );
}

function ChangedForm({ addressId }: { addressId?: string }) {
  const { discard, isAsking, stay } = useLeaveForm(
    { isChanged: true, isSaved: false },
    navigationService.back,
  );
  return (
    <>
      <Text>{`address ${addressId}`}</Text>
      {isAsking && <Text onPress={discard}>Discard</Text>}
      {isAsking && <Text onPress={stay}>Stay</Text>}
    </>
  );
}

function SavingForm() {
  const [form, setForm] = useState({ isSaved: false, isSaving: false });
  useLeaveForm(form, navigationService.back);
  return (
    <>
      <Text onPress={() => setForm({ isSaved: false, isSaving: true })}>Save</Text>
      <Text onPress={() => setForm({ isSaved: false, isSaving: false })}>Fail</Text>
      <Text onPress={() => setForm({ isSaved: true, isSaving: true })}>Succeed</Text>
    </>
  );
}

const createLoad = () => async () => ({ default: Content });

const MODULES = ['addresses', 'drivers', 'map', 'messages', 'more', 'objects', 'settings'];
const SCREENS: Screens = {
  'addresses/details': createLoad(),
  'addresses/main': createLoad(),
  objectDetails: createLoad(),
  'settings/general': createLoad(),
  streetView: createLoad(),
};
const position = { latitude: 52.5, longitude: 13.4 };

const reduce = combineSlices([
  appSlice,
  authSlice,
  controlFlagsResource,
  intlSlice,
  navigationSlice,
  settingsResource,
]);

function createStore() {
  const sagas = createSagaMiddleware();
  const auth = {
    ...authSlice.initialState,
    data: { ...authSlice.initialState.data, accessToken: 'token' },
  };
  const intl = { ...intlSlice.initialState, isConfigured: true };
  const store = legacy_createStore(reduce, { auth, intl }, applyMiddleware(sagas));
  sagas.run(navigationSaga);
  return store;
}

let store: ReturnType<typeof createStore>;

/** Lets rendering and loading alternate until both are done. */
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
const getLocation = () => [
  navigationService.getCurrentRouteName(),
  selectNavigationRouteName(store.getState()),
  selectNavigationModuleName(store.getState()),
];

async function start(modules = MODULES, screens = SCREENS) {
  registerTestModules(modules, screens);
  store = createStore();
  await render(
    <Provider store={store}>
      <RouterConnected />
    </Provider>,
  );
  const controlFlags = Object.values(CONTROL_FLAGS).filter((name) => name !== CONTROL_FLAGS.LITE);
  await perform(() => {
    store.dispatch(userStateIsRehydrated());
    const response = { lastFetched: 1, requestKey: '' };
    store.dispatch({ ...response, type: 'settings/FETCH_RECEIVE', body: [] });
    store.dispatch({ ...response, type: 'controlFlags/FETCH_RECEIVE', body: { controlFlags } });
  });
}

beforeEach(() => jest.useFakeTimers());

test('opens a screen of a module in "more" on top of that module\'s main screen', async () => {
  await start();
  expect(getLocation()).toEqual(['map/main', 'map/main', 'map']);

  await perform(() => navigationService.navigate('addresses/details', { addressId: '' }));
  expect(getLocation()).toEqual(['addresses/details', 'addresses/details', 'addresses']);
  expect(screen.queryByTestId('tab-bar')).toBeNull();
  for (const location of ['addresses/main', 'more/main', 'map/main']) {
    await perform(() => navigationService.back());
    expect(getLocation()).toContain(location);
  }
});

test('pressing a tab returns to its main screen', async () => {
  await start();
  await press('tab-bar-button-objects');
  await perform(() => navigationService.navigate('objects/details', { objectId: '7' }));
  await perform(() => navigationService.navigateToMain('map'));
  await press('tab-bar-button-objects');
  expect(getLocation()).toContain('objects/main');
  await perform(() => navigationService.back());
  expect(getLocation()).toContain('map/main');
});

test('keeps the screen open while its module moves into the tab bar and back', async () => {
  await start();
  await perform(() => navigationService.navigate('addresses/details', { addressId: '' }));
  for (const index of [0, 7]) {
    await perform(() => store.dispatch(changeSelectedSorting('addresses', index)));
    expect(getLocation()).toContain('addresses/details');
    expect(screen.getByText('addresses/details')).toBeVisible();
  }
  await perform(() => navigationService.back());
  expect(getLocation()).toContain('addresses/main');
});

test('opens a screen of another tab with its params, once the store knows the new module', async () => {
  await start();
  await perform(() => navigationService.navigate('objects/details', { objectId: '7' }));
  expect(screen.getByText('objects/details of 7')).toBeVisible();
  expect(screen.getByText('mounted in objects')).toBeVisible();
  await perform(() => navigationService.back());
  expect(getLocation()).toContain('objects/main');
});

test('a family stands for its route in the current module, if it has one', async () => {
  await start();
  await perform(() => navigationService.navigate('streetView.address', { position }));
  expect(screen.getByText('map/address/streetview')).toBeVisible();
  expect(screen.getByText('street view: map/address/streetview')).toBeVisible();
  await perform(() => navigationService.replaceScreen('streetView.location', { position }));
  expect(screen.getByText('map/location/streetview')).toBeVisible();
  await perform(() => navigationService.back());
  expect(getLocation()).toContain('map/main');

  await perform(() => navigationService.navigate('objects/details', { objectId: '7' }));
  expect(screen.getByText('street view: undefined')).toBeVisible();
  await perform(() => navigationService.navigate('streetView.address', { position }));
  expect(getLocation()).toContain('objects/details');
});

test('a changed form asks before anything closes it, then lets that go on', async () => {
  await start(MODULES, { ...SCREENS, addressEdit: async () => ({ default: ChangedForm }) });
  await perform(() => navigationService.navigate('addresses/edit'));
  const answer = async (text: string) => {
    expect(getLocation()).toContain('addresses/edit');
    await fireEvent.press(screen.getByText(text));
    await settle();
  };

  // iOS lets the user swipe away each screen of each stack that holds the form.
  const isGuarded = ({ props }: { props: Record<string, unknown> }) =>
    props.preventNativeDismiss === true;
  const nativeScreens = screen.container.queryAll(isGuarded);
  expect(nativeScreens.length).toBeGreaterThan(1);
  for (const nativeScreen of nativeScreens.slice(1)) {
    await fireEvent(nativeScreen, 'nativeDismissCancelled', { nativeEvent: { dismissCount: 1 } });
    await answer('Stay');
  }

  // Only one form can be open in a module.
  for (const [choice, addressId] of [
    ['Stay', undefined],
    ['Discard', '7'],
  ] as const) {
    await perform(() => navigationService.navigate('addresses/details', { addressId: '7' }));
    await perform(() => navigationService.navigate('addresses/edit', { addressId: '7' }));
    await answer(choice);
    expect(screen.getByText(`address ${addressId}`)).toBeVisible();
  }

  // Another module leaves the form open, but returning to its own main screen would close it.
  for (const [moduleName, choice] of [
    ['settings', 'Stay'],
    ['objects', 'Discard'],
  ] as const) {
    await perform(() => navigationService.navigateToMain(moduleName));
    expect(getLocation()).toContain(`${moduleName}/main`);
    await perform(() => navigationService.navigateToMain('addresses'));
    await answer(choice);
  }
  expect(getLocation()).toContain('addresses/main');

  // In "more", returning to an earlier module closes the later ones.
  await perform(() => navigationService.navigateToMain('more'));
  await perform(() => navigationService.navigateToMain('settings'));
  await perform(() => navigationService.navigate('addresses/edit'));
  await perform(() => navigationService.navigate('settings/general'));
  await answer('Discard');
  expect(getLocation()).toContain('settings/general');
});

test.each([
  ['goes on after the save', ['Succeed'], 'addresses/main'],
  ['is dropped if the save fails', ['Fail', 'Save', 'Succeed'], 'addresses/details'],
])('navigation during a save %s', async (_, steps, expected) => {
  await start(MODULES, { ...SCREENS, addressEdit: async () => ({ default: SavingForm }) });
  await perform(() => navigationService.navigate('addresses/details', { addressId: '7' }));
  await perform(() => navigationService.navigate('addresses/edit'));
  await fireEvent.press(screen.getByText('Save'));
  await perform(() => navigationService.navigateToMain('addresses'));
  for (const step of steps) {
    expect(getLocation()).toContain('addresses/edit');
    await fireEvent.press(screen.getByText(step));
    await settle();
  }
  expect(getLocation()).toContain(expected);
});

test('a first visit shows no loading screen, even if preloading had to wait for the network', async () => {
  const load = jest.fn(createLoad()).mockRejectedValueOnce(new Error('Offline'));
  await start(MODULES, { 'addresses/details': load });
  await perform(() => store.dispatch(networkIsConnectedChanged(true)));
  jest.mocked(LoadingScreen).mockClear();
  await perform(() => navigationService.navigate('addresses/details', { addressId: '' }));
  expect(screen.getByText('addresses/details')).toBeVisible();
  expect(screen.getByText('mounted in addresses')).toBeVisible();
  expect(LoadingScreen).not.toHaveBeenCalled();
});

test('reports ready without any module, even if hiding the splash screen fails', async () => {
  await start([], {});
  expect(selectNavigationIsReady(store.getState())).toBe(true);
  await perform(() => navigationService.navigateToMain('map'));
  expect(getLocation()).toContain('app');
});
