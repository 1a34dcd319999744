import { Linking } from 'react-native';
import { logger } from '@/core/logger';
import { isValidString } from '@/core/strings';
import { openLink } from './openLink';

/** Some links come from server data, so only these schemes are opened. */
const ALLOWED_LINK = /^(https?|tel|mailto|geo|maps|applemaps):/i;

/** Opens a link in the matching app. Rejects if the URL is empty; other failures are logged. */
export async function openURL(url?: string): Promise<void> {
  if (!isValidString(url)) return Promise.reject();
  try {
    if (!ALLOWED_LINK.test(url)) throw new Error(`Not a link to open: ${url}`);
    // Not `canOpenURL` first: it rejects for links that the system can open.
    await openLink(url);
  } catch (error) {
    logger.warn('Links: Opening failed', error);
  }
}

/** Opens the app's page in the system settings. Not available in browsers. */
export const openSettings = async (): Promise<void> => Linking.openSettings();
