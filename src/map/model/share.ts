import { buildSettings } from '@/core/buildSettings';
import { isIos } from '@/platform/device';
import { openURL } from '@/platform/links';
import type { Position } from '@/vocabulary/basics';
import { getPositionString, isValidPosition } from '@/vocabulary/positions';
import { MAP_PROVIDERS, type MapProvider } from './providers';

const encodeQueryValue = (text: string) => encodeURIComponent(text).replaceAll('%2C', ',');

/** Only Apple Maps can share without a map website. */
export const canShareToMapsApp = (provider: MapProvider | undefined): boolean =>
  provider === MAP_PROVIDERS.APPLE || buildSettings.webMapsUrl !== '';

/** Opens a position in Apple Maps or in the web map search. Pass `address` as plain text. */
export async function shareToMapsApp(
  provider: MapProvider | undefined,
  position: Partial<Position> | null | undefined,
  address: string,
): Promise<void> {
  if (!isValidPosition(position)) return;
  const coordinates = getPositionString(position, ',');
  const text = encodeQueryValue(address);
  // In Apple Maps, `q` labels the pin. An `address` would be looked up, and can be another place.
  await openURL(
    provider === MAP_PROVIDERS.APPLE
      ? `${isIos() ? 'maps' : 'applemaps'}://?q=${text || coordinates}&ll=${coordinates}`
      : `${buildSettings.webMapsUrl}/maps/search/?api=1&query=${coordinates}&destination=${text}`,
  );
}
