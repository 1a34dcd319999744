import { logger } from './logger';

/** The root of all topics: who subscribes to it hears everything below it. */
export const MAIN_TOPIC = 'rovanta';

type Listener = (topic: string, data?: unknown) => void;

const listeners = new Map<string, Set<Listener>>();

/** Hears a topic and all topics below it; returns the way to end that. */
export function subscribe(topic: string, listener: Listener): () => void {
  const group = listeners.get(topic) ?? new Set();
  listeners.set(topic, group.add(listener));
  return () => group.delete(listener);
}

/** Tells the topic's listeners, then those of the topics above it, each with the full topic. */
export function publish(topic: string, data?: unknown): void {
  for (let name = topic; name; name = name.slice(0, Math.max(0, name.lastIndexOf('.')))) {
    for (const listener of [...(listeners.get(name) ?? [])]) {
      try {
        listener(topic, data);
      } catch (error) {
        logger.error(`Event bus: A listener of "${name}" failed`, error);
      }
    }
  }
}
