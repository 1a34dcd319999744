import type { State } from '@/core/types';
import { formatObjectLabel } from '../model/formatObject';
import { createSelectObjectByObjectId } from './enrichedObjects';

/** For components that only name an object, so that they do not re-render as it moves. */
export const createSelectObjectLabel = (objectId: string | null | undefined) => (state: State) =>
  formatObjectLabel(createSelectObjectByObjectId(objectId)(state));
