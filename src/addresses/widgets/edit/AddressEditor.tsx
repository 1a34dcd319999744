import { Keyboard, StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { isEmpty } from '@/core/records';
import { selectAppNetworkIsConnected } from '@/core/state/app';
import { useIntl } from '@/intl/model/useIntl';
import { selectIntlUseMetricSystem } from '@/intl/state/intl';
import { DiscardChangesDialog } from '@/navigation/widgets/DiscardChangesDialog';
import { LoadingScreen } from '@/ui/base/LoadingScreen';
import { BUTTON_TYPES } from '@/ui/controls/buttonTypes';
import { StyledBottomButtonBar } from '@/ui/controls/StyledBottomButtonBar';
import { StyledButton } from '@/ui/controls/StyledButton';
import { AddressIcon } from '@/ui/icons/AddressIcon';
import { EmptyState } from '@/ui/layout/EmptyState';
import { LoadFailure } from '@/ui/layout/LoadFailure';
import { validateAddress } from '../../model/validateAddress';
import { saveAddress } from '../../state/addressEdit';
import { requestAddresses } from '../../state/addresses';
import { AddressEditForm } from './AddressEditForm';
import { AddressEditHeader } from './AddressEditHeader';
import { useAddressForm } from './useAddressForm';
import { useLeaveAddressForm } from './useLeaveAddressForm';

export function AddressEditor({ isPositionFixed }: { isPositionFixed: boolean }) {
  const { localize, translate } = useIntl();
  const dispatch = useDispatch();
  const { draft, host, status, stored, values } = useAddressForm();
  const { cancel, discard, isAsking, stay } = useLeaveAddressForm();
  const isOnline = useSelector(selectAppNetworkIsConnected);
  const isMetric = useSelector(selectIntlUseMetricSystem);
  const errors = localize(validateAddress, values, isMetric, stored);
  const canSave = isOnline && isEmpty(errors) && (draft.isChanged || !draft.addressId);

  return (
    <>
      {/* Stays mounted during a save, so that a failure returns to the same scroll position. */}
      <View aria-hidden={draft.isSaving} style={styles.editor}>
        <AddressEditHeader onPress={cancel} />
        {draft.addressId && !stored ? (
          <>
            {status === 'loading' && <LoadingScreen />}
            {status === 'failed' && <LoadFailure onRetry={() => dispatch(requestAddresses())} />}
            {status === 'loaded' && <EmptyState icon={AddressIcon} textKey="app_address_gone" />}
          </>
        ) : (
          <>
            <AddressEditForm errors={errors} isPositionFixed={isPositionFixed} />
            <StyledBottomButtonBar>
              <StyledButton disabled={!isOnline} onPress={cancel} testId="button-cancel">
                {translate('cvl_cancel')}
              </StyledButton>
              <StyledButton
                buttonType={canSave ? BUTTON_TYPES.PRIMARY : BUTTON_TYPES.DEFAULT}
                disabled={!canSave}
                onPress={() => {
                  Keyboard.dismiss();
                  dispatch(saveAddress(host));
                }}
                testId="button-save"
              >
                {translate('cvl_save')}
              </StyledButton>
            </StyledBottomButtonBar>
          </>
        )}
      </View>
      {draft.isSaving && (
        <View style={StyleSheet.absoluteFill}>
          <LoadingScreen />
        </View>
      )}
      {isAsking && (
        <DiscardChangesDialog
          onCancel={stay}
          onDiscard={discard}
          testId="address-dialog-cancel-confirmation"
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({ editor: { flex: 1 } });
