import { isSessionStale } from './sharedSession';

export const restartApp = async (): Promise<void> => location.reload();

/** Asks before the page is closed or reloaded, until the returned function is called. */
export function protectInput(): () => void {
  const ask = (event: BeforeUnloadEvent) => {
    // A page whose session has ended in another tab reloads by itself.
    if (!isSessionStale()) event.preventDefault();
  };
  window.addEventListener('beforeunload', ask);
  return () => window.removeEventListener('beforeunload', ask);
}

/** Browsers apply a new time zone at once. */
export const watchTimeZone = (_restart: () => void) => (): void => {};
