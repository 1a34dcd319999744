import { takeEvery } from 'typed-redux-saga';
import { isValidString } from '@/core/strings';
import { createRecordSaga } from '@/server/effects/createRecordSaga';
import {
  objectTireIssuesResource,
  requestObjectTireIssuesByObjectId,
} from '../state/objectTireIssues';

const requestRecordSaga = createRecordSaga(objectTireIssuesResource);

export function* objectTireIssuesSaga() {
  yield* takeEvery(requestObjectTireIssuesByObjectId.match, function* ({ objectId }) {
    if (isValidString(objectId)) yield* requestRecordSaga({ query: { objectId } });
  });
}
