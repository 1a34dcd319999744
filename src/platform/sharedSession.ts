export type Save = () => Promise<unknown>;

/** Whether another instance of the app has signed in or out since this one started. Never on a phone. */
export const isSessionStale = (): boolean => false;

/** Calls `save` unless the session is stale, and delays any sign-in or sign-out until it is done. */
export const saveInSession = (save: Save): Promise<unknown> => save();

/** Persists a sign-in or sign-out by calling `save`. */
export const changeSession = (save: Save): Promise<unknown> => save();
