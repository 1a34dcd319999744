import { isDevelopment } from './config';
import { isArray } from './lists';

export type LogLevel = 'log' | 'info' | 'warn' | 'error';

/** Receives log entries with secrets already redacted. */
export type LogSink = (level: LogLevel, parts: readonly unknown[]) => void;

const SECRETS =
  /^(password|.*token|authorization|client_?secret|.*api_?key|key|lastLoginPassword|credentials)$/i;
const MAX_ENTRIES = 20;
const MAX_DEPTH = 6;

/**
 * Redacts secrets at any depth and replaces large arrays and objects by their size, so that logging
 * a fleet response stays cheap.
 */
export function toLoggable(value: unknown, depth = 0): unknown {
  if (typeof value !== 'object' || value === null || value instanceof Error) return value;
  if (isArray(value)) {
    return value.length > MAX_ENTRIES
      ? `[${value.length} entries]`
      : value.map((item) => toLoggable(item, depth + 1));
  }
  if (Object.getPrototypeOf(value) !== Object.prototype) return `[${value.constructor?.name}]`;
  const entries = Object.entries(value);
  if (entries.length > MAX_ENTRIES * 2 || depth >= MAX_DEPTH) return `{${entries.length} fields}`;
  return Object.fromEntries(
    entries.map(([key, field]) => [
      key,
      SECRETS.test(key) && field ? '***' : toLoggable(field, depth + 1),
    ]),
  );
}

const sinks = new Set<LogSink>();

/** Returns a function that removes the sink. */
export function addLogSink(sink: LogSink): () => void {
  sinks.add(sink);
  return () => sinks.delete(sink);
}

if (isDevelopment()) {
  addLogSink((level, parts) => console[level](...parts));
}

const write =
  (level: LogLevel) =>
  (...parts: readonly unknown[]): void => {
    if (sinks.size === 0) return;
    const loggable = parts.map((part) => toLoggable(part));
    for (const sink of sinks) sink(level, loggable);
  };

export const logger = {
  log: write('log'),
  info: write('info'),
  warn: write('warn'),
  error: write('error'),
  /** Whether any sink is registered. Check it before building an expensive message. */
  isActive: (): boolean => sinks.size > 0,
};
