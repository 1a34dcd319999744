/** Whether another instance of the app has signed in or out since this one started. Never on a phone. */
export const isSessionStale = (): boolean => false;

/** Persists a sign-in or sign-out by calling `save`. */
export const changeSession = (save: () => Promise<unknown>): Promise<unknown> => save();
