import type { EnrichedObject } from '@/objects/model/enrichedObject';
import {
  formatObjectLabel,
  formatObjectName,
  formatObjectNumber,
} from '@/objects/model/formatObject';
import { isVehicle } from '@/objects/model/objectClasses';
import { MARKER_SETTING_LABELS, type MarkerSettingLabel } from './markerSettings';

/** A coupled asset has no marker of its own, so selecting it highlights the vehicle that tows it. */
export const isMarkerSelected = (
  object: EnrichedObject,
  selectedObjectId: string,
  hasAssetsControlFlag: boolean,
): boolean =>
  object.objectId === selectedObjectId ||
  (hasAssetsControlFlag &&
    isVehicle(object) &&
    object.couplings.some(({ objectId }) => objectId === selectedObjectId));

export function formatMarkerLabel(object: EnrichedObject, setting: MarkerSettingLabel): string {
  if (setting === MARKER_SETTING_LABELS.LABEL_NAME_ONLY) return formatObjectName(object);
  if (setting === MARKER_SETTING_LABELS.LABEL_NUMBER_ONLY) return formatObjectNumber(object);
  return formatObjectLabel(object);
}
