import { isIos } from '../device';

// Not in `buildSettings`, which would put the keys into the web build.
const hasGoogleKey = Boolean(
  isIos()
    ? process.env.EXPO_PUBLIC_GOOGLE_MAPS_KEY_IOS
    : process.env.EXPO_PUBLIC_GOOGLE_MAPS_KEY_ANDROID,
);

/** What this build can show. On Android, Google's engine also draws our tiles and needs its key. */
export const MAP_ENGINES = { apple: isIos(), google: hasGoogleKey, tiles: isIos() || hasGoogleKey };
