import { WebView } from 'react-native-webview';
import { getStreetViewUrl, type StreetViewPanoramaProps } from './streetViewUrl';

/** The maps service only serves its panorama inside an iframe. */
const getFrame = (url: string): string =>
  `<meta name="viewport" content="width=device-width"><body style="margin:0"><iframe allowfullscreen style="border:0;height:100vh;width:100vw" src="${url.replaceAll('&', '&amp;')}"></iframe>`;

export const StreetViewPanorama = (props: StreetViewPanoramaProps) => (
  <WebView onLoad={props.onLoad} source={{ html: getFrame(getStreetViewUrl(props)) }} />
);
