/*
 * Carries out a change of an object's motion detection. `writeSaga` runs the change with two steps
 * given here: `send` posts the command, and `read` asks the service for the value that really
 * holds.
 */
import { call, takeEvery } from 'typed-redux-saga';
import { apiAction, fetchApiAction } from '@/server/effects/apiCall';
import { createObjectSagas } from '@/server/effects/createObjectSagas';
import { writeSaga } from '@/server/effects/writeSaga';
import { ROUTES } from '@/server/model/routes';
import {
  changeMotionDetection,
  objectMotionDetectionsResource,
} from '../state/objectMotionDetections';

const { readSaga } = createObjectSagas(objectMotionDetectionsResource);

function* changeObjectMotionDetectionByObjectIdSaga({
  enabled,
  objectId,
}: ReturnType<typeof changeMotionDetection>) {
  yield* writeSaga<boolean>({
    resourceName: objectMotionDetectionsResource.name,
    id: objectId,
    value: enabled,
    *send(value) {
      // The value is part of the path: true ends in motionDetection/enable, false in
      // motionDetection/disable.
      const routeSuffix = [objectId, 'motionDetection', value ? 'enable' : 'disable'];
      yield* call(fetchApiAction, apiAction.post(ROUTES.OBJECTS, { routeSuffix }));
      return undefined;
    },
    *read() {
      const detection = yield* readSaga(objectId);
      // Without a detection the result stays undefined and does not become false, so unknown
      // differs from off.
      return detection && Boolean(detection.enabled);
    },
  });
}

export function* objectMotionDetectionsSaga() {
  yield* takeEvery(changeMotionDetection.match, changeObjectMotionDetectionByObjectIdSaga);
}
