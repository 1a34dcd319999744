import { selectControlFlags, selectControlFlagsAreKnown } from '@/account/state/controlFlags';
import { selectSettings } from '@/account/state/settings';
import { type ResourceState, STATE_FETCH_STATES } from '@/core/resource/resourceState';
import { selectIsUserStateRehydrated } from '@/core/state/app';
import type { State } from '@/core/types';
import { selectIntlIsConfigured } from '@/intl/state/intl';

/** Loads what every signed-in screen builds on. */
export const BOOTSTRAP_SAGA = 'app/BOOTSTRAP_SAGA';

export const bootstrap = () => ({ type: BOOTSTRAP_SAGA });

/** Neither an answer nor a failure has come, in this run or an earlier one. */
const isAwaited = ({ fetchState, isInitialState, lastFetched }: ResourceState<unknown>): boolean =>
  isInitialState || (lastFetched === null && fetchState === STATE_FETCH_STATES.FETCHING);

/**
 * Whether the first screen has to wait. What the device kept of the last run is enough to begin
 * with: nobody waits for a network that may not be there.
 */
export const selectIsBootstrapping = (state: State): boolean =>
  !selectIsUserStateRehydrated(state) ||
  !selectIntlIsConfigured(state) ||
  isAwaited(selectControlFlags(state)) ||
  (selectControlFlagsAreKnown(state) && isAwaited(selectSettings(state)));
