import { put, type SagaGenerator, select } from 'typed-redux-saga';
import { createActions } from '@/core/resource/actions';
import { createSagas, type Outcome } from '@/server/effects/createSagas';
import { ROUTES } from '@/server/model/routes';
import { addressGroupAddressPropType } from '../model/addressGroups';
import {
  ADDRESS_GROUP_ADDRESSES_RESOURCE_NAME,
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

/** The service answers with the new memberships, but says nothing of those that have ended. */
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
  const send = function* (
    routeSuffix: 'assign' | 'unassign',
    ids: readonly string[],
  ): SagaGenerator<Outcome> {
    if (ids.length === 0) return { body: undefined };
    const payload = ids.map((addressGroupId) => ({ addressGroupId, addressId }));
    return yield* postSaga({ routeSuffix, payload });
  };

  const assigned = yield* send(
    'assign',
    groupIds.filter((id) => !current.includes(id)),
  );
  if (assigned.error) return assigned;
  const surplus = current.filter((id) => !groupIds.includes(id));
  const unassigned = yield* send('unassign', surplus);
  if (!unassigned.error) yield* removeMembershipsSaga(addressId, surplus);
  return unassigned;
}
