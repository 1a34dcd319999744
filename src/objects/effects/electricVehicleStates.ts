/*
 * Builds the saga that loads the states of the electric vehicles, by giving the shared
 * `createSagas` their resource name, route and schema.
 */
import { createSagas } from '@/server/effects/createSagas';
import { ROUTES } from '@/server/model/routes';
import { electricVehicleStatePropType } from '@/vocabulary/electricVehicles';
import { ELECTRIC_VEHICLE_STATES_RESOURCE_NAME } from '../state/electricVehicleStates';

export const { resourceSaga: electricVehicleStatesSaga } = createSagas({
  resourceName: ELECTRIC_VEHICLE_STATES_RESOURCE_NAME,
  route: ROUTES.ELECTRIC_VEHICLE_STATES,
  schema: electricVehicleStatePropType,
});
