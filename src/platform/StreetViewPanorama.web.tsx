import { getStreetViewUrl, type StreetViewPanoramaProps } from './streetViewUrl';

export const StreetViewPanorama = (props: StreetViewPanoramaProps) => (
  <iframe
    allowFullScreen
    onLoad={props.onLoad}
    src={getStreetViewUrl(props)}
    style={{ border: 0, height: '100%', width: '100%' }}
    title="Street View"
  />
);
