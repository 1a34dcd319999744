import { fork, takeLatest } from 'typed-redux-saga';
import { isValidString } from '@/core/strings';
import { createRecordSaga } from '@/server/effects/createRecordSaga';
import { createSagas } from '@/server/effects/createSagas';
import { ROUTES } from '@/server/model/routes';
import { vehicleObjectPropType } from '@/vocabulary/vehicleObject';
import {
  OBJECTS_RESOURCE_NAME,
  REQUEST_OBJECT_BY_OBJECT_ID_SAGA,
  type requestObjectByObjectId,
} from '../state/objects';

const resource = {
  resourceName: OBJECTS_RESOURCE_NAME,
  route: ROUTES.OBJECTS,
  schema: vehicleObjectPropType,
};
const { resourceSaga } = createSagas(resource);
const requestRecordSaga = createRecordSaga(resource);

export function* requestObjectByObjectIdSaga({
  objectId,
}: ReturnType<typeof requestObjectByObjectId>) {
  if (isValidString(objectId)) yield* requestRecordSaga({ routeSuffix: objectId });
}

export function* objectsSaga() {
  yield* fork(resourceSaga);
  yield* takeLatest(REQUEST_OBJECT_BY_OBJECT_ID_SAGA, requestObjectByObjectIdSaga);
}
