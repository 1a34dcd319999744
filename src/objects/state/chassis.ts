import type { TpmsChassis } from '@/vocabulary/tires';
import { createObjectResource } from './createObjectResource';

/** The axles on which an object's tyres are drawn. */
export const CHASSIS_RESOURCE_NAME = 'chassis';

export const {
  createSelect: createSelectChassiByObjectId,
  createSelectIsAwaited: createSelectChassisIsAwaited,
  reducer: chassisReducer,
  request: requestChassisByObjectId,
} = createObjectResource<TpmsChassis>(CHASSIS_RESOURCE_NAME);
