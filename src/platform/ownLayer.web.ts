/** On a shared layer, Chromium paints the backdrop twice behind the animated views. */
export const ownLayer: object = { willChange: 'opacity' };
