import { createSelectPendingValue } from '@/server/state/writes';
import type { ObjectMotionDetection } from '@/vocabulary/motionDetection';
import { createObjectResource } from './createObjectResource';

/** Whether the service warns when a parked object moves. */
export const OBJECT_MOTION_DETECTIONS_RESOURCE_NAME = 'objectMotionDetections';

export const CHANGE_OBJECT_MOTION_DETECTIONS_SAGA =
  'objectMotionDetections/CHANGE_OBJECT_MOTION_DETECTIONS_SAGA';

export const changeMotionDetection = (objectId: string, enabled: boolean) => ({
  type: CHANGE_OBJECT_MOTION_DETECTIONS_SAGA,
  enabled,
  objectId,
});

export const {
  /** The setting as the service tells it. */
  createSelect: createSelectObjectMotionDetectionByObjectId,
  reducer: objectMotionDetectionsReducer,
  request: requestObjectMotionDetectionByObjectId,
} = createObjectResource<ObjectMotionDetection>(OBJECT_MOTION_DETECTIONS_RESOURCE_NAME);

/** What the user has chosen for an object; nothing once the service has answered. */
export const createSelectObjectMotionDetectionWish = createSelectPendingValue<boolean>(
  OBJECT_MOTION_DETECTIONS_RESOURCE_NAME,
);
