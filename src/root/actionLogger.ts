import { isAction, type Middleware } from 'redux';
import { logger } from '@/core/logger';
import type { State } from '@/core/types';

/** Logs each action with the time it took and the slices it changed. */
export const actionLogger: Middleware<object, State> = (store) => (next) => (action) => {
  if (!logger.isActive() || !isAction(action)) return next(action);
  const before = store.getState();
  const start = performance.now();
  const result = next(action);
  const after = store.getState();
  const changed = Object.keys(after).filter((name) => after[name] !== before[name]);
  logger.info(`${action.type} ${Math.round(performance.now() - start)} ms`, { action, changed });
  return result;
};
