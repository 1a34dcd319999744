/** A style for a translucent backdrop over which other views are animated. */
export const ownLayer: object = {};
