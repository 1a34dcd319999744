/** Only browsers have a history that outlives the app. */
export function skipStaleEntries(_changesNothing: (from: string, to: string) => boolean): void {}

export const interceptBrowserBack = (_onBack: () => void) => (): void => {};
