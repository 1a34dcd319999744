import { Linking } from 'react-native';
import { logger } from '@/core/logger';
import { isValidString } from '@/core/strings';

/** Some links come from the service's records: none may start anything but these. */
const ALLOWED_LINK = /^(https?|tel|mailto|geo|maps|applemaps):/i;

/** Opens a link in the app that the device has for it. Anything but a link is refused at once. */
export async function openURL(url?: string): Promise<void> {
  if (!isValidString(url)) return Promise.reject();
  try {
    if (!ALLOWED_LINK.test(url)) throw new Error(`Not a link to open: ${url}`);
    // The answer does not count: some systems deny knowing an app that then opens.
    await Linking.canOpenURL(url);
    await Linking.openURL(url);
  } catch (error) {
    logger.warn('Links: Opening failed', error);
  }
}

/** The system's settings of this app; the browser has no such page. */
export const openSettings = (): Promise<void> => Linking.openSettings();
