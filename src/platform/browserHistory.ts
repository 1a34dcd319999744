/** Only a browser has a history that outlives the app. */
export function passEarlierEntries(_changesNothing: (from: string, to: string) => boolean): void {}
