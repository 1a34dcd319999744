/*
 * Keeps one motion detection record per unit, picked by the object id in the path. Both routes
 * come from `turn`, which patches that record; enabling also notes where and when it happened.
 */
import { iso } from '../core/clock.ts';
import { HttpError } from '../core/httpError.ts';
import { action, defineResource } from '../core/resource.ts';

const turn = (enabled: boolean) =>
  action(['viewObject'], ({ store, records, params: { objectId = '' } }) => {
    // The position comes from the current `objects` records and is undefined when the object is
    // unknown there.
    const startPosition = store.records('objects').get(objectId)?.position;
    const started = enabled ? { startPosition, startTime: iso(Date.now()) } : {};
    // Disabling patches `enabled` alone, without start fields. A patch that returns nothing
    // becomes a 404.
    if (!records.patch(objectId, { enabled, ...started }))
      throw new HttpError(404, 'No such object.');
  });

/** Warns when a parked vehicle moves. */
export const motionDetection = defineResource({
  name: 'motionDetection',
  key: 'objectId',
  path: 'objects/:objectId/motionDetection',
  permissions: ['viewObject'],
  pick: ({ params }) => params.objectId,
  records: ({ units }) =>
    units.map(({ objectId, index }) => ({
      objectId,
      enabled: index % 10 === 9,
      description: '',
      controlFlags: index % 4 === 3 ? [] : ['performObjectFunctions'],
    })),
  present: ({ objectId: _, ...record }) => record,
  routes: { 'POST /enable': turn(true), 'POST /disable': turn(false) },
});
