import { useState } from 'react';
import { WebView } from 'react-native-webview';
import { getStreetViewUrl, type StreetViewPanoramaProps } from './streetViewUrl';

/** The maps service only serves its panorama inside an iframe. */
const getFrame = (url: string): string =>
  `<meta name="viewport" content="width=device-width"><body style="margin:0"><iframe allowfullscreen style="border:0;height:100vh;width:100vw" src="${url.replaceAll('&', '&amp;')}"></iframe>`;

/** Otherwise a page that crashes every time would be downloaded again and again. */
const MAX_RESTARTS = 5;

export function StreetViewPanorama(props: StreetViewPanoramaProps) {
  const [restarts, setRestarts] = useState(0);
  // The system may end the page's process to free memory, mostly while the app is in the background.
  // The view then stays blank, and Android cannot load anything into it.
  const restart = () => setRestarts(Math.min(restarts + 1, MAX_RESTARTS));
  return (
    <WebView
      key={restarts}
      onContentProcessDidTerminate={restart}
      onLoad={props.onLoad}
      onRenderProcessGone={restart}
      source={{ html: getFrame(getStreetViewUrl(props)) }}
    />
  );
}
