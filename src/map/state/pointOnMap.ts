import type { State } from '@/core/types';
import { createLookup } from './createLookup';

/** The places at the point that the user last long-pressed, nearest first. */
export const pointOnMapLookup = createLookup('pointOnMap');

export const {
  createSelectById: createSelectPointOnMapByPointOnMapId,
  request: requestPointOnMap,
  selectStatus: selectPointOnMapStatus,
  slice: pointOnMapSlice,
} = pointOnMapLookup;

export const selectPointOnMap = (state: State) => pointOnMapLookup.selectLocations(state)[0];
