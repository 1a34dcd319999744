import { logger } from '@/core/logger';
import type { Save } from './sharedSession';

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

/** Identifies the session that this tab belongs to, which another tab may have replaced. */
export const getSessionId = () => sessionId;

// Opened before the stored session is read, so that no change can be missed.
const channel = new BroadcastChannel('session');
channel.onmessage = () => location.reload();

export function isSessionStale(): boolean {
  const current = readSessionId();
  return current !== null && current !== sessionId;
}

function stopOtherTabs(): void {
  try {
    localStorage.setItem(SESSION_ID, String(Math.random()));
  } catch (error) {
    logger.warn('Session: Other tabs can write until they reload', error);
  }
  sessionId = readSessionId();
}

function saveWithLock(mode: LockMode, save: Save): Promise<unknown> {
  const saveUnlessStale = async () => {
    if (!isSessionStale()) await save();
  };
  // Pages on plain HTTP have no locks.
  return navigator.locks?.request(SESSION_ID, { mode }, saveUnlessStale) ?? saveUnlessStale();
}

export const saveInSession = (save: Save): Promise<unknown> => saveWithLock('shared', save);

/**
 * Waits for the other tabs' writes in progress, which would otherwise bring the old session back.
 * Then calls `save`, and reloads those tabs into the new session.
 */
export const changeSession = (save: Save): Promise<unknown> =>
  saveWithLock('exclusive', async () => {
    stopOtherTabs();
    await save();
    // A tab that opened in the meantime has read the old session.
    stopOtherTabs();
    channel.postMessage('changed');
  });
