/*
 * Provides the requests for addresses, all bound to the same resource. The editor's sagas call the
 * write and list requests directly and act on the returned outcome, whereas `addressesSaga`
 * listens for actions that ask for a single address.
 */
import { put, type SagaGenerator, takeLatest } from 'typed-redux-saga';
import { isValidString } from '@/core/strings';
import { createRecordSaga } from '@/server/effects/createRecordSaga';
import { createSagas, type Outcome } from '@/server/effects/createSagas';
import { NotFoundError } from '@/server/model/errors';
import { addressesResource, requestAddressByAddressId } from '../state/addresses';

const { deleteSaga, postSaga, putSaga, repeatReading, requestSaga } =
  createSagas(addressesResource);
const requestRecordSaga = createRecordSaga(addressesResource);

/** For the address editor's sagas; each returns the outcome. */
export const postAddressesSaga = postSaga;
export const putAddressesSaga = putSaga;
export const requestAddressesSaga = requestSaga;

export function* deleteAddressSaga(addressId: string): SagaGenerator<Outcome> {
  const outcome = yield* deleteSaga({ id: addressId, routeSuffix: addressId });
  if (!(outcome.error instanceof NotFoundError)) return outcome;
  // A 404 counts as deleted: an earlier attempt may have succeeded without its response arriving.
  yield* put(addressesResource.patch({ [addressId]: null }));
  yield* repeatReading();
  // An outcome without an error tells the caller that the deletion succeeded, so no failure is
  // reported.
  return { body: undefined };
}

export function* addressesSaga() {
  // A newer request cancels the one still running. An invalid id also cancels it, but starts
  // nothing.
  yield* takeLatest(requestAddressByAddressId.match, function* ({ addressId }) {
    if (isValidString(addressId)) yield* requestRecordSaga({ routeSuffix: addressId });
  });
}
