import { call, delay, put, race, type SagaGenerator, select, take } from 'typed-redux-saga';
import { logger } from '@/core/logger';
import { resetAppState, selectAppNetworkIsConnected } from '@/core/state/app';
import { showToast } from '@/core/state/toast';
import type { State } from '@/core/types';
import { NotSentError } from '../model/errors';
import { createSelectWrites, writeEnded, writeQueued } from '../state/writes';

export interface Write<Value> {
  readonly resourceName: string;
  /** Each record has its own queue. */
  readonly id: string;
  readonly value: Value;
  /** Throws unless the service accepted the value. Returns the current value if the response has it. */
  readonly send: (value: Value) => SagaGenerator<Value | undefined>;
  /** Refetches the record and returns its current value, or `undefined` if that is unknown. */
  readonly read: (value: Value) => SagaGenerator<Value | undefined>;
}

interface Outcome<Value> {
  readonly reported?: Value;
  readonly error?: unknown;
}

function* sendOnceSaga<Value>({ send }: Write<Value>, value: Value): SagaGenerator<Outcome<Value>> {
  try {
    // Fail at once when offline: a retry could take effect when the user no longer expects it.
    if (!(yield* select(selectAppNetworkIsConnected))) throw new NotSentError('No network');
    return { reported: yield* send(value) };
  } catch (error) {
    logger.warn(error);
    return { error };
  }
}

/** Limits how long the user waits for the outcome of a write if the service does not respond. */
const READ_TIMEOUT = 6000;

function* readWithTimeoutSaga<Value>({ read }: Write<Value>, value: Value) {
  const { current } = yield* race({ timeout: delay(READ_TIMEOUT), current: call(read, value) });
  return current;
}

/** A vehicle takes a moment to apply a write that the service has accepted, so the record is polled. */
const APPLY_TIMEOUT = 10_000;
const READ_INTERVAL = 2000;

function* readUntilAppliedSaga<Value>({ read }: Write<Value>, value: Value) {
  while ((yield* read(value)) !== value) yield* delay(READ_INTERVAL);
  return true;
}

/** Returns whether the record came to show the accepted value before the user requested another. */
function* awaitEffectSaga<Value>(write: Write<Value>, value: Value) {
  const isOtherValue = (action: { type: string }): boolean =>
    writeQueued.match(action) &&
    action.resourceName === write.resourceName &&
    action.id === write.id &&
    action.value !== value;
  const { isApplied = false } = yield* race({
    isApplied: call(readUntilAppliedSaga<Value>, write, value),
    superseded: take(isOtherValue),
    timeout: delay(APPLY_TIMEOUT),
  });
  return isApplied;
}

/** The message to show; `undefined` if the write took effect, even if its response was lost. */
function* findFailureSaga<Value>(
  write: Write<Value>,
  value: Value,
  { reported, error }: Outcome<Value>,
) {
  if (error instanceof NotSentError) return 'cvl_no-internet-connection';
  if (error === undefined && reported === undefined) {
    return (yield* awaitEffectSaga(write, value)) ? undefined : 'app_change_unconfirmed';
  }
  const current = reported ?? (yield* readWithTimeoutSaga(write, value));
  return current === value ? undefined : 'cvl_an_error_occurred';
}

function* drainQueueSaga<Value>(write: Write<Value>) {
  const { id, resourceName } = write;
  const selectWrites = createSelectWrites<Value>(resourceName);
  const selectIsLast = (state: State) => selectWrites(state)[id]?.next === undefined;
  while (true) {
    const pending = (yield* select(selectWrites))[id];
    if (!pending) return;
    const outcome = yield* sendOnceSaga(write, pending.sent);
    if (yield* select(selectIsLast)) {
      const failure = yield* findFailureSaga(write, pending.sent, outcome);
      // The failure of a superseded write is not worth reporting.
      if (failure && (yield* select(selectIsLast))) yield* put(showToast(failure));
    }
    yield* put(writeEnded(resourceName, id));
  }
}

/**
 * Writes one value of one record. Writes to a record are sent one at a time, and a waiting value is
 * replaced by a later one. The `writes` slice holds the pending value until the record shows the
 * service's state again. A failure shows a toast.
 */
export function* writeSaga<Value>(write: Write<Value>): SagaGenerator<void> {
  const { id, resourceName, value } = write;
  const isInProgress = id in (yield* select(createSelectWrites(resourceName)));
  yield* put(writeQueued(resourceName, id, value));
  if (!isInProgress) yield* race([call(drainQueueSaga, write), take(resetAppState.match)]);
}
