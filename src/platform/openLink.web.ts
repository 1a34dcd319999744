import { Linking } from 'react-native';
import { getModel } from './device';

/**
 * Opens a new tab, except for e-mail links in Firefox, where a mail app would leave that tab behind,
 * empty. A hidden frame leaves nothing behind, and Firefox opens webmail in a new tab all the same.
 */
export async function openLink(url: string): Promise<void> {
  if (getModel() !== 'Firefox' || !url.startsWith('mailto:')) return Linking.openURL(url);
  const frame = document.createElement('iframe');
  frame.hidden = true;
  frame.src = url;
  document.body.append(frame);
  setTimeout(() => frame.remove(), 1000);
}
