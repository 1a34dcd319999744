import type { AnyAction } from '@/core/types';
import { objectsResource, refreshObjects, requestObjects } from './objects';
import { selectFilteredObjectsLoadStatus, selectObjectsLoadStatus } from './objectsLoadStatus';

const fail = objectsResource.error('all');
const receive = (objects: object[]) =>
  objectsResource.receive(objects, undefined, undefined, 'all');
const moveUnknown = objectsResource.patch({ van: { speed: 50 } });

test.each<[string, AnyAction[], string]>([
  ['at the start', [], 'loading'],
  ['while fetching', [requestObjects()], 'loading'],
  ['after a failure', [requestObjects(), fail], 'failed'],
  ['when vehicles move after a failure', [requestObjects(), fail, moveUnknown], 'failed'],
  ['while fetching again', [requestObjects(), fail, refreshObjects()], 'loading'],
  ['for an empty account', [requestObjects(), receive([])], 'loaded'],
  ['for an empty account, when a request fails', [receive([]), refreshObjects(), fail], 'failed'],
  ['for an empty account, when a write fails', [receive([]), objectsResource.error()], 'loaded'],
  ['with a vehicle, when a request fails', [receive([{ objectId: 'van' }]), fail], 'loaded'],
])('the load status %s', (_, actions, expected) => {
  const objects = actions.reduce<typeof objectsResource.initialState | undefined>(
    (state, action) => objectsResource.reducer(state, action),
    undefined,
  );
  expect(selectObjectsLoadStatus({ objects })).toBe(expected);
});

test('vehicles that the service refuses count as empty, except in their own list', () => {
  const objects = objectsResource.reducer(undefined, objectsResource.error('all', true));
  expect(selectObjectsLoadStatus({ objects })).toBe('loaded');
  expect(selectFilteredObjectsLoadStatus({ objects })).toBe('failed');
});
