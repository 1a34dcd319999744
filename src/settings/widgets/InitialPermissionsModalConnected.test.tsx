/*
 * Checks when the consent modal appears by rendering it over a store with a fixed state and
 * counting the elements that carry its test ID.
 */
import { render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { legacy_createStore } from 'redux';
import { CONTROL_FLAGS } from '@/account/model/controlFlags';
import { InitialPermissionsModalConnected } from './InitialPermissionsModalConnected';

/**
 * The defaults leave the route name as the deciding value. An empty `flag` still gives a list with
 * one entry, `['']`.
 */
const createState = (routeName: string, didAskForInitialPermissions = false, flag = '') => ({
  auth: { data: { accessToken: 'token' } },
  controlFlags: { data: { controlFlags: [flag] } },
  navigation: { data: { routeName } },
  settingsModule: { data: { didAskForInitialPermissions } },
});

// Each row holds the expected count, the words that complete the test title, and the state.
test.each([
  [1, 'on the first screen', createState('objects/main')],
  [0, 'while that is still loading', createState('objects')],
  [0, 'on the sign-in screen', createState('auth/main')],
  [0, 'once it has been confirmed', createState('objects/main', true)],
  [0, 'for a lite account', createState('objects/main', false, CONTROL_FLAGS.LITE)],
])('the first-run consent modal is rendered %i times %s', async (count, _, state) => {
  await render(
    <Provider store={legacy_createStore(() => state)}>
      <InitialPermissionsModalConnected />
    </Provider>,
  );
  // `queryAllByTestId` returns an empty array instead of throwing, which the rows expecting 0 rely
  // on.
  expect(screen.queryAllByTestId('initial-permission-modal')).toHaveLength(count);
});
