import { useRef, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { selectAppIsKeyboardVisible, selectAppNetworkIsConnected } from '@/core/state/app';
import type { State } from '@/core/types';
import { useIntl } from '@/intl/model/useIntl';
import { DiscardChangesDialog } from '@/navigation/widgets/DiscardChangesDialog';
import { useRefreshOpenRecord } from '@/sync/widgets/useRefreshOpenRecord';
import { LoadingScreen } from '@/ui/base/LoadingScreen';
import { useAnnouncement } from '@/ui/base/useAnnouncement';
import { BUTTON_TYPES } from '@/ui/controls/buttonTypes';
import { FormScrollView, type FormScrollViewRef } from '@/ui/controls/FormScrollView';
import { StyledBottomButtonBar } from '@/ui/controls/StyledBottomButtonBar';
import { StyledButton } from '@/ui/controls/StyledButton';
import { isOrderVehicleLocked } from '../../model/orderStates';
import { formatOrderErrors, validateOrder } from '../../model/validateOrder';
import { type OrderDraft, saveAndSendEditOrder, saveEditOrder } from '../../state/orderEdit';
import { createSelectOrderByOrderId, refreshOrderByOrderId } from '../../state/orders';
import { OrderHeaderConnected } from '../OrderHeaderConnected';
import { OrderEditFields } from './OrderEditFields';
import { useLeaveOrderForm } from './useLeaveOrderForm';
import type { ChangeOrder } from './useOrderForm';

export function OrderEditor({ draft, onChange }: { draft: OrderDraft; onChange: ChangeOrder }) {
  const { host, invalidFields, isChanged, isSaving, model } = draft;
  const { localize, translate } = useIntl();
  const dispatch = useDispatch();
  const form = useRef<FormScrollViewRef>(null);
  const { cancel, discard, isAsking, stay } = useLeaveOrderForm(draft);
  useRefreshOpenRecord(() => {
    if (model.orderId) dispatch(refreshOrderByOrderId(model.orderId));
  });
  const isOnline = useSelector(selectAppNetworkIsConnected);
  const isKeyboardVisible = useSelector(selectAppIsKeyboardVisible);
  const [isTimeLeft, setIsTimeLeft] = useState(false);
  const isVehicleLocked = useSelector((state: State) =>
    isOrderVehicleLocked(createSelectOrderByOrderId(model.orderId)(state)),
  );

  const obstacles = validateOrder(model);
  // A stored order may have no Send button to reveal why it cannot be saved. A time is invalid until
  // it has been typed in full.
  const shownAtOnce = obstacles.filter((field) =>
    field === 'executionTime' ? isTimeLeft : model.orderId !== '',
  );
  const errors = localize(formatOrderErrors, [...invalidFields, ...shownAtOnce]);
  // Says why the order was not sent.
  useAnnouncement(Object.values(localize(formatOrderErrors, invalidFields)).join(' '));

  return (
    <>
      <OrderHeaderConnected onPress={cancel} orderId={model.orderId} />
      <View style={styles.body}>
        <View aria-hidden={isSaving} style={styles.body}>
          <FormScrollView ref={form}>
            <OrderEditFields
              errors={errors}
              isVehicleLocked={isVehicleLocked}
              model={model}
              onChange={onChange}
              onTimeFocusChange={(hasFocus) => setIsTimeLeft(!hasFocus)}
            />
          </FormScrollView>
          {!isKeyboardVisible && (
            <StyledBottomButtonBar>
              <StyledButton onPress={cancel} testId="cancel-button">
                {translate('cvl_cancel')}
              </StyledButton>
              {!isVehicleLocked && (
                <StyledButton
                  disabled={!isChanged || !isOnline}
                  onPress={() => {
                    Keyboard.dismiss();
                    // That is where any errors will appear.
                    form.current?.scrollToTop();
                    dispatch(saveAndSendEditOrder(host));
                  }}
                  testId="send-button"
                >
                  {translate('cvl_orders_send')}
                </StyledButton>
              )}
              <StyledButton
                buttonType={BUTTON_TYPES.PRIMARY}
                disabled={obstacles.length > 0 || !isOnline}
                onPress={() => {
                  Keyboard.dismiss();
                  dispatch(saveEditOrder(host));
                }}
                testId="save-button"
              >
                {translate('cvl_save')}
              </StyledButton>
            </StyledBottomButtonBar>
          )}
        </View>
        {isSaving && (
          <View style={StyleSheet.absoluteFill}>
            <LoadingScreen />
          </View>
        )}
      </View>
      {isAsking && (
        <DiscardChangesDialog
          onCancel={stay}
          onDiscard={discard}
          testId="order-dialog-exit-confirmation"
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({ body: { flex: 1 } });
