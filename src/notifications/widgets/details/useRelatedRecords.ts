import { useEffect } from 'react';
import { shallowEqual, useDispatch, useSelector } from 'react-redux';
import { rovantaUsersResource } from '@/account/state/rovantaUsers';
import { addressesResource } from '@/addresses/state/addresses';
import { areasResource } from '@/addresses/state/areas';
import type { Records } from '@/core/records';
import type { State } from '@/core/types';
import { objectsResource } from '@/objects/state/objects';
import { refreshOrderByOrderId } from '@/orders/state/orders';
import type { Resource } from '@/server/state/defineResource';
import { useResources } from '@/sync/widgets/useResources';
import type { ObjectEvent } from '@/vocabulary/objectEvents';
import { getObjectEventAreaId, getObjectEventOrderId } from '../../model/objectEvents';

/** The lists that lack a record which the event refers to. They may be known: the record can be new. */
function selectIncomplete(state: State, event: ObjectEvent): readonly Resource[] {
  const related: [Resource<unknown, Records<unknown>>, string | null | undefined][] = [
    [addressesResource, event.addressId],
    [areasResource, getObjectEventAreaId(event)],
    [objectsResource, event.objectId],
    [rovantaUsersResource, event.resolution?.userId],
  ];
  return related.flatMap(([resource, id]) =>
    id && !resource.selectData(state)[id] ? [resource] : [],
  );
}

/** Loads what an event refers to. A push notification can open it before any list has done so. */
export function useRelatedRecords(event: ObjectEvent): void {
  const dispatch = useDispatch();
  useResources(useSelector((state: State) => selectIncomplete(state, event), shallowEqual));

  const orderId = getObjectEventOrderId(event);
  useEffect(() => {
    if (orderId) dispatch(refreshOrderByOrderId(orderId));
  }, [dispatch, orderId]);
}
