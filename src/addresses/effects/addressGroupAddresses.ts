import { put, type SagaGenerator, select } from 'typed-redux-saga';
import { createActions } from '@/core/resource/actions';
import { createSagas, type Outcome } from '@/server/effects/createSagas';
import { ROUTES } from '@/server/model/routes';
import { addressGroupAddressPropType } from '@/vocabulary/addresses';
import {
  ADDRESS_GROUP_ADDRESSES_RESOURCE_NAME,
  refreshAddressGroupAddresses,
  selectAddressGroupAddressesData,
} from '../state/addressGroupAddresses';
import { createSelectAddressGroupIdsByAddressId } from '../state/groupedAddresses';

const resource = { resourceName: ADDRESS_GROUP_ADDRESSES_RESOURCE_NAME };

const { postSaga, resourceSaga } = createSagas({
  ...resource,
  route: ROUTES.ADDRESS_GROUP_ADDRESSES,
  schema: addressGroupAddressPropType,
});
const { patchAction } = createActions(resource);

export const addressGroupAddressesSaga = resourceSaga;

function* postMembershipsSaga(
  routeSuffix: 'assign' | 'unassign',
  addressId: string,
  groupIds: readonly string[],
): SagaGenerator<Outcome> {
  if (groupIds.length === 0) return { body: undefined };
  const payload = groupIds.map((addressGroupId) => ({ addressGroupId, addressId }));
  return yield* postSaga({ routeSuffix, payload });
}

/** The service tells the new memberships, but says nothing of those that have ended. */
function* removeMembershipsSaga(addressId: string, groupIds: readonly string[]) {
  const memberships = Object.entries(yield* select(selectAddressGroupAddressesData));
  const ended = memberships
    .filter(([, entry]) => entry.addressId === addressId)
    .filter(([, entry]) => groupIds.includes(entry.addressGroupId ?? ''));
  yield* put(
    patchAction({
      [ADDRESS_GROUP_ADDRESSES_RESOURCE_NAME]: Object.fromEntries(ended.map(([id]) => [id, null])),
    }),
  );
}

/** Puts an address into exactly these groups. Ends at the first failure and gives it back. */
export function* changeAddressGroupsSaga(
  addressId: string,
  groupIds: readonly string[],
): SagaGenerator<Outcome> {
  const current = yield* select(createSelectAddressGroupIdsByAddressId(addressId));
  const missing = groupIds.filter((id) => !current.includes(id));
  const surplus = current.filter((id) => !groupIds.includes(id));
  if (missing.length + surplus.length === 0) return { body: undefined };

  let outcome = yield* postMembershipsSaga('assign', addressId, missing);
  if (!outcome.error) {
    outcome = yield* postMembershipsSaga('unassign', addressId, surplus);
    if (!outcome.error) yield* removeMembershipsSaga(addressId, surplus);
  }
  // After a failure nobody knows how much of it the service has done.
  yield* put(refreshAddressGroupAddresses());
  return outcome;
}
