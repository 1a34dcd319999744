// Runs the whole app with the Android and the iOS files against the demo service (see
// jest.config.js). Screens are found in what is rendered, so new ones are covered automatically.
import { spawn } from 'node:child_process';
import { createInterface } from 'node:readline';
import { format } from 'node:util';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Dimensions } from 'react-native';
import { findLayoutFaults, WINDOW } from '@/testing/phoneLayout';

const TAB_BAR_BUTTON = /tab-bar-button-[a-z]+$/i;
const MORE_ENTRY = /more-navigation-list-item-(?!feedback|logout)[a-z]+$/i;
const WAIT = { timeout: 30_000 };
const LAYOUT = { nativeEvent: { layout: { ...WINDOW, x: 0, y: 0 } } };

/** The first comes from libraries, in development only; the second from running on real time. */
const IGNORED_ERRORS = /findNodeHandle is deprecated in StrictMode|not wrapped in act/;

const service = spawn(process.execPath, ['service/main.ts', '--port', '0', '--still']);
const errors: string[] = [];
const laidOut = new WeakSet<object>();
let pendingRequests = 0;

beforeAll(async () => {
  Dimensions.set({ screen: WINDOW, window: WINDOW });

  for await (const line of createInterface(service.stdout)) {
    const url = /http\S+/.exec(line)?.[0];
    if (!url) continue;
    Object.assign(process.env, {
      EXPO_PUBLIC_ENVIRONMENT: 'TEST',
      // Without a key, Android shows no maps.
      EXPO_PUBLIC_GOOGLE_MAPS_KEY_ANDROID: 'key',
      EXPO_PUBLIC_MAP_SERVICE_URL: url,
      EXPO_PUBLIC_SERVERS: JSON.stringify({ prod: { auth: url, betapi: url, keycloak: url } }),
      EXPO_PUBLIC_STREET_VIEW_URL: url,
    });
    break;
  }

  jest.spyOn(console, 'error').mockImplementation((...parts) => {
    const message = format(...parts);
    if (!IGNORED_ERRORS.test(message)) errors.push(message);
  });
  jest.spyOn(console, 'warn').mockImplementation((...parts) => {
    const message = format(...parts);
    if (/only available on/.test(message)) errors.push(message);
  });

  const { fetch } = globalThis;
  globalThis.fetch = (...args: Parameters<typeof fetch>) => {
    pendingRequests += 1;
    return fetch(...args).finally(() => {
      pendingRequests -= 1;
    });
  };
});

afterAll(() => {
  service.kill();
});

/** On Android, test IDs start with the package name. */
const byId = (id: string) => new RegExp(`(^|/)${id}$`);
const listIds = (pattern: RegExp): string[] =>
  screen.getAllByTestId(pattern).map(({ props }) => props.testID);

/** Waits for a screen's code and data, and fails on any error so far and on a broken layout. */
async function settle(step: string) {
  const deadline = Date.now() + WAIT.timeout;
  let isLoading = true;
  while (isLoading && errors.length === 0 && Date.now() < deadline) {
    await act(() => new Promise((resolve) => setTimeout(resolve, 200)));
    // The test renderer does no layout, and some content waits for its size.
    const views = screen.container.queryAll((view) => view.props.onLayout && !laidOut.has(view));
    for (const view of views) laidOut.add(view);
    await act(async () => {
      for (const view of views) view.props.onLayout?.({ ...LAYOUT, persist: () => {} });
    });
    const spinners = screen.queryAllByTestId(byId('loading-screen'));
    isLoading = pendingRequests + spinners.length > 0;
  }
  expect({ errors, step }).toEqual({ errors: [], step });
  expect({ isLoading, step }).toEqual({ isLoading: false, step });
  const layoutFaults = await findLayoutFaults(screen.container);
  expect({ layoutFaults, step }).toEqual({ layoutFaults: [], step });
}

/** Phones ask the innermost native screen that has a style. */
function getStatusBarStyle(): unknown {
  const isShown = ({ parent, props }: typeof screen.container): boolean =>
    props.activityState !== 0 && (!parent || isShown(parent));
  const views = screen.container.queryAll((view) => view.props.statusBarStyle && isShown(view));
  return views.at(-1)?.props.statusBarStyle;
}

async function press(id: string) {
  const [element] = await screen.findAllByTestId(byId(id), {}, WAIT);
  if (element) await fireEvent.press(element);
  await settle(id);
}

test('signs in, opens every tab, "More" entry and vehicle details tab, and signs out', async () => {
  // Imported late, because the app reads the service's address when it loads.
  const { App } = await import('./App');
  const { navigationService } = await import('@/navigation/model/navigationService');
  const goTo = async (module: 'map' | 'more' | 'objects') => {
    await act(async () => navigationService.navigateToMain(module));
    await settle(module);
  };

  await render(<App />);
  await settle('start');
  const credentials = { 'account-name': 'demo', password: 'demo', username: 'anna' };
  for (const [field, text] of Object.entries(credentials)) {
    await fireEvent.changeText(screen.getByTestId(byId(`input_login_${field}`)), text);
  }
  await press('switch-toggle-button-terms-and-conditions');
  await screen.findByTestId(byId('button-continue-is-enabled'), {}, WAIT);
  await press('button-continue');
  await press('initial-permission_okay-button');

  for (const id of listIds(TAB_BAR_BUTTON)) {
    await press(id);
    // The map is light up to the top edge, and the other screens have a dark header.
    expect([id, getStatusBarStyle()]).toEqual([id, id.endsWith('map') ? 'dark' : 'light']);
  }

  await goTo('more');
  for (const id of listIds(MORE_ENTRY)) {
    await press(id);
    await goTo('more');
  }

  await goTo('map');
  screen.getByTestId(byId('main-map'));
  await press('search-button');
  await press('objects-list-item');
  await press('bottom-sheet-handle');
  await screen.findByTestId(byId('object-details-view'), {}, WAIT);

  await goTo('objects');
  await press('objects-list-item');
  expect(screen.getAllByTestId(byId('image-header'))).not.toEqual([]);
  const detailsTabs = screen
    .queryAllByRole('tab')
    .filter(({ props }) => !TAB_BAR_BUTTON.test(props.testID));
  for (const tab of detailsTabs) {
    await fireEvent.press(tab);
    await settle(`details tab ${tab.props.testID}`);
  }

  await goTo('more');
  await press('more-navigation-list-item-logout');
  await waitFor(() => screen.getByTestId(byId('login-screen')), WAIT);
  await settle('signed out');
}, 300_000);
