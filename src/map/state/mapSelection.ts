import { createSelectAddressByAddressId } from '@/addresses/state/addresses';
import type { State } from '@/core/types';
import { createSelectObjectByObjectId } from '@/objects/state/enrichedObjects';
import { isValidPosition } from '@/vocabulary/positions';
import { createSelectLocationByLocationId } from './locations';
import {
  selectMapModuleSelectedAddressId,
  selectMapModuleSelectedLocationId,
  selectMapModuleSelectedObjectId,
  selectMapModuleSelectedPosition,
} from './mapModule';

// `undefined` also if the selected record has not loaded yet, or no longer exists.
export const selectSelectedAddress = (state: State) =>
  createSelectAddressByAddressId(selectMapModuleSelectedAddressId(state))(state);

export const selectSelectedLocation = (state: State) =>
  createSelectLocationByLocationId(selectMapModuleSelectedLocationId(state))(state);

export const selectSelectedObject = (state: State) =>
  createSelectObjectByObjectId(selectMapModuleSelectedObjectId(state))(state);

export const selectIsSheetOpen = (state: State): boolean =>
  selectSelectedAddress(state) !== undefined ||
  selectSelectedLocation(state) !== undefined ||
  selectSelectedObject(state) !== undefined ||
  isValidPosition(selectMapModuleSelectedPosition(state));
