import { getLoadState } from '@/core/resource/loadState';
import type { State } from '@/core/types';
import { selectObjects } from './objects';

export const selectObjectsLoadState = (state: State) => getLoadState(selectObjects(state));
