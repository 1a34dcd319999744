import { fork, put, type SagaGenerator, takeLatest } from 'typed-redux-saga';
import { createActions } from '@/core/resource/actions';
import { isValidString } from '@/core/strings';
import { createRecordSaga } from '@/server/effects/createRecordSaga';
import { createSagas, type Outcome } from '@/server/effects/createSagas';
import { NotFoundError } from '@/server/model/errors';
import { ROUTES } from '@/server/model/routes';
import { addressPropType } from '@/vocabulary/addresses';
import {
  ADDRESSES_RESOURCE_NAME,
  REQUEST_ADDRESS_BY_ADDRESS_ID_SAGA,
  type requestAddressByAddressId,
} from '../state/addresses';

const resource = {
  resourceName: ADDRESSES_RESOURCE_NAME,
  route: ROUTES.ADDRESSES,
  schema: addressPropType,
};
const { deleteSaga, postSaga, putSaga, resourceSaga } = createSagas(resource);
const requestRecordSaga = createRecordSaga(resource);
const { patchAction } = createActions(resource);

/** Called by whoever edits addresses: they give back how it ended. */
export const postAddressesSaga = postSaga;
export const putAddressesSaga = putSaga;

export function* deleteAddressSaga(addressId: string): SagaGenerator<Outcome> {
  const outcome = yield* deleteSaga({ id: addressId, routeSuffix: addressId });
  if (!(outcome.error instanceof NotFoundError)) return outcome;
  // What is gone already, perhaps by an attempt whose answer was lost, is deleted as well.
  yield* put(patchAction({ [ADDRESSES_RESOURCE_NAME]: { [addressId]: null } }));
  return { body: undefined };
}

export function* requestAddressByAddressIdSaga({
  addressId,
}: ReturnType<typeof requestAddressByAddressId>) {
  if (isValidString(addressId)) yield* requestRecordSaga({ routeSuffix: addressId });
}

export function* addressesSaga() {
  yield* fork(resourceSaga);
  yield* takeLatest(REQUEST_ADDRESS_BY_ADDRESS_ID_SAGA, requestAddressByAddressIdSaga);
}
