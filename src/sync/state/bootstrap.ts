import { selectControlFlags, selectControlFlagsAreKnown } from '@/account/state/controlFlags';
import { selectSettings } from '@/account/state/settings';
import { defineAction } from '@/core/defineAction';
import { type ResourceState, STATE_FETCH_STATES } from '@/core/resource/resourceState';
import { selectIsUserStateRehydrated } from '@/core/state/app';
import type { State } from '@/core/types';
import { selectIntlIsConfigured } from '@/intl/state/intl';

/** Loads what every signed-in screen depends on. */
export const bootstrap = defineAction('app/BOOTSTRAP_SAGA');
/** For features with start-up work of their own. The user's cached state is back by now. */
export const bootstrapRequestsSent = defineAction('app/BOOTSTRAP_REQUESTS_SENT');

/** Neither a response nor a failure has arrived, in this run or an earlier one. */
const isAwaited = ({ fetchState, isInitialState, lastFetched }: ResourceState<unknown>): boolean =>
  isInitialState || (lastFetched === null && fetchState === STATE_FETCH_STATES.FETCHING);

/** Whether the first screen has to wait. Cached data is enough, because the network may be down. */
export const selectIsBootstrapping = (state: State): boolean =>
  !selectIsUserStateRehydrated(state) ||
  !selectIntlIsConfigured(state) ||
  isAwaited(selectControlFlags(state)) ||
  (selectControlFlagsAreKnown(state) && isAwaited(selectSettings(state)));
