/*
 * Carries out the address form's saves and deletions: it validates the draft, sends the address,
 * then the group changes, and writes progress and errors back to the edit state. The groups come
 * second because a new address has no id until the service has answered. Drafts are found by host
 * but updated by form id, so a slow save does not alter a form opened later. A create with an
 * unclear outcome is remembered in the draft, which lets the next save avoid a duplicate.
 */
import { put, type SagaGenerator, select, takeEvery } from 'typed-redux-saga';
import type { ActionOf } from '@/core/defineAction';
import { getPath, isEmpty } from '@/core/records';
import { isValidString } from '@/core/strings';
import type { State } from '@/core/types';
import { translate } from '@/intl/model/translate';
import { selectIntlUseMetricSystem } from '@/intl/state/intl';
import type { Outcome } from '@/server/effects/createSagas';
import {
  isCustomError,
  mayHaveBeenProcessed,
  NotFoundError,
  SessionEndedError,
} from '@/server/model/errors';
import { getDistanceBetweenPositions, isValidPosition } from '@/vocabulary/positions';
import { getAddressAddressId } from '../model/addresses';
import { type AddressEditData, filterAddressPayload } from '../model/addressForm';
import { validateAddress } from '../model/validateAddress';
import {
  type AddressDraft,
  changeSaveState,
  deleteAddress,
  saveAddress,
  selectAddressDraft,
  showErrorDialog,
} from '../state/addressEdit';
import {
  createSelectAddressByAddressId,
  refreshAddresses,
  selectAddressesData,
} from '../state/addresses';
import {
  deleteAddressSaga,
  postAddressesSaga,
  putAddressesSaga,
  requestAddressesSaga,
} from './addresses';
import { changeAddressGroupsSaga } from './addressGroupAddresses';

const CONFLICT = 409;
/** In metres; the service may round the coordinates that it stores. */
const SAME_PLACE_DISTANCE = 10;

const getStatus = (error: unknown) => (isCustomError(error) ? error.responseStatus : undefined);

/**
 * Passing `undefined` as the message selects the general text, which both callers rely on. An
 * ended session shows no dialog here.
 */
function* reportFailureSaga(error: unknown, message = translate('cvl_an_error_occurred')) {
  if (error instanceof SessionEndedError) return;
  yield* put(showErrorDialog(message));
  // After a 404, the form learns that the address is gone.
  if (mayHaveBeenProcessed(error) || error instanceof NotFoundError) {
    yield* put(refreshAddresses());
  }
}

/** The stored addresses that a create request with this data could have produced. */
const selectLookalikeIds = (state: State, { name1, position }: AddressEditData): string[] =>
  Object.values(selectAddressesData(state))
    .filter(
      (address) =>
        address.name1?.trim() === name1?.trim() &&
        isValidPosition(address.position) &&
        getDistanceBetweenPositions(address.position, position) < SAME_PLACE_DISTANCE,
    )
    .map((address) => getAddressAddressId(address));

/**
 * The id decides between PUT and POST. An update carries it in the route and also in the payload,
 * where it is added after filtering.
 */
function* sendAddressSaga(data: AddressEditData, addressId?: string): SagaGenerator<Outcome> {
  const stored = yield* select(createSelectAddressByAddressId(addressId));
  const payload = filterAddressPayload(data, stored, yield* select(selectIntlUseMetricSystem));
  return yield* addressId
    ? putAddressesSaga({ payload: { ...payload, addressId }, routeSuffix: addressId })
    : postAddressesSaga({ payload });
}

/** If an earlier attempt turns out to have created the address, updates that one instead. */
function* createAddressSaga(draft: AddressDraft): SagaGenerator<Outcome> {
  const { data, formId, unconfirmedCreate: earlier } = draft;
  if (earlier) {
    const reading = yield* requestAddressesSaga();
    // Without a fresh list it cannot be known whether the earlier attempt created the address, so
    // nothing more is sent.
    if (reading.error) return reading;
    const ids = yield* select(selectLookalikeIds, earlier.data);
    // If the lookalikes were ['a'] before the first attempt and are ['a', 'b'] now, 'b' is taken
    // as its result and updated. If there is still only 'a', a new POST follows.
    const createdId = ids.find((id) => !earlier.lookalikeIds.includes(id));
    if (createdId) return yield* sendAddressSaga(data, createdId);
  }
  // Must be read before the POST, since the created address is later recognised by its absence
  // from this list.
  const lookalikeIds = yield* select(selectLookalikeIds, data);
  yield* put(changeSaveState(formId, { unconfirmedCreate: { data, lookalikeIds } }));
  const outcome = yield* sendAddressSaga(data);
  if (outcome.error && !mayHaveBeenProcessed(outcome.error)) {
    // This attempt certainly created nothing, so its note is replaced by the previous one, or by
    // `undefined` if there was none.
    yield* put(changeSaveState(formId, { unconfirmedCreate: earlier }));
  }
  return outcome;
}

function* saveAddressEditSaga({ host }: ActionOf<typeof saveAddress>) {
  const draft = yield* select(selectAddressDraft, host);
  // A second press during a running save ends here.
  if (!draft || draft.isSaving) return;
  const { addressId, data, formId, groupChanges } = draft;
  const stored = yield* select(createSelectAddressByAddressId(addressId));
  // Validation needs the whole address, so the edits are laid over the stored record; only `data`
  // is sent.
  const values = { ...stored, ...data };
  // The press itself flushes the last keystrokes, which the button's state has not seen.
  if (!isEmpty(validateAddress(values, yield* select(selectIntlUseMetricSystem), stored))) return;

  yield* put(changeSaveState(formId, { isSaving: true }));
  const outcome = yield* addressId ? sendAddressSaga(data, addressId) : createAddressSaga(draft);
  // Success is judged by the id in the response, so an answer without a valid one is treated as a
  // failure even if it has no error.
  const savedAddressId = getPath(outcome, 'body.addressId');
  if (!isValidString(savedAddressId)) {
    yield* put(changeSaveState(formId, { isSaving: false }));
    yield* reportFailureSaga(
      outcome.error,
      getStatus(outcome.error) === CONFLICT
        ? translate('cvl_addresses_edit_error_hint_number_already_exists', {
            number: values.number,
          })
        : undefined,
    );
    return;
  }

  const { error } = yield* changeAddressGroupsSaga(savedAddressId, groupChanges);
  // The address is stored by now, so its id is set even when the group change failed.
  yield* put(changeSaveState(formId, { savedAddressId }));
  if (error) yield* reportFailureSaga(error);
}

function* deleteAddressEditSaga({ addressId }: ActionOf<typeof deleteAddress>) {
  const { error } = yield* deleteAddressSaga(addressId);
  if (!error) return;
  const reason = getPath(error, 'responseBody.errorCode');
  yield* reportFailureSaga(error, isValidString(reason) ? reason : undefined);
}

export function* addressEditSaga() {
  // Saves from different hosts may overlap; `isSaving` stops repeated ones for the same draft.
  yield* takeEvery(saveAddress.match, saveAddressEditSaga);
  yield* takeEvery(deleteAddress.match, deleteAddressEditSaga);
}
