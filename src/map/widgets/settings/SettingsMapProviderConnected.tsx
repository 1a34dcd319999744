import { useSelector } from 'react-redux';
import { MAP_PROVIDERS } from '../../model/providers';
import {
  changeMapViewProvider,
  selectAllowedMapProviders,
  selectMapViewProvider,
} from '../../state/mapView';
import { RadioCard } from './RadioCard';

const OPTIONS = [
  { text: 'app_maptype_apple', value: MAP_PROVIDERS.APPLE },
  { text: 'mdx_maptype_halvex', value: MAP_PROVIDERS.HALVEX },
  { text: 'mdx_maptype_google_roadmap', value: MAP_PROVIDERS.GOOGLE },
  { text: 'mdx_maptype_google_satellite', value: MAP_PROVIDERS.GOOGLE_HYBRID },
];

export function SettingsMapProviderConnected() {
  const allowed = useSelector(selectAllowedMapProviders);
  if (allowed.length === 0) return null;
  return (
    <RadioCard
      change={changeMapViewProvider}
      options={OPTIONS.filter(({ value }) => allowed.includes(value))}
      select={selectMapViewProvider}
      title="cvl_settings_map_provider_section"
    />
  );
}
