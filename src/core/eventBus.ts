import { logger } from './logger';

/** The prefix of every topic's name. */
const MAIN_TOPIC = 'rovanta';

export interface Topic<Payload> {
  readonly name: string;
  readonly listeners: Set<(payload: Payload) => void>;
}

/** `export const FIT_MAP = defineTopic<readonly Position[]>('fitMap')` */
export const defineTopic = <Payload = void>(name: string): Topic<Payload> => ({
  name: `${MAIN_TOPIC}.${name}`,
  listeners: new Set(),
});

/** Repeats every event of the other topics, for logging. */
export const ANY_TOPIC = defineTopic<{ readonly topic: string; readonly data: unknown }>('*');

/** Returns an unsubscribe function. */
export function subscribe<Payload>(
  { listeners }: Topic<Payload>,
  listener: (payload: Payload) => void,
): () => void {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

function notify<Payload>({ listeners, name }: Topic<Payload>, payload: Payload): void {
  for (const listener of [...listeners]) {
    try {
      listener(payload);
    } catch (error) {
      logger.error(`Event bus: A listener of "${name}" failed`, error);
    }
  }
}

/** Calls the listeners synchronously. One that throws does not affect the others. */
export function publish(topic: Topic<void>): void;
export function publish<Payload>(topic: Topic<Payload>, payload: NoInfer<Payload>): void;
export function publish<Payload>(topic: Topic<Payload | undefined>, payload?: Payload): void {
  notify(topic, payload);
  notify(ANY_TOPIC, { data: payload, topic: topic.name });
}
