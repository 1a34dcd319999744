import { fork, takeEvery } from 'typed-redux-saga';
import { isValidString } from '@/core/strings';
import { createRecordSaga } from '@/server/effects/createRecordSaga';
import { createSagas } from '@/server/effects/createSagas';
import { ROUTES } from '@/server/model/routes';
import { vehicleTpmsIssuesPropType } from '@/vocabulary/tires';
import {
  OBJECT_TIRE_ISSUES_FETCH_REQUEST_BY_OBJECT_ID,
  OBJECT_TIRE_ISSUES_RESOURCE_NAME,
  type requestObjectTireIssuesByObjectId,
} from '../state/objectTireIssues';

const resource = {
  resourceName: OBJECT_TIRE_ISSUES_RESOURCE_NAME,
  route: ROUTES.OBJECT_TIRE_ISSUES,
  schema: vehicleTpmsIssuesPropType,
};
const { resourceSaga } = createSagas(resource);
const requestRecordSaga = createRecordSaga(resource);

export function* requestObjectTireIssuesByObjectIdSaga({
  objectId,
}: ReturnType<typeof requestObjectTireIssuesByObjectId>) {
  if (isValidString(objectId)) yield* requestRecordSaga({ query: { objectId } });
}

export function* objectTireIssuesSaga() {
  yield* fork(resourceSaga);
  yield* takeEvery(
    OBJECT_TIRE_ISSUES_FETCH_REQUEST_BY_OBJECT_ID,
    requestObjectTireIssuesByObjectIdSaga,
  );
}
