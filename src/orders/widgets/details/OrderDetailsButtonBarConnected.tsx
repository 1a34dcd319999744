import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { hasObjectSendOrderControlFlag } from '@/account/model/recordPermissions';
import { selectHasEditOrderControlFlag } from '@/account/state/permissions';
import { selectAppNetworkIsConnected } from '@/core/state/app';
import type { State } from '@/core/types';
import { useIntl } from '@/intl/model/useIntl';
import { navigationService } from '@/navigation/model/navigationService';
import { createSelectObjectByObjectId } from '@/objects/state/enrichedObjects';
import { BUTTON_TYPES } from '@/ui/controls/buttonTypes';
import { StyledBottomButtonBar } from '@/ui/controls/StyledBottomButtonBar';
import { StyledButton } from '@/ui/controls/StyledButton';
import type { Order } from '@/vocabulary/orders';
import { getOrderActions } from '../../model/orderActions';
import { changeOrder, createSelectIsOrderBusy, sendOrder } from '../../state/orders';
import { type ConfirmedChange, OrderConfirmationDialog } from './OrderConfirmationDialog';

interface OrderDetailsButtonBarProps {
  order: Order;
  orderId: string;
}

export function OrderDetailsButtonBarConnected({ order, orderId }: OrderDetailsButtonBarProps) {
  const { translate } = useIntl();
  const dispatch = useDispatch();
  const [asked, setAsked] = useState<ConfirmedChange>();
  const hasPermission = useSelector(selectHasEditOrderControlFlag);
  const isConnected = useSelector(selectAppNetworkIsConnected);
  const isBusy = useSelector(createSelectIsOrderBusy(orderId));
  const canSendToVehicle = useSelector((state: State) =>
    hasObjectSendOrderControlFlag(createSelectObjectByObjectId(order.objectId)(state)),
  );
  const { canCancel, canDelete, canEdit, canSend } = getOrderActions(order, canSendToVehicle);
  if (!hasPermission || !(canCancel || canDelete || canEdit || canSend)) return null;

  const isLocked = !isConnected || isBusy;
  const confirm = (change: ConfirmedChange) => {
    dispatch(changeOrder(orderId, change));
    setAsked(undefined);
    if (change === 'delete') navigationService.back();
  };
  return (
    <>
      <StyledBottomButtonBar>
        {canDelete && (
          <StyledButton
            buttonType={BUTTON_TYPES.DESTRUCTIVE}
            disabled={isLocked}
            onPress={() => setAsked('delete')}
            testId="button-delete"
          >
            {translate('cvl_delete')}
          </StyledButton>
        )}
        {canEdit && (
          <StyledButton
            onPress={() => navigationService.navigate('orderEdit', { isDuplicate: true, orderId })}
            testId="button-duplicate"
          >
            {translate('cvl_duplicate')}
          </StyledButton>
        )}
        {canCancel && (
          <StyledButton
            buttonType={BUTTON_TYPES.DESTRUCTIVE}
            disabled={isLocked}
            onPress={() => setAsked('cancel')}
            testId="button-cancel"
          >
            {translate('cvl_orders_cancel_on_driver_terminal')}
          </StyledButton>
        )}
        {canEdit && (
          <StyledButton
            onPress={() => navigationService.navigate('orderEdit', { orderId })}
            testId="button-edit"
          >
            {translate('mdx_edit')}
          </StyledButton>
        )}
        {canSend && (
          <StyledButton
            buttonType={BUTTON_TYPES.PRIMARY}
            disabled={isLocked}
            onPress={() => dispatch(sendOrder(orderId))}
            testId="button-send"
          >
            {translate('cvl_orders_send')}
          </StyledButton>
        )}
      </StyledBottomButtonBar>
      {asked && (
        <OrderConfirmationDialog
          change={asked}
          onConfirm={() => confirm(asked)}
          onDismiss={() => setAsked(undefined)}
        />
      )}
    </>
  );
}
