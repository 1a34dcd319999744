/*
 * Requests what the drivers list shows, on mount and again on demand. Both paths share a load step
 * for groups, their drivers and KPIs, and for the vehicles if these are still needed. They differ
 * in the rest: mounting leaves it to requestIfNeeded whether to request the drivers, while a
 * reload requests drivers and driving times outright.
 */
import { useEffect } from 'react';
import { useStore } from 'react-redux';
import type { Store } from 'redux';
import { selectHasViewObjectControlFlag } from '@/account/state/permissions';
import { STATE_FETCH_STATES } from '@/core/resource/resourceState';
import type { State } from '@/core/types';
import { requestObjects, selectObjects } from '@/objects/state/objects';
import { selectObjectsLoadStatus } from '@/objects/state/objectsLoadStatus';
import { requestIfNeeded } from '@/sync/widgets/requestIfNeeded';
import { requestDriverGroupDrivers } from '../state/driverGroupDrivers';
import { requestDriverGroups } from '../state/driverGroups';
import { requestDriverKpis } from '../state/driverKpis';
import { driversResource, requestDrivers } from '../state/drivers';
import { requestRdt } from '../state/rdt';

const REQUESTS = [requestDriverGroupDrivers, requestDriverGroups, requestDriverKpis];

/** The rows name vehicles, which nothing has requested yet if the app opened on this tab. */
const selectNeedsObjects = (state: State): boolean =>
  selectHasViewObjectControlFlag(state) &&
  (selectObjects(state).fetchState === STATE_FETCH_STATES.IDLE ||
    selectObjectsLoadStatus(state) === 'failed');

/**
 * The state is read at the time of the call, so a reload tries again if the objects have failed
 * since mounting, but doesn't request objects that are already loaded.
 */
function load({ dispatch, getState }: Store<State>): void {
  for (const create of REQUESTS) dispatch(create());
  if (selectNeedsObjects(getState())) dispatch(requestObjects());
}

/** Loads the data of the drivers list on mount. Returns a function that loads it again. */
export function useDriversData(): () => void {
  // The store itself is used instead of a selector, so state changes don't render the component
  // again through this hook.
  const store = useStore<State>();
  useEffect(() => {
    load(store);
    requestIfNeeded(store, [driversResource]);
  }, [store]);
  // This is a new function on each render, so an effect that depends on it would run each time.
  return () => {
    load(store);
    store.dispatch(requestDrivers());
    store.dispatch(requestRdt());
  };
}
