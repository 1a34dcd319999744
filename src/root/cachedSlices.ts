import { shallowEqual } from 'react-redux';
import type { CacheScope, Slice } from '@/core/defineSlice';
import { isEmpty, mergeDeep, omit } from '@/core/records';
import { type ResourceState, STATE_FETCH_STATES } from '@/core/resource/resourceState';
import { selectAppCache } from '@/core/state/app';
import type { State } from '@/core/types';
import { selectIntlCache } from '@/intl/state/intl';
import { navigationSlice, selectNavigationIsReady } from '@/navigation/state/navigation';
import { slices } from './slices';

/** What the device keeps of a slice. Selectors are memoised: an unchanged slice is not written again. */
type CacheForm = (state: State) => unknown;

const whole =
  (name: string): CacheForm =>
  (state) =>
    state[name];

/** A restored slice never shows a fetch under way. */
const idle = (name: string): CacheForm => {
  let last: ResourceState | undefined;
  let cached: ResourceState | undefined;
  return (state) => {
    const slice = state[name] as ResourceState | undefined;
    if (slice === last) return cached;
    const isFetchStateOnly =
      last?.data === slice?.data &&
      last?.etag === slice?.etag &&
      last?.lastFetched === slice?.lastFetched &&
      last?.isInitialState === slice?.isInitialState;
    last = slice;
    // Asking and hearing "not modified" changes nothing worth writing thousands of records for.
    if (!isFetchStateOnly || !cached) {
      cached = slice && { ...slice, fetchState: STATE_FETCH_STATES.IDLE };
    }
    return cached;
  };
};

/** Returns the previous result while the stored fields are unchanged, so that nothing is rewritten. */
function createStoredSelector({ cache, name }: Slice): CacheForm {
  let lastSlice: unknown;
  let stored: unknown;
  return (state) => {
    const slice = state[name];
    if (slice === lastSlice) return stored;
    lastSlice = slice;
    const next = slice && cache?.toStored ? cache.toStored(slice) : slice;
    if (!shallowEqual(next, stored)) stored = next;
    return stored;
  };
}

const inScope = (scope: CacheScope) =>
  Object.fromEntries(
    slices
      .filter(({ cache }) => cache?.scope === scope)
      .map((slice) => [slice.name, createStoredSelector(slice)]),
  );

const each = (names: readonly string[], form: (name: string) => CacheForm) =>
  Object.fromEntries(names.map((name) => [name, form(name)]));

/** The slices of a blob in the form in which the device keeps them; the same record while none changed. */
function createCacheSelector(forms: Readonly<Record<string, CacheForm>>): (state: State) => State {
  let last: State = {};
  return (state) => {
    const entries = Object.entries(forms)
      .map(([name, form]) => [name, form(state)] as const)
      .filter(([, slice]) => slice !== undefined);
    const hasChanged =
      entries.length !== Object.keys(last).length ||
      entries.some(([name, slice]) => slice !== last[name]);
    if (hasChanged) last = Object.fromEntries(entries);
    return last;
  };
}

const COMMON_SLICES: Readonly<Record<string, CacheForm>> = {
  ...each(['pushNotificationWizard'], whole),
  ...each(['rateUs'], idle),
  intl: selectIntlCache,
  ...inScope('device'),
};

/** What belongs to the device, whoever is signed in. */
export const selectCommonStateToBeCached = createCacheSelector(COMMON_SLICES);

/** The user's own choices: filters, orders, looks. */
export const selectUserStateToBeCached = createCacheSelector({
  ...each(['driversModule', 'driversSmartFilter', 'pushNotificationSettings'], whole),
  ...each(['pushNotificationDeviceToken', 'textMessagesSmartFilter'], idle),
  ...inScope('user'),
});

/** The account's records, so that the next start has something to show at once. */
export const selectUserRestDataToBeCached = createCacheSelector({
  ...each(
    [
      'activeCouplings',
      'addresses',
      'addressesModule',
      'addressesSmartFilter',
      'addressGroups',
      'addressGroupAddresses',
      'chassis',
      'controlFlags',
      'drivers',
      'driverGroups',
      'driverGroupDrivers',
      'driverKpis',
      'me',
      'objects',
      'objectAvailabilities',
      'objectDetails',
      'objectEvents',
      'objectGroups',
      'objectGroupObjects',
      'objectImages',
      'objectMotionDetections',
      'objectTireIssues',
      'rdt',
      'settings',
      'textMessages',
      'tires',
      'trace',
      'tracks',
      'trips',
      'rovantaUsers',
    ],
    idle,
  ),
  ...inScope('account'),
});

/** What a sign-out leaves in the store: the device's part, and that the screens are ready. */
export const selectResetAppState = (state: State): State => ({
  ...Object.fromEntries(
    Object.entries(selectCommonStateToBeCached(state)).map(([name, stored]) => [
      name,
      mergeDeep(slices.find((slice) => slice.name === name)?.initialState, stored),
    ]),
  ),
  app: selectAppCache(state),
  [navigationSlice.name]: {
    ...navigationSlice.initialState,
    data: { ...navigationSlice.initialState.data, isReady: selectNavigationIsReady(state) },
  },
});

/**
 * Lays saved slices over the store. What the service has answered in this run is fresher and stays;
 * fields that a saved slice does not have keep their present value.
 */
export function rehydrate(state: State, saved: State): State {
  const restored = Object.entries(saved).flatMap(([name, savedSlice]) => {
    const current = state[name] as ResourceState | undefined;
    if (!current || isEmpty(savedSlice) || current.lastFetched) return [];
    // What is being asked for now is awaited as before.
    const slice = omit(savedSlice as ResourceState, 'fetchState');
    return [[name, { ...current, ...slice, data: { ...current.data, ...slice.data } }]];
  });
  return { ...state, ...Object.fromEntries(restored) };
}
