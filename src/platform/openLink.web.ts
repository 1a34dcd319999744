import { Linking } from 'react-native';

/** The mail app opens outside the browser, and Firefox would leave an empty tab behind. */
export async function openLink(url: string): Promise<void> {
  if (url.startsWith('mailto:')) location.assign(url);
  else await Linking.openURL(url);
}
