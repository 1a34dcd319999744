/*
 * Serves a fixed list of vehicle and asset groups. `groupsOf` in the membership resource uses the
 * same ids as literals, so an id changed here has to be changed there as well.
 */
import { defineResource } from '../core/resource.ts';

/** The last group of each type is empty. */
const groups = [
  { objectGroupId: 'g1', name: 'Fernverkehr', objectGroupType: 'VEHICLE' },
  { objectGroupId: 'g2', name: 'Nahverkehr Kiel und Förde', objectGroupType: 'VEHICLE' },
  { objectGroupId: 'g3', name: 'Service & Bereitschaft', objectGroupType: 'VEHICLE' },
  { objectGroupId: 'g4', name: 'Ausgemustert', objectGroupType: 'VEHICLE' },
  { objectGroupId: 'g5', name: 'Anhänger', objectGroupType: 'ASSET' },
  { objectGroupId: 'g6', name: 'Baumaschinen', objectGroupType: 'ASSET' },
];

export const objectGroups = defineResource({
  name: 'objectGroups',
  key: 'objectGroupId',
  permissions: ['viewObjectGroup'],
  records: () => groups,
});
