import type { State } from '@/core/types';
import { objectsResource } from '@/objects/state/objects';
import {
  createSelectHighestObjectEventsLevelByObjectId,
  createSelectObjectEventsCountByObjectId,
  objectEventsCountResource,
  selectObjectEventsCountAmount,
} from './objectEventsCount';

test('badges count actionable events, while the highest level covers all events', () => {
  const events = [
    { objectId: 'a', currentEventLevel: 'WARNING', controlFlags: ['acknowledgeEvent'] },
    { objectId: 'a', currentEventLevel: 'ALARM1', controlFlags: [] },
    { objectId: 'a', currentEventLevel: 'NOTICE', controlFlags: ['resolveEvent'] },
    { objectId: 'b', currentEventLevel: 'UNHEARD_OF', controlFlags: ['resolveEvent'] },
    { objectId: 'gone', currentEventLevel: 'ALARM3', controlFlags: ['resolveEvent'] },
    { objectId: 'constructor', currentEventLevel: 'ALARM3', controlFlags: ['resolveEvent'] },
  ].map((event, index) => ({ ...event, eventId: `${index}` }));
  const objects = [{ objectId: 'a' }, { objectId: 'b' }, { objectId: 'c' }];
  const state: State = {
    objectEventsCount: objectEventsCountResource.reducer(
      undefined,
      objectEventsCountResource.receive(events),
    ),
    objects: objectsResource.reducer(undefined, objectsResource.receive(objects)),
  };
  const describe = (objectId: string) => [
    createSelectObjectEventsCountByObjectId(objectId)(state),
    createSelectHighestObjectEventsLevelByObjectId(objectId)(state),
  ];
  expect(['a', 'b', 'c', 'gone'].map(describe)).toEqual([
    [2, 'ALARM1'],
    [1, ''],
    [0, ''],
    [0, ''],
  ]);
  expect(selectObjectEventsCountAmount(state)).toBe(3);
});
