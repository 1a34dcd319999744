import type { Middleware } from 'redux';
import { logger } from '@/core/logger';
import type { AnyAction, State } from '@/core/types';

/** Logs each action with the time it took and the slices it changed. */
export const actionLogger: Middleware<object, State> = (store) => (next) => (action) => {
  if (!logger.isActive()) return next(action);
  const before = store.getState();
  const start = performance.now();
  const result = next(action);
  const after = store.getState();
  const changed = Object.keys(after).filter((name) => after[name] !== before[name]);
  const { type } = action as AnyAction;
  logger.info(`${type} ${Math.round(performance.now() - start)} ms`, { action, changed });
  return result;
};
