import { put, type SagaGenerator, select } from 'typed-redux-saga';
import { createSagas, type Outcome } from '@/server/effects/createSagas';
import type { GroupChanges } from '../model/addressForm';
import {
  addressGroupAddressesResource,
  refreshAddressGroupAddresses,
  selectAddressGroupAddressesData,
} from '../state/addressGroupAddresses';
import { createSelectAddressGroupIdsByAddressId } from '../state/groupedAddresses';

const { postSaga } = createSagas(addressGroupAddressesResource);

function* postMembershipsSaga(
  routeSuffix: 'assign' | 'unassign',
  addressId: string,
  groupIds: readonly string[],
): SagaGenerator<Outcome> {
  if (groupIds.length === 0) return { body: undefined };
  const payload = groupIds.map((addressGroupId) => ({ addressGroupId, addressId }));
  return yield* postSaga({ routeSuffix, payload });
}

/** The service's response lists new memberships but not removed ones. */
function* removeMembershipsSaga(addressId: string, groupIds: readonly string[]) {
  const memberships = Object.entries(yield* select(selectAddressGroupAddressesData));
  const ended = memberships
    .filter(([, entry]) => entry.addressId === addressId)
    .filter(([, entry]) => groupIds.includes(entry.addressGroupId ?? ''));
  yield* put(
    addressGroupAddressesResource.patch(Object.fromEntries(ended.map(([id]) => [id, null]))),
  );
}

/** Sends the changes that are not yet in effect. Stops at the first failure and returns it. */
export function* changeAddressGroupsSaga(
  addressId: string,
  changes: GroupChanges,
): SagaGenerator<Outcome> {
  const current = yield* select(createSelectAddressGroupIdsByAddressId(addressId));
  const missing = Object.keys(changes).filter((id) => changes[id] && !current.includes(id));
  const surplus = current.filter((id) => changes[id] === false);
  if (missing.length + surplus.length === 0) return { body: undefined };

  let outcome = yield* postMembershipsSaga('assign', addressId, missing);
  if (!outcome.error) {
    outcome = yield* postMembershipsSaga('unassign', addressId, surplus);
    if (!outcome.error) yield* removeMembershipsSaga(addressId, surplus);
  }
  // After a failure it is unknown how much of the change the service has applied.
  yield* put(refreshAddressGroupAddresses());
  return outcome;
}
