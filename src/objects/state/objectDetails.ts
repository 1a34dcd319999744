import type { VehicleObjectDetails } from '@/vocabulary/vehicleObjectDetails';
import { createObjectResource } from './createObjectResource';

/** What is known of an object beyond what lists and maps show. */
export const OBJECT_DETAILS_RESOURCE_NAME = 'objectDetails';

export const {
  createSelect: createSelectObjectDetailsByObjectId,
  reducer: objectDetailsReducer,
  request: requestObjectDetailsByObjectId,
} = createObjectResource<VehicleObjectDetails>(OBJECT_DETAILS_RESOURCE_NAME);
