import { select, takeLeading } from 'typed-redux-saga';
import { selectRdtEnabled } from '@/account/state/permissions';
import { createActionTypes } from '@/core/resource/actions';
import { createSagas } from '@/server/effects/createSagas';
import { ROUTES } from '@/server/model/routes';
import { remainingDrivingTimePropType } from '@/vocabulary/remainingDrivingTimes';
import { RDT_RESOURCE_NAME } from '../state/rdt';

const { requestSaga: requestRdtSaga } = createSagas({
  resourceName: RDT_RESOURCE_NAME,
  route: ROUTES.RDT,
  schema: remainingDrivingTimePropType,
});

/** The map polls driving times for everybody; only some accounts have booked them. */
export function* requestRdtWithRdtEnabledCheckSaga() {
  if (yield* select(selectRdtEnabled)) yield* requestRdtSaga();
}

export function* rdtSaga() {
  const types = createActionTypes({ resourceName: RDT_RESOURCE_NAME });
  yield* takeLeading(
    [types.actionTypeRequest, types.actionTypeRefresh, types.actionTypeSchedule],
    requestRdtWithRdtEnabledCheckSaga,
  );
}
