import { useEffect, useId } from 'react';
import { useDispatch } from 'react-redux';
import { addressesResource } from '@/addresses/state/addresses';
import type { ScreenProps } from '@/navigation/model/params';
import { objectsResource } from '@/objects/state/objects';
import { useResources } from '@/sync/widgets/useResources';
import { StyledKeyboardAvoidingView } from '@/ui/controls/StyledKeyboardAvoidingView';
import { startOrderEdit } from '../state/orderEdit';
import { OrderEditor } from '../widgets/edit/OrderEditor';
import { useOrderForm } from '../widgets/edit/useOrderForm';
import { OrderHeaderConnected } from '../widgets/OrderHeaderConnected';

/** Edits or duplicates the given order, or creates one: for a vehicle, to a place, or from scratch. */
export default function OrdersEdit(params: ScreenProps<'orderEdit'>) {
  const dispatch = useDispatch();
  const formId = useId();
  const { change, draft, host } = useOrderForm();
  const isStarted = draft?.formId === formId;
  // Not every module that hosts the editor loads what it offers to choose from.
  useResources([addressesResource, objectsResource], { reuse: true });

  useEffect(() => {
    if (!isStarted) dispatch(startOrderEdit({ formId, host }, params));
  }, [dispatch, formId, host, isStarted, params]);

  return (
    <StyledKeyboardAvoidingView>
      {/* The fields are uncontrolled, so they must not mount with the previous form's values. */}
      {isStarted ? (
        <OrderEditor draft={draft} onChange={change} />
      ) : (
        <OrderHeaderConnected orderId={params.isDuplicate ? '' : params.orderId} />
      )}
    </StyledKeyboardAvoidingView>
  );
}
