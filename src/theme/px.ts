/** Converts a theme length ("10px") or icon size ("16") to a number. */
export const px = (length: string): number => Number.parseFloat(length);
