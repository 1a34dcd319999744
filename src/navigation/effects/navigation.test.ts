import { runSaga, stdChannel } from 'redux-saga';
import { receiveControlFlags } from '@/account/state/controlFlags';
import { userStateIsRehydrated } from '@/core/state/app';
import type { AnyAction, State } from '@/core/types';
import { trackScreen } from '@/platform/trackEvent';
import { registerTestModules } from '@/testing/testModules';
import { adjustInitialRouteName, changeRouteName, navigationSlice } from '../state/navigation';
import { navigationSaga } from './navigation';

jest.mock('@/platform/trackEvent', () => ({ trackScreen: jest.fn() }));

/** Runs the saga against the navigation slice and records each change. */
function start(state: State = {}) {
  const changes: string[] = [];
  const channel = stdChannel();
  const current = { ...state, navigation: navigationSlice.initialState };
  const dispatch = (action: AnyAction) => {
    const { navigation } = current;
    current.navigation = navigationSlice.reducer(navigation, action);
    if (current.navigation !== navigation) {
      const { moduleName, routeName } = current.navigation.data;
      changes.push(`${moduleName || '-'} ${routeName}`);
    }
    channel.put(action);
  };
  runSaga({ channel, dispatch, getState: () => current }, navigationSaga);
  return { changes, current, dispatch };
}

test('changes the route, then the module, each only if it differs', () => {
  const { changes, dispatch } = start();
  for (const routeName of ['objects/main', 'objects/details', 'objects/details', 'map/main']) {
    dispatch(changeRouteName(routeName));
  }
  expect(changes).toEqual([
    '- objects/main',
    'objects objects/main',
    'objects objects/details',
    'objects map/main',
    'map map/main',
  ]);
  expect(jest.mocked(trackScreen).mock.calls).toEqual([
    ['objects/main', 'objects/details'],
    ['objects/details', 'map/main'],
  ]);
});

test('the initial route is set once the module order and the permissions are known', () => {
  registerTestModules(['map', 'settings']);
  const { changes, current, dispatch } = start();
  dispatch(adjustInitialRouteName());
  Object.assign(current, { app: { data: { isUserStateRehydrated: true } } });
  dispatch(userStateIsRehydrated());
  expect(changes).toEqual([]);
  Object.assign(current, { controlFlags: { data: { controlFlags: ['map'] }, requestKey: '' } });
  dispatch({ type: receiveControlFlags.type });
  expect(changes).toEqual(['- map', 'map map']);
});
