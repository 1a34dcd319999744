import { getStreetViewUrl, type StreetViewPanoramaProps } from './streetViewUrl';

export const StreetViewPanorama = (properties: StreetViewPanoramaProps) => (
  <iframe
    allowFullScreen
    onError={properties.onError}
    onLoad={properties.onSuccess}
    src={getStreetViewUrl(properties)}
    style={{ border: 0, height: '100%', width: '100%' }}
    title="Street View"
  />
);
