/** Called at the end of a gesture on a button. A device knows by itself that it was no press. */
export const ignorePress = (): void => {};
