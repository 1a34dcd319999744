/** A theme's length ("10px") or drawing size ("16") as the number that styles and icons take. */
export const px = (length: string): number => Number.parseFloat(length);
