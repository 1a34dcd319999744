import { settings } from '@/core/settings';
import { isIos } from '../device';

const hasGoogleKey = Boolean(isIos() ? settings.googleMapsKeyIos : settings.googleMapsKeyAndroid);

/** What this build can show. On Android, Google's engine also draws our tiles and needs its key. */
export const MAP_ENGINES = { apple: isIos(), google: hasGoogleKey, tiles: isIos() || hasGoogleKey };
