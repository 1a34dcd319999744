import { buildSettings } from '@/core/buildSettings';
import { isIos } from '../device';

const hasGoogleKey = Boolean(
  isIos() ? buildSettings.googleMapsKeyIos : buildSettings.googleMapsKeyAndroid,
);

/** What this build can show. On Android, Google's engine also draws our tiles and needs its key. */
export const MAP_ENGINES = { apple: isIos(), google: hasGoogleKey, tiles: isIos() || hasGoogleKey };
