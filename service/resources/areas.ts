/*
 * Serves the fixed areas of the world data, numbered from 1 in their order and all with the same
 * notification settings.
 */
import { defineResource } from '../core/resource.ts';
import { AREAS } from '../world/areas.ts';

/**
 * The spread is shallow, so all areas share these arrays; changing one in place would change it
 * everywhere.
 */
const common = {
  activeStatus: 'ACTIVE',
  geofencingNotificationType: 'ENTER_LEAVE',
  eventLevelEnter: 'NOTICE',
  eventLevelLeave: 'WARNING',
  scheduledDays: ['MONDAY', 'TUESDAY', 'WEDNESDAY', 'THURSDAY', 'FRIDAY', 'SATURDAY', 'SUNDAY'],
  schedules: [],
  speedProfiles: [],
};

export const areas = defineResource({
  name: 'areas',
  key: 'areaId',
  permissions: ['areas'],
  records: () =>
    AREAS.map(({ areaId, name, areaDefinition }, index) => ({
      areaId,
      number: String(index + 1),
      name,
      areaDefinition,
      ...common,
    })),
});
