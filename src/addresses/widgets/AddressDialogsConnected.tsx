import { useDispatch, useSelector } from 'react-redux';
import { selectAppNetworkIsConnected } from '@/core/state/app';
import { useIntl } from '@/intl/model/useIntl';
import { changeMapModuleSelectedAddressId, selectIsMapOpen } from '@/map/state/mapModule';
import { navigationService } from '@/navigation/model/navigationService';
import { ConfirmDialog } from '@/navigation/widgets/ConfirmDialog';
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
      dismiss={{ labelKey: 'mdx_close', onPress: close, testId: 'button-cancel' }}
      confirm={{
        disabled: !isOnline,
        labelKey: 'cvl_delete',
        onPress: () => {
          if (isMapOpen) dispatch(changeMapModuleSelectedAddressId(''));
          navigationService.navigateToMain();
          dispatch(deleteAddress(addressId));
        },
        testId: 'button-delete',
      }}
      headlineKey="mdx_hold_on"
      onRequestClose={close}
      testId="address-dialog-delete-confirmation"
      text={translate('cvl_address_actions_delete_confirmation')}
    />
  );
}

function AddressEditErrorDialog({ message }: { message: string }) {
  const dispatch = useDispatch();
  const close = () => dispatch(hideErrorDialog());
  return (
    <ConfirmDialog
      dismiss={{ labelKey: 'mdx_close', onPress: close, testId: 'button-close' }}
      headlineKey="mdx_hold_on"
      onRequestClose={close}
      testId="address-dialog-error"
      text={message}
    />
  );
}

/** Rendered at the root, because a write can fail after its screen has closed. */
export function AddressDialogsConnected() {
  const addressId = useSelector(selectAddressEditAddressIdToDelete);
  const message = useSelector(selectAddressEditErrorMessage);
  if (addressId) return <AddressEditDeleteDialog addressId={addressId} />;
  return message ? <AddressEditErrorDialog message={message} /> : null;
}
