/** The AdBlue level, in percent of the tank, below which a warning is shown. */
export const ADBLUE_LOW_THRESHOLD = 10;
