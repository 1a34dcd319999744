import { reloadAppAsync } from 'expo';

/** Starts the app from scratch, as if it had been closed. */
export const restartApp = (): Promise<void> => reloadAppAsync('Asked for by the user');
