import {
  selectHasViewAddressControlFlag,
  selectHasViewObjectControlFlag,
} from '@/account/state/rights';
import { selectAddressesData } from '@/addresses/state/addresses';
import { isEmpty } from '@/core/records';
import type { State } from '@/core/types';
import { NAVIGATOR_MODULE_NAMES } from '@/navigation/model/names';
import { selectNavigationModuleName } from '@/navigation/state/navigation';
import {
  selectObjectsDataByAssetClass,
  selectObjectsDataByVehicleClass,
} from '../../state/enrichedObjects';

/** Whether there is anything of a kind to filter. Without the right to assets there are none. */
export const selectAreAssetsAvailable = (state: State): boolean =>
  selectObjectsDataByAssetClass(state).length > 0;

export const selectAreVehiclesAvailable = (state: State): boolean =>
  selectHasViewObjectControlFlag(state) && selectObjectsDataByVehicleClass(state).length > 0;

export const selectIsMapOpen = (state: State): boolean =>
  selectNavigationModuleName(state) === NAVIGATOR_MODULE_NAMES.MAP_MODULE;

/** Only the map shows addresses beside the objects. */
export const selectAreAddressesAvailable = (state: State): boolean =>
  selectIsMapOpen(state) &&
  selectHasViewAddressControlFlag(state) &&
  !isEmpty(selectAddressesData(state));
