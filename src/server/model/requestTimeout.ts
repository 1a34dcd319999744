/** How long the server may stay silent: until it responds, and then between two chunks. */
export const REQUEST_TIMEOUT = 30_000;
/**
 * For a whole body, where the platform does not report the chunks, and for a read that waits for a
 * connection.
 */
const LONG_TIMEOUT = 300_000;

let requestCount = 0;
/** The numbers of the requests whose responses are arriving from the service. */
const downloads = new Set<number>();
/** Restarts the timeout of a read that has no response yet, by the number of its request. */
const waitingReads = new Map<number, () => void>();

interface RequestTimeoutOptions {
  readonly isRead: boolean;
  readonly isThirdParty: boolean;
  readonly onTimeout: () => void;
}

/** Starts the timeout of a request that is about to be sent. Call `stop` when the request ends. */
export function startRequestTimeout({ isRead, isThirdParty, onTimeout }: RequestTimeoutOptions) {
  requestCount += 1;
  const requestNumber = requestCount;
  const start = Date.now();
  let hasExpired = false;
  let timer: ReturnType<typeof setTimeout> | undefined;

  const setTimer = (timeout: number) => {
    clearTimeout(timer);
    timer = setTimeout(() => {
      const isQueued =
        waitingReads.has(requestNumber) && [...downloads].some((number) => number < requestNumber);
      if (isQueued && Date.now() - start < LONG_TIMEOUT) return restart();
      hasExpired = true;
      onTimeout();
    }, timeout);
  };
  const restart = () => setTimer(REQUEST_TIMEOUT);
  restart();
  // Earlier downloads can hold every connection that the platform opens to one host. Only reads wait
  // for their turn: a form should not show "sending" for minutes.
  if (isRead && !isThirdParty) waitingReads.set(requestNumber, restart);

  return {
    hasExpired: () => hasExpired,
    /** Call it once the response's status is known. The timeout runs on. */
    responseStarted() {
      waitingReads.delete(requestNumber);
      if (!isThirdParty) downloads.add(requestNumber);
    },
    /**
     * Allows minutes for the body. Call it for successful responses only: an error response whose
     * body never ends must not block a save for that long.
     */
    extend: () => setTimer(LONG_TIMEOUT),
    /** Call it before waiting for each chunk of the body. */
    restart,
    stop() {
      clearTimeout(timer);
      waitingReads.delete(requestNumber);
      if (!downloads.delete(requestNumber)) return;
      for (const [number, restartRead] of waitingReads) if (number > requestNumber) restartRead();
    },
  };
}
