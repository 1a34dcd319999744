import type { State } from '@/core/types';
import { ROUTES } from '@/server/model/routes';
import { defineResource } from '@/server/state/defineResource';
import type { ElectricVehicleStateRecord } from '@/vocabulary/electricVehicles';
import { electricVehicleStatePropType } from '@/vocabulary/electricVehicles';

/** Battery and charging state of the account's electric vehicles. */
export const electricVehicleStatesResource = defineResource({
  name: 'electricVehicleStates',
  key: 'objectId',
  schema: electricVehicleStatePropType,
  route: ROUTES.ELECTRIC_VEHICLE_STATES,
  refreshOnResume: true,
  live: { modules: ['map', 'objects'] },
});

const { selectData: selectElectricVehicleStatesData } = electricVehicleStatesResource;

export const createSelectElectricVehicleStatesForObjectId =
  (objectId: string) =>
  (state: State): ElectricVehicleStateRecord | undefined =>
    selectElectricVehicleStatesData(state)[objectId];
