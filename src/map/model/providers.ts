import { buildSettings } from '@/core/buildSettings';
import { isProduction } from '@/core/config';
import type { ValueOf } from '@/core/types';
import { MAP_ENGINES } from '@/platform/map/engines';
import type { MapViewProps } from '@/platform/map/types';

export const MAP_PROVIDERS = {
  APPLE: 'APPLE',
  GOOGLE: 'GOOGLE',
  GOOGLE_HYBRID: 'GOOGLE_HYBRID',
  HALVEX: 'HALVEX',
} as const;
export type MapProvider = ValueOf<typeof MAP_PROVIDERS>;

const { APPLE, GOOGLE, GOOGLE_HYBRID, HALVEX } = MAP_PROVIDERS;

interface MapTypePermissions {
  readonly googleRoad: boolean;
  readonly googleSatellite: boolean;
  readonly halvex: boolean;
}

/** The demo service serves tiles without a key. */
const hasTileService = () =>
  Boolean(buildSettings.mapServiceUrl) && (Boolean(buildSettings.mapServiceKey) || !isProduction());

/** The providers that both the account and this build allow, in order of fallback. */
export function getAllowedProviders(
  { googleRoad, googleSatellite, halvex }: MapTypePermissions,
  engines = MAP_ENGINES,
): readonly MapProvider[] {
  const isAllowed = {
    APPLE: engines.apple,
    GOOGLE: engines.google && googleRoad,
    GOOGLE_HYBRID: engines.google && googleSatellite,
    HALVEX: engines.tiles && halvex && hasTileService(),
  };
  return [APPLE, HALVEX, GOOGLE_HYBRID, GOOGLE].filter((provider) => isAllowed[provider]);
}

/** True for the road map and the satellite map. */
export const usesGoogleEngine = (provider: MapProvider | undefined): boolean =>
  provider === GOOGLE || provider === GOOGLE_HYBRID;

export const MAP_OPTIONS: Record<MapProvider, Pick<MapViewProps, 'mapType' | 'provider'>> = {
  APPLE: { mapType: 'standard' },
  GOOGLE: { mapType: 'standard', provider: 'google' },
  GOOGLE_HYBRID: { mapType: 'hybrid', provider: 'google' },
  HALVEX: { mapType: 'none' },
};
