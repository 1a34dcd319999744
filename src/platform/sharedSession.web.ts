import { logger } from '@/core/logger';

const SESSION_ID = 'sessionId';

// localStorage is synchronous, so a tab can check it right before a write, even if it was
// suspended and has not handled the channel's message yet.
function readSessionId(): string | null {
  try {
    return localStorage.getItem(SESSION_ID);
  } catch {
    return null;
  }
}

let sessionId = readSessionId();

// Opened before the stored session is read, so that no change can be missed.
const channel = new BroadcastChannel('session');
channel.onmessage = () => location.reload();

export function isSessionStale(): boolean {
  const current = readSessionId();
  return current !== null && current !== sessionId;
}

/** Stops the other tabs from writing, calls `save`, then reloads them into the new session. */
export async function changeSession(save: () => Promise<unknown>): Promise<void> {
  try {
    localStorage.setItem(SESSION_ID, String(Math.random()));
  } catch (error) {
    logger.warn('Session: Other tabs can write until they reload', error);
  }
  sessionId = readSessionId();
  await save();
  channel.postMessage('changed');
}
