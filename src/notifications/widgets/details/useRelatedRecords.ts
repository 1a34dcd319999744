import { useEffect } from 'react';
import { useDispatch, useSelector, useStore } from 'react-redux';
import { rovantaUsersResource } from '@/account/state/rovantaUsers';
import { addressesResource } from '@/addresses/state/addresses';
import { areasResource } from '@/addresses/state/areas';
import type { Records } from '@/core/resource/resourceState';
import type { State } from '@/core/types';
import { objectsResource } from '@/objects/state/objects';
import { refreshOrderByOrderId } from '@/orders/state/orders';
import type { Resource } from '@/server/state/defineResource';
import { requestIfNeeded } from '@/sync/widgets/requestIfNeeded';
import type { ObjectEvent } from '@/vocabulary/objectEvents';
import { getObjectEventAreaId, getObjectEventOrderId } from '../../model/objectEvents';

function useRecord(
  resource: Resource<unknown, Records<unknown>>,
  id: string | null | undefined,
): void {
  const store = useStore<State>();
  const isMissing = useSelector((state: State) => (id ? !resource.selectData(state)[id] : false));
  useEffect(() => {
    if (isMissing) requestIfNeeded(store, [resource]);
  }, [isMissing, resource, store]);
}

/** Loads what an event refers to. A push notification can open it before any list has done so. */
export function useRelatedRecords(event: ObjectEvent): void {
  const dispatch = useDispatch();
  useRecord(addressesResource, event.addressId);
  useRecord(areasResource, getObjectEventAreaId(event));
  useRecord(objectsResource, event.objectId);
  useRecord(rovantaUsersResource, event.resolution?.userId);

  const orderId = getObjectEventOrderId(event);
  useEffect(() => {
    if (orderId) dispatch(refreshOrderByOrderId(orderId));
  }, [dispatch, orderId]);
}
