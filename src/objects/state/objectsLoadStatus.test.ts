import { createActions } from '@/core/resource/actions';
import type { AnyAction } from '@/core/types';
import { objectsResource, refreshObjects, requestObjects } from './objects';
import { selectFilteredObjectsLoadStatus, selectObjectsLoadStatus } from './objectsLoadStatus';

const { errorAction, patchAction, receiveAction } = createActions({ resourceName: 'objects' });
const fail = errorAction('all');
const receive = (objects: object[]) => receiveAction(objects, undefined, undefined, 'all');
const moveUnknown = patchAction({ van: { speed: 50 } });

test.each<[string, AnyAction[], string]>([
  ['at the start', [], 'loading'],
  ['while fetching', [requestObjects()], 'loading'],
  ['after a failure', [requestObjects(), fail], 'failed'],
  ['when vehicles move after a failure', [requestObjects(), fail, moveUnknown], 'failed'],
  ['while fetching again', [requestObjects(), fail, refreshObjects()], 'loading'],
  ['for an empty account', [requestObjects(), receive([])], 'loaded'],
  ['for an empty account, when a request fails', [receive([]), refreshObjects(), fail], 'failed'],
  ['for an empty account, when a write fails', [receive([]), errorAction()], 'loaded'],
  ['with a vehicle, when a request fails', [receive([{ objectId: 'van' }]), fail], 'loaded'],
])('the load status %s', (_, actions, expected) => {
  const objects = actions.reduce<typeof objectsResource.initialState | undefined>(
    (state, action) => objectsResource.reducer(state, action),
    undefined,
  );
  expect(selectObjectsLoadStatus({ objects })).toBe(expected);
});

test('vehicles that the service refuses count as empty, except in their own list', () => {
  const objects = objectsResource.reducer(undefined, errorAction('all', true));
  expect(selectObjectsLoadStatus({ objects })).toBe('loaded');
  expect(selectFilteredObjectsLoadStatus({ objects })).toBe('failed');
});
