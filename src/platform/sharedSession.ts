export type Save = () => Promise<unknown>;

/** Calls `save`, unless another instance of the app has signed in or out. A phone has only one. */
export const saveInSession = (save: Save): Promise<unknown> => save();

/** Persists a sign-in or sign-out by calling `save`. */
export const changeSession = (save: Save): Promise<unknown> => save();
