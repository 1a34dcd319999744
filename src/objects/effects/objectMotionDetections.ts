import { call, takeEvery } from 'typed-redux-saga';
import { apiAction, fetchApiAction } from '@/server/effects/apiCall';
import { writeSaga } from '@/server/effects/writeSaga';
import { ROUTES } from '@/server/model/routes';
import {
  type ObjectMotionDetection,
  objectMotionDetectionPropType,
} from '@/vocabulary/motionDetection';
import {
  CHANGE_OBJECT_MOTION_DETECTIONS_SAGA,
  type changeMotionDetection,
  OBJECT_MOTION_DETECTIONS_RESOURCE_NAME,
} from '../state/objectMotionDetections';
import { createObjectSagas } from './createObjectSagas';

const { objectResourceSaga, readSaga } = createObjectSagas<ObjectMotionDetection>({
  resourceName: OBJECT_MOTION_DETECTIONS_RESOURCE_NAME,
  route: ROUTES.OBJECTS,
  schema: objectMotionDetectionPropType,
  getRequest: (objectId) => ({ routeSuffix: [objectId, 'motionDetection'] }),
});

export function* changeObjectMotionDetectionByObjectIdSaga({
  enabled,
  objectId,
}: ReturnType<typeof changeMotionDetection>) {
  yield* writeSaga<boolean>({
    resourceName: OBJECT_MOTION_DETECTIONS_RESOURCE_NAME,
    id: objectId,
    value: enabled,
    *send(value) {
      const routeSuffix = [objectId, 'motionDetection', value ? 'enable' : 'disable'];
      yield* call(fetchApiAction, apiAction.post(ROUTES.OBJECTS, { routeSuffix }));
      return undefined;
    },
    *read() {
      const detection = yield* readSaga(objectId);
      return detection && Boolean(detection.enabled);
    },
  });
}

export function* objectMotionDetectionsSaga() {
  yield* takeEvery(CHANGE_OBJECT_MOTION_DETECTIONS_SAGA, changeObjectMotionDetectionByObjectIdSaga);
  yield* objectResourceSaga();
}
