import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { legacy_createStore } from 'redux';
import { addressesResource } from '@/addresses/state/addresses';
import type { AnyAction } from '@/core/types';
import { driversResource, requestDrivers } from '@/drivers/state/drivers';
import { moduleNameChanged, navigationSlice } from '@/navigation/state/navigation';
import { setIsFocused } from '@/testing/mocks/reactNavigation';
import { createFeatureStore } from '@/testing/testFeature';
import { createResponse } from '@/testing/testService';
import { activeCouplingsResource } from '../state/activeCouplings';
import { objectsResource, refreshObjects, requestObjects } from '../state/objects';
import { requestObjectTireIssues } from '../state/objectTireIssues';
import { useObjectsData } from './useObjectsData';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  ...jest.requireActual('@/testing/mocks/reactNavigation'),
}));

const MINUTE = 60_000;

async function renderScreen(controlFlags: readonly string[] = []) {
  const state = { controlFlags: { data: { controlFlags } } };
  let types: string[] = [];
  const store = legacy_createStore((_: unknown, { type }: AnyAction) => {
    types.push(type);
    return state;
  });
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={store}>{children}</Provider>
  );
  const dispatchedBy = async (step: () => unknown) => {
    types = [];
    await step();
    return types;
  };
  setIsFocused(false);
  const screen = await renderHook(() => useObjectsData(), { wrapper });
  const focus = async (isFocused: boolean) => {
    setIsFocused(isFocused);
    await screen.rerender(undefined);
  };
  const hide = () => focus(false);
  const open = async () => {
    await hide();
    await focus(true);
  };
  return { ...screen, dispatchedBy, hide, open };
}

const wait = (minutes: number) => () =>
  act(async () => void jest.advanceTimersByTime(minutes * MINUTE));

beforeEach(() => jest.useFakeTimers());

test('loads on first focus, then refreshes at most every ten minutes while visible', async () => {
  const { dispatchedBy, hide, open, unmount } = await renderScreen();
  expect(await dispatchedBy(open)).toContain(requestObjects().type);

  expect(await dispatchedBy(open)).toEqual([]);
  expect(await dispatchedBy(wait(9))).toEqual([]);
  const refreshed = await dispatchedBy(wait(1));
  expect(refreshed).toContain(refreshObjects().type);
  expect(refreshed).not.toContain(requestObjects().type);

  await open();
  await hide();
  expect(await dispatchedBy(wait(9))).toEqual([]);
  expect(await dispatchedBy(open)).toEqual([]);
  await hide();
  expect(await dispatchedBy(wait(20))).toEqual([]);
  expect(await dispatchedBy(open)).toContain(refreshObjects().type);

  await dispatchedBy(open);
  await unmount();
  expect(await dispatchedBy(wait(20))).toEqual([]);
});

test.each([
  [true, ['viewTpmsData', 'viewTireData']],
  [false, []],
])('loading and manual refresh include tyre issues: %s with %j', async (isIncluded, flags) => {
  const { dispatchedBy, open, result } = await renderScreen(flags);
  const loaded = await dispatchedBy(open);
  expect(loaded.includes(requestObjectTireIssues().type)).toBe(isIncluded);

  const refreshed = await dispatchedBy(result.current);
  expect(refreshed).toContain(requestDrivers().type);
  expect(refreshed.includes(requestObjectTireIssues().type)).toBe(isIncluded);
});

test.each([
  { when: 'nothing is loading', earlier: [] },
  {
    when: 'the start-up is loading two',
    earlier: [addressesResource.request(), activeCouplingsResource.refresh()],
  },
  { when: 'another tab is loading the fleet', earlier: [objectsResource.request()] },
  { when: 'a poll is loading one', earlier: [driversResource.schedule()] },
  { when: 'a poll has loaded one', earlier: [driversResource.schedule()], responds: true },
])('resources are fetched once if $when', async ({ earlier, responds }) => {
  const service = jest.fn(async (_url: string) =>
    responds ? createResponse({ body: [] }) : new Promise<Response>(() => undefined),
  );
  global.fetch = service as typeof fetch;
  const resources = [activeCouplingsResource, addressesResource, driversResource, objectsResource];
  const store = createFeatureStore([navigationSlice, ...resources]);
  for (const action of [moduleNameChanged('map'), ...earlier]) store.dispatch(action);
  await jest.advanceTimersByTimeAsync(0);
  expect(driversResource.selectIsKnown(store.getState())).toBe(Boolean(responds));

  setIsFocused(true);
  await renderHook(() => useObjectsData(), {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });
  await jest.advanceTimersByTimeAsync(0);

  const paths = service.mock.calls.map(([url]) => new URL(url).pathname);
  expect(paths.sort()).toEqual([
    '/api/activeCouplings',
    '/api/addresses',
    '/api/drivers',
    '/api/objects',
  ]);
});
