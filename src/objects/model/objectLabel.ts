import { HTML_ENTITIES } from '@/intl/model/htmlEntities';
import type { MaybeObject } from './enrichedObject';
import { getObjectName, getObjectNumber } from './objectGetters';

/** Joins number and name. Returns '' if the object has neither. */
export function createObjectLabel(object: MaybeObject): string {
  const number = getObjectNumber(object);
  const name = getObjectName(object);
  return number && name ? `${number} ${HTML_ENTITIES.NDASH} ${name}` : number || name;
}
