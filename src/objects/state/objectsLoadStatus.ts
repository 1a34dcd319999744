import { getLoadStatus } from '@/core/resource/loadStatus';
import type { State } from '@/core/types';
import { selectObjects } from './objects';

export const selectObjectsLoadStatus = (state: State) => getLoadStatus(selectObjects(state));
