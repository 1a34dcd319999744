/** What the frame of a dialog takes on to be read out first; a device does so by itself. */
export const dialogFocus: object = {};
