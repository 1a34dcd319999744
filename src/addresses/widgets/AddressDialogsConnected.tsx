import { useDispatch, useSelector } from 'react-redux';
import { selectAppNetworkIsConnected } from '@/core/state/app';
import { useIntl } from '@/intl/model/useIntl';
import { changeMapModuleSelectedAddressId, selectIsMapOpen } from '@/map/state/mapModule';
import { navigationService } from '@/navigation/model/navigationService';
import { ConfirmDialog } from '@/navigation/widgets/ConfirmDialog';
import { BUTTON_TYPES } from '@/ui/controls/buttonTypes';
import { StyledButton } from '@/ui/controls/StyledButton';
import {
  deleteAddress,
  hideErrorDialog,
  selectAddressEditAddressIdToDelete,
  selectAddressEditErrorMessage,
  setAddressIdToDelete,
} from '../state/addressEdit';

function AddressEditDeleteDialog({ addressId }: { addressId: string }) {
  const { translate } = useIntl();
  const dispatch = useDispatch();
  const isMapOpen = useSelector(selectIsMapOpen);
  const isOnline = useSelector(selectAppNetworkIsConnected);
  const close = () => dispatch(setAddressIdToDelete(''));
  return (
    <ConfirmDialog
      headlineKey="mdx_hold_on"
      onRequestClose={close}
      testId="address-dialog-delete-confirmation"
      text={translate('cvl_address_actions_delete_confirmation')}
    >
      <StyledButton onPress={close} testId="button-cancel">
        {translate('mdx_close')}
      </StyledButton>
      <StyledButton
        buttonType={BUTTON_TYPES.DESTRUCTIVE}
        disabled={!isOnline}
        onPress={() => {
          if (isMapOpen) dispatch(changeMapModuleSelectedAddressId(''));
          navigationService.navigateToMain();
          dispatch(deleteAddress(addressId));
        }}
        testId="button-delete"
      >
        {translate('cvl_delete')}
      </StyledButton>
    </ConfirmDialog>
  );
}

function AddressEditErrorDialog({ message }: { message: string }) {
  const { translate } = useIntl();
  const dispatch = useDispatch();
  const close = () => dispatch(hideErrorDialog());
  return (
    <ConfirmDialog
      headlineKey="mdx_hold_on"
      onRequestClose={close}
      testId="address-dialog-error"
      text={message}
    >
      <StyledButton onPress={close} testId="button-close">
        {translate('mdx_close')}
      </StyledButton>
    </ConfirmDialog>
  );
}

/** Rendered at the root, because a write can fail after its screen has closed. */
export function AddressDialogsConnected() {
  const addressId = useSelector(selectAddressEditAddressIdToDelete);
  const message = useSelector(selectAddressEditErrorMessage);
  if (addressId) return <AddressEditDeleteDialog addressId={addressId} />;
  return message ? <AddressEditErrorDialog message={message} /> : null;
}
