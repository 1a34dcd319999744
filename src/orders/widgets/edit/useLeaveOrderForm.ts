import { useDispatch } from 'react-redux';
import type { Action } from 'redux';
import type { Records } from '@/core/records';
import { changeMapModuleSelectedOrderId } from '@/map/state/mapModule';
import { navigationService } from '@/navigation/model/navigationService';
import { useLeaveForm } from '@/navigation/widgets/useLeaveForm';
import { changeObjectsModuleSelectedOrderId } from '@/objects/state/objectsModule';
import type { OrderDraft } from '../../state/orderEdit';
import { changeOrdersModuleSelectedOrderId } from '../../state/ordersModule';

const SELECT_ORDER: Records<(orderId: string) => Action> = {
  map: changeMapModuleSelectedOrderId,
  objects: changeObjectsModuleSelectedOrderId,
  orders: changeOrdersModuleSelectedOrderId,
};

export function useLeaveOrderForm({ host, isChanged, isSaving, model, savedOrder }: OrderDraft) {
  const dispatch = useDispatch();
  return useLeaveForm({ isChanged, isSaved: savedOrder !== undefined, isSaving }, () => {
    const orderId = savedOrder?.orderId;
    const addressId = savedOrder?.destinationAddress?.addressId;
    const selectOrder = SELECT_ORDER[host];
    if (orderId && selectOrder) dispatch(selectOrder(orderId));

    // The addresses module has no order details.
    if (host === 'addresses' && addressId) {
      navigationService.navigate('addresses/details', { addressId });
    } else if (host !== 'addresses' && orderId && !model.orderId) {
      navigationService.replaceScreen('orderDetails', { orderId });
    } else {
      navigationService.back();
    }
  });
}
