import { Linking } from 'react-native';
import { getModel } from './device';

/**
 * A new tab, except for e-mails in Firefox: a mail app would leave the tab behind, empty. From a hidden
 * frame, a mail app opens without one, and webmail still opens in a new tab.
 */
export async function openLink(url: string): Promise<void> {
  if (getModel() !== 'Firefox' || !url.startsWith('mailto:')) return Linking.openURL(url);
  const frame = document.createElement('iframe');
  frame.hidden = true;
  frame.src = url;
  document.body.append(frame);
  setTimeout(() => frame.remove(), 1000);
}
