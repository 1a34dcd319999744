/** Only a browser has a history that outlives the app. */
export function passEarlierEntries(_changesNothing: (path: string) => boolean): void {}
