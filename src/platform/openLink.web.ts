import { Linking } from 'react-native';
import { getModel } from './device';

/**
 * The mail app opens outside the browser, and Firefox would leave an empty tab behind. Elsewhere a new
 * tab is better: a webmail page would replace the app, and the browser would ask about unsaved changes.
 */
export async function openLink(url: string): Promise<void> {
  if (getModel() === 'Firefox' && url.startsWith('mailto:')) location.assign(url);
  else await Linking.openURL(url);
}
