import { createActions } from '@/core/resource/actions';
import { createReducer } from '@/core/resource/createReducer';
import type { Records } from '@/core/resource/resourceState';
import { createSelectors } from '@/core/resource/selectors';
import type { State } from '@/core/types';
import type { ElectricVehicleStateRecord } from '@/vocabulary/electricVehicles';

/** Battery and charging of the account's electric vehicles. */
export const ELECTRIC_VEHICLE_STATES_RESOURCE_NAME = 'electricVehicleStates';
export const ELECTRIC_VEHICLE_STATES_RESOURCE_KEY = 'objectId';

export const {
  requestAction: requestElectricVehicleStates,
  refreshAction: refreshElectricVehicleStates,
} = createActions({ resourceName: ELECTRIC_VEHICLE_STATES_RESOURCE_NAME });

export const handleElectricVehicleStates = createReducer<Records<ElectricVehicleStateRecord>>({
  resourceName: ELECTRIC_VEHICLE_STATES_RESOURCE_NAME,
  resourceKey: ELECTRIC_VEHICLE_STATES_RESOURCE_KEY,
});
export const electricVehicleStatesReducer = {
  [ELECTRIC_VEHICLE_STATES_RESOURCE_NAME]: handleElectricVehicleStates,
};

export const { selectorForResourceData: selectElectricVehicleStatesData } = createSelectors<
  Records<ElectricVehicleStateRecord>
>({ resourceName: ELECTRIC_VEHICLE_STATES_RESOURCE_NAME });

export const createSelectElectricVehicleStatesForObjectId =
  (objectId: string) =>
  (state: State): ElectricVehicleStateRecord | undefined =>
    selectElectricVehicleStatesData(state)[objectId];
