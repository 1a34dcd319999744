export const MAP_ENGINES = { apple: false, google: false, tiles: true };
