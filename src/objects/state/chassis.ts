import { ROUTES } from '@/server/model/routes';
import { createObjectResource } from '@/server/state/createObjectResource';
import { tpmsChassisPropType } from '@/vocabulary/tires';

/** The axles on which an object's tyres are shown. */
export const chassisResource = createObjectResource({
  name: 'chassis',
  shape: 'record',
  schema: tpmsChassisPropType,
  route: ROUTES.CHASSIS,
  getRequest: (objectId) => ({ routeSuffix: [objectId] }),
  cache: true,
});

export const {
  createSelect: createSelectChassiByObjectId,
  createSelectStatus: createSelectChassisStatus,
} = chassisResource;
