import { takeLatest } from 'typed-redux-saga';
import { isValidString } from '@/core/strings';
import { createRecordSaga } from '@/server/effects/createRecordSaga';
import { objectsResource, requestObjectByObjectId } from '../state/objects';

const requestRecordSaga = createRecordSaga(objectsResource);

export function* objectsSaga() {
  yield* takeLatest(requestObjectByObjectId.match, function* ({ objectId }) {
    if (isValidString(objectId)) yield* requestRecordSaga({ routeSuffix: objectId });
  });
}
