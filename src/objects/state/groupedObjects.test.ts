/*
 * Tests the group selectors on state that the real reducers build from response bodies. One test
 * checks which groups and objects are visible with and without the assets flag, and a table of
 * cases checks the ungrouped objects. Leaving a body out of `createState` stands for a resource
 * that has not loaded.
 */
import { controlFlagsResource } from '@/account/state/controlFlags';
import { combineSlices } from '@/core/defineSlice';
import { createActions } from '@/core/resource/actions';
import type { State } from '@/core/types';
import {
  createSelectObjectGroupNames,
  selectObjectGroupsDataList,
  selectObjectIdsByObjectGroupId,
} from './groupedObjects';
import { objectGroupObjectsResource } from './objectGroupObjects';
import { objectGroupsResource } from './objectGroups';
import { objectsResource } from './objects';

/**
 * A test that passes a body for another resource has to add that resource here, so that a reducer
 * handles it.
 */
const reduceSlices = combineSlices([
  controlFlagsResource,
  objectGroupObjectsResource,
  objectGroupsResource,
  objectsResource,
]);

/** Builds the state from response bodies, keyed by resource name. */
const createState = (bodies: Readonly<Record<string, unknown>>): State =>
  Object.entries(bodies)
    .map(([resourceName, body]) => createActions({ resourceName }).receive(body, null, null, 'all'))
    .reduce<State>(reduceSlices, {});

/**
 * Only the trailer counts as an asset. The objects without a class count as vehicles, and so does
 * the generic one.
 */
const objects = [
  { objectId: 'a' },
  { objectId: 'b' },
  { objectId: 't', objectClass: 'TRAILER' },
  { objectId: 'g', objectClass: 'GENERIC' },
];
const objectGroups = [
  { objectGroupId: '1', name: 'north' },
  { objectGroupId: '2', objectGroupType: 'ASSET' },
  { objectGroupId: '3', name: 'Fleet', objectGroupType: 'VEHICLE' },
];
/**
 * The last two rows dangle. The one with the deleted object must not show up in group 1, and the
 * one with the deleted group must not create a group, though it still adds a dash to the names for
 * "a".
 */
const objectGroupObjects = [
  ['1', 'a'],
  ['3', 'a'],
  ['2', 't'],
  ['1', 'deleted'],
  ['deleted', 'a'],
].map(([objectGroupId, objectId], index) => ({
  objectGroupId,
  objectGroupObjectId: `m${index}`,
  objectId,
}));

const getGroups = (state: State) =>
  selectObjectGroupsDataList(state).map(({ objectGroupId, objectIds }) => [
    objectGroupId,
    ...objectIds,
  ]);

test('groups contain only the objects that the user may see', () => {
  const all = { objectGroupObjects, objectGroups, objects };
  const state = createState({ controlFlags: { controlFlags: ['assets'] }, ...all });
  // Sorted, not in id order: "Fleet" comes before "north", and the unnamed asset group is last.
  expect(getGroups(state)).toEqual([
    ['3', 'a'],
    ['1', 'a'],
    ['2', 't'],
  ]);
  expect(createSelectObjectGroupNames('a')(state)).toEqual(['—', 'Fleet', 'north']);
  // Without control flags the assets flag is off, so the asset group disappears.
  expect(getGroups(createState(all))).toEqual([
    ['3', 'a'],
    ['1', 'a'],
  ]);
});

test.each([
  ['none until memberships have loaded', undefined, [], []],
  ['all, when there are no memberships', [], ['a', 'b', 'g'], ['t']],
  ['those without a membership', objectGroupObjects, ['b', 'g'], []],
])('ungrouped objects: %s', (_, memberships, vehicles, assets) => {
  // An undefined value leaves the body out, so memberships stay unknown, while an empty array is
  // truthy and is received as a loaded, empty list.
  const state = createState({
    controlFlags: { controlFlags: ['assets'] },
    objects,
    ...(memberships && { objectGroupObjects: memberships }),
  });
  // A partial match, because the last case also yields entries for the real groups.
  expect(selectObjectIdsByObjectGroupId(state)).toMatchObject({
    unassignedAssetsObjectGroupId: assets,
    unassignedVehiclesObjectGroupId: vehicles,
  });
});
