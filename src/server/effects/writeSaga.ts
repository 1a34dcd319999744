import { call, delay, put, race, type SagaGenerator, select, take } from 'typed-redux-saga';
import { logger } from '@/core/logger';
import { resetAppState, selectAppNetworkIsConnected } from '@/core/state/app';
import { showToast } from '@/core/state/toast';
import type { State } from '@/core/types';
import { NotSentError } from '../model/errors';
import { createSelectWrites, WRITE_WISHED, writeEnded, writeWished } from '../state/writes';

export interface Write<Value> {
  readonly resourceName: string;
  /** The record that is written: each has a queue of its own. */
  readonly id: string;
  readonly value: Value;
  /** Sends a value; fails unless the service took it. Gives what holds now if the answer tells it. */
  readonly send: (value: Value) => SagaGenerator<Value | undefined>;
  /** Brings the record up to date and gives what holds now; nothing when the service does not say. */
  readonly read: (value: Value) => SagaGenerator<Value | undefined>;
}

interface Outcome<Value> {
  readonly held?: Value;
  readonly error?: unknown;
}

function* sendOnceSaga<Value>({ send }: Write<Value>, value: Value): SagaGenerator<Outcome<Value>> {
  try {
    // Without a network the user is told at once: nothing must happen later, behind his back.
    if (!(yield* select(selectAppNetworkIsConnected))) throw new NotSentError('No network');
    return { held: yield* send(value) };
  } catch (error) {
    logger.warn(error);
    return { error };
  }
}

/** How long the user waits to hear what became of his wish from a service that does not answer. */
const READ_PATIENCE = 6000;

function* readSoonSaga<Value>({ read }: Write<Value>, value: Value) {
  const { present } = yield* race({ late: delay(READ_PATIENCE), present: call(read, value) });
  return present;
}

/** A vehicle takes a moment to do what the service has accepted: until then it is read again. */
const MOST_READS = 5;
const READ_PAUSE = 2000;

/** Reads what holds now, until the accepted value shows or the user wants something else. */
function* readUntilDoneSaga<Value>(write: Write<Value>, value: Value) {
  for (let count = 1; ; count += 1) {
    const present = yield* readSoonSaga(write, value);
    if (present === undefined || present === value || count === MOST_READS) return present;
    const isWish = (action: Partial<ReturnType<typeof writeWished>>): boolean =>
      action.type === WRITE_WISHED &&
      action.resourceName === write.resourceName &&
      action.id === write.id &&
      action.value !== value;
    const { wish } = yield* race({ pause: delay(READ_PAUSE), wish: take(isWish) });
    if (wish) return present;
  }
}

/** What the user has to be told; nothing when his wish came true, even if no answer said so. */
function* findFailureSaga<Value>(
  write: Write<Value>,
  value: Value,
  { held, error }: Outcome<Value>,
) {
  if (error instanceof NotSentError) return 'cvl_no-internet-connection';
  const present =
    held ??
    (yield* error === undefined ? readUntilDoneSaga(write, value) : readSoonSaga(write, value));
  return present === value ? undefined : 'cvl_an_error_occurred';
}

function* workOffSaga<Value>(write: Write<Value>) {
  const { id, resourceName } = write;
  const selectWrites = createSelectWrites<Value>(resourceName);
  const selectIsLast = (state: State) => selectWrites(state)[id]?.next === undefined;
  while (true) {
    const pending = (yield* select(selectWrites))[id];
    if (!pending) return;
    const outcome = yield* sendOnceSaga(write, pending.sent);
    if (yield* select(selectIsLast)) {
      const failure = yield* findFailureSaga(write, pending.sent, outcome);
      // The failure of a change that he no longer wants is no news to him.
      if (failure && (yield* select(selectIsLast))) yield* put(showToast(failure));
    }
    yield* put(writeEnded(resourceName, id));
  }
}

/**
 * Writes one value of one record. Its writes go out one after another, and of those that wait only
 * the newest; those of other records go their own way. Meanwhile `createSelectWish` gives the wish;
 * afterwards the record says what the service says, and a failure has been told to the user.
 */
export function* writeSaga<Value>(write: Write<Value>): SagaGenerator<void> {
  const { id, resourceName, value } = write;
  const isUnderWay = id in (yield* select(createSelectWrites(resourceName)));
  yield* put(writeWished(resourceName, id, value));
  if (!isUnderWay) yield* race([call(workOffSaga, write), take(resetAppState.match)]);
}
