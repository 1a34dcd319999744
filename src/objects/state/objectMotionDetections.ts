/*
 * Defines the resource for one motion detection record per object, and exposes selectors for the
 * record and its status. It also defines the action that asks for a change and a selector for the
 * value while the write is pending, which is separate from the loaded record.
 */
import { defineAction } from '@/core/defineAction';
import { ROUTES } from '@/server/model/routes';
import { createObjectResource } from '@/server/state/createObjectResource';
import { createSelectPendingValue } from '@/server/state/writes';
import { objectMotionDetectionPropType } from '@/vocabulary/motionDetection';

/** Whether the service raises an alarm when a parked object moves. */
export const objectMotionDetectionsResource = createObjectResource({
  name: 'objectMotionDetections',
  shape: 'record',
  schema: objectMotionDetectionPropType,
  route: ROUTES.OBJECTS,
  getRequest: (objectId) => ({ routeSuffix: [objectId, 'motionDetection'] }),
  cache: true,
});

export const {
  createSelect: createSelectObjectMotionDetectionByObjectId,
  createSelectStatus: createSelectMotionDetectionStatus,
} = objectMotionDetectionsResource;

/**
 * Carries the wanted value and not a toggle, so dispatching it twice asks for the same result.
 */
export const changeMotionDetection = defineAction(
  'objectMotionDetections/CHANGE_OBJECT_MOTION_DETECTIONS_SAGA',
  (objectId: string, enabled: boolean) => ({ enabled, objectId }),
);

/** The value being written; `undefined` once the write has ended. */
export const createSelectPendingMotionDetection = createSelectPendingValue<boolean>(
  objectMotionDetectionsResource.name,
);
