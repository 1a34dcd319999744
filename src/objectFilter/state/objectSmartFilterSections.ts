/*
 * Decides which kinds of item the filter offers. The selectors reduce data and permissions to
 * plain booleans, so a section stays out until at least one item of its kind is there. The filter
 * and options tabs use them to choose between their content and a placeholder.
 */
import {
  selectHasViewAddressControlFlag,
  selectHasViewObjectControlFlag,
} from '@/account/state/permissions';
import { selectAddressesData } from '@/addresses/state/addresses';
import { isEmpty } from '@/core/records';
import type { State } from '@/core/types';
import { selectIsMapOpen } from '@/map/state/mapModule';
import {
  selectObjectsDataByAssetClass,
  selectObjectsDataByVehicleClass,
} from '@/objects/state/enrichedObjects';

/** Always false without the assets permission. */
export const selectAreAssetsAvailable = (state: State): boolean =>
  selectObjectsDataByAssetClass(state).length > 0;

/**
 * Needs the permission and at least one vehicle: a permitted user with an empty list still gets
 * false.
 */
export const selectAreVehiclesAvailable = (state: State): boolean =>
  selectHasViewObjectControlFlag(state) && selectObjectsDataByVehicleClass(state).length > 0;

/** Only the map shows addresses. */
export const selectAreAddressesAvailable = (state: State): boolean =>
  selectIsMapOpen(state) &&
  selectHasViewAddressControlFlag(state) &&
  !isEmpty(selectAddressesData(state));
