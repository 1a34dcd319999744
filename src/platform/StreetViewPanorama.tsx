import { WebView } from 'react-native-webview';
import { getStreetViewUrl, type StreetViewPanoramaProps } from './streetViewUrl';

/** The service shows its page only within another one. */
const getFrame = (url: string): string =>
  `<meta name="viewport" content="width=device-width"><body style="margin:0"><iframe allowfullscreen style="border:0;height:100vh;width:100vw" src="${url.replaceAll('&', '&amp;')}"></iframe>`;

export const StreetViewPanorama = (properties: StreetViewPanoramaProps) => (
  <WebView
    onError={properties.onError}
    onLoad={properties.onSuccess}
    source={{ html: getFrame(getStreetViewUrl(properties)) }}
  />
);
