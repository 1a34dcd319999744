import type { Task } from 'redux-saga';
import { cancel, delay, fork, put, race, select, take } from 'typed-redux-saga';
import { matchAny } from '@/core/defineAction';
import { logger } from '@/core/logger';
import { matchReadEnd } from '@/core/resource/actions';
import { isInFlight } from '@/core/resource/resourceState';
import { startPollSchedule, stopPollSchedule } from '@/core/state/app';
import type { State } from '@/core/types';
import { moduleNameChanged, routeNameChanged } from '@/navigation/state/navigation';
import type { Resource } from '@/server/state/defineResource';
import { isPolled } from '../state/polls';

/** Ends the wait for a tick that sends nothing. A slower request is not disturbed by the next tick. */
const MAX_WAIT = 60_000;

/** Polls one resource until cancelled, whatever the outcome of each request. */
function* tickSaga(resource: Resource, { interval, when }: NonNullable<Resource['poll']>) {
  const awaitOutcome = () => race([take(matchReadEnd(resource)), delay(MAX_WAIT)]);

  const slice = yield* select(resource.select);
  if (!isInFlight(slice)) {
    const age = Date.now() - (slice.lastFetched ?? 0);
    // The age is negative if the device's clock has been put back.
    yield* delay(Math.min(interval, Math.max(0, interval - age)));
  }
  // A request made at start, on resume or by the opening screen counts as the first tick.
  if (isInFlight(yield* select(resource.select))) {
    yield* awaitOutcome();
    yield* delay(interval);
  }
  while (true) {
    // Refused lists are requested again by `failedReadsSaga`, ever more rarely.
    const { isForbidden } = yield* select(resource.select);
    if (!isForbidden && (!when || (yield* select(when)))) {
      logger.log(`Ticker: Running ticker for ${resource.name}`);
      yield* put(resource.schedule());
      yield* awaitOutcome();
    }
    yield* delay(interval);
  }
}

/** Runs one ticker for each resource that is polled in the current module or on the current route. */
export function* pollSaga(resources: readonly Resource[]) {
  const tickers = new Map<Resource, Task>();
  while (true) {
    const action = yield* take(
      matchAny(startPollSchedule, stopPollSchedule, routeNameChanged, moduleNameChanged),
    );
    const state: State = yield* select();
    for (const resource of resources) {
      const isWanted = !stopPollSchedule.match(action) && isPolled(state, resource);
      const ticker = tickers.get(resource);
      if (ticker && !isWanted) {
        tickers.delete(resource);
        yield* cancel(ticker);
      } else if (!ticker && isWanted && resource.poll) {
        tickers.set(resource, yield* fork(tickSaga, resource, resource.poll));
      }
    }
  }
}
