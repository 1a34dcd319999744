import { useSelector } from 'react-redux';
import { hasObjectSendOrderControlFlag } from '@/account/model/recordPermissions';
import type { State } from '@/core/types';
import { selectedOrder } from '@/map/state/detailsSelection';
import { useDetailsSelection } from '@/map/widgets/useDetailsSelection';
import { createSelectObjectByObjectId } from '@/objects/state/enrichedObjects';
import { OrdersIcon } from '@/ui/icons/OrdersIcon';
import { EmptyState } from '@/ui/layout/EmptyState';
import { StyledTabContent } from '@/ui/layout/StyledTabContent';
import { OrdersListConnected } from './list/OrdersListConnected';
import { OrdersFabConnected } from './OrdersFabConnected';
import { OrdersSearchBarConnected } from './OrdersSearchBarConnected';

export function ObjectDetailsTabOrders({ objectId }: { objectId: string }) {
  const [selectedOrderId, selectOrder] = useDetailsSelection(selectedOrder);
  const canReceiveOrders = useSelector((state: State) =>
    hasObjectSendOrderControlFlag(createSelectObjectByObjectId(objectId)(state)),
  );
  return (
    <StyledTabContent testId="object-details-tab-orders">
      {canReceiveOrders ? (
        <>
          <OrdersSearchBarConnected objectId={objectId} />
          <OrdersListConnected
            objectId={objectId}
            onSelectionChange={selectOrder}
            selectedOrderId={selectedOrderId}
          />
          <OrdersFabConnected objectId={objectId} />
        </>
      ) : (
        <EmptyState icon={OrdersIcon} textKey="cvl_orders_not-supported-warning" />
      )}
    </StyledTabContent>
  );
}
