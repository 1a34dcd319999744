/*
 * Chooses the line of text below an object's title. Assets report movement, other objects their
 * availability, and the order of the checks decides which text wins.
 */
import { translate } from '@/intl/model/translate';
import { ObjectAvailabilityStatus } from '@/vocabulary/objectAvailability';
import type { EnrichedObject } from './enrichedObject';
import { isAsset, isTpmsAsset } from './objectClasses';
import { isObjectPositionStatusMoving } from './positionStatus';

const AVAILABILITY_KEYS = new Map<string, string>([
  [ObjectAvailabilityStatus.AVAILABLE, 'mdx_available'],
  [ObjectAvailabilityStatus.BUSY, 'mdx_busy'],
  [ObjectAvailabilityStatus.NOT_AVAILABLE, 'rv_not_available'],
]);

/** Whether an asset moves, or whether a vehicle is available. Empty if there is nothing to say. */
export function getObjectHeaderSubline(object: EnrichedObject | undefined): string {
  // Has to come before the `isAsset` check, because a tyre-monitoring asset is an asset too and
  // would otherwise be described as moving or at a standstill.
  if (!object || isTpmsAsset(object)) return '';
  if (isAsset(object)) {
    return translate(
      isObjectPositionStatusMoving(object) ? 'mdx_asset-status-moving' : 'mdx_standstill',
    );
  }
  // Inactivity outranks availability: an inactive vehicle marked as available still reads as
  // inactive. An unknown status finds no key and ends as ''.
  const key = object.isInactive
    ? 'mdx_vehicle_status_inactive'
    : AVAILABILITY_KEYS.get(object.availabilityStatus);
  return key ? translate(key) : '';
}
