/** Less AdBlue than this, in percent of the tank, is worth a warning. */
export const ADBLUE_LOW_THRESHOLD = 10;
