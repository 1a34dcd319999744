import type { Task } from 'redux-saga';
import { cancel, delay, fork, put, race, select, take } from 'typed-redux-saga';
import { matchAny } from '@/core/defineAction';
import { logger } from '@/core/logger';
import { createActions, createActionTypes } from '@/core/resource/actions';
import { type ResourceState, STATE_FETCH_STATES } from '@/core/resource/resourceState';
import { startPollSchedule, stopPollSchedule } from '@/core/state/app';
import type { State } from '@/core/types';
import { moduleNameChanged, routeNameChanged } from '@/navigation/state/navigation';
import { REQUEST_TIMEOUT } from '@/server/model/http';
import { type PollSchedule, selectPollSchedules } from '../state/pollSchedules';

/** New attempts begin until the time is up, and the last one has as much time again. */
const LONGEST_REQUEST = 2 * REQUEST_TIMEOUT;

const { FETCHING, REFRESHING } = STATE_FETCH_STATES;

/** Asks for one resource until it is cancelled, whatever becomes of the single request. */
function* tickSaga({ resourceName, milliseconds }: PollSchedule) {
  const types = createActionTypes({ resourceName });
  const { scheduleAction } = createActions({ resourceName });
  const outcomes = [
    types.actionTypeReceive,
    types.actionTypeNotModified,
    types.actionTypeError,
    types.actionTypeCancelled,
  ];
  const slice = (yield* select((state: State) => state[resourceName])) as ResourceState | undefined;
  // The app asks for much when it starts or returns: that counts as the first time.
  if (slice?.fetchState !== FETCHING && slice?.fetchState !== REFRESHING) {
    yield* delay(Math.max(0, milliseconds - (Date.now() - (slice?.lastFetched ?? 0))));
    yield* put(scheduleAction());
  }
  while (true) {
    logger.log(`Ticker: Running ticker for ${resourceName}`);
    // Asking again would cancel a slow answer. Without a right to the resource none comes at all.
    yield* race({ outcome: take(outcomes), pause: delay(LONGEST_REQUEST) });
    yield* delay(milliseconds);
    yield* put(scheduleAction());
  }
}

/** Runs one ticker for each resource that the current screen or module wants polled. */
export function* pollSaga() {
  const tickers = new Map<PollSchedule, Task>();
  while (true) {
    const { type } = yield* take(
      matchAny(startPollSchedule, stopPollSchedule, routeNameChanged, moduleNameChanged),
    );
    const isStopping = type === stopPollSchedule.type;
    const wanted = new Set(isStopping ? [] : yield* select(selectPollSchedules));
    for (const [schedule, ticker] of tickers) {
      if (wanted.has(schedule)) continue;
      tickers.delete(schedule);
      yield* cancel(ticker);
    }
    for (const schedule of wanted) {
      if (!tickers.has(schedule)) tickers.set(schedule, yield* fork(tickSaga, schedule));
    }
  }
}
