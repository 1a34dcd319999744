import { useDispatch, useSelector } from 'react-redux';
import { selectHasEditOrderControlFlag } from '@/account/state/permissions';
import {
  COMPACT_VIEW_DELETE_ADDRESS,
  COMPACT_VIEW_EDIT_ADDRESS,
  COMPACT_VIEW_NEW_ORDER,
} from '@/core/analyticsEvents';
import { selectAppNetworkIsConnected } from '@/core/state/app';
import { useIntl } from '@/intl/model/useIntl';
import { navigationService } from '@/navigation/model/navigationService';
import { BUTTON_TYPES } from '@/ui/controls/buttonTypes';
import { StyledBottomButtonBar } from '@/ui/controls/StyledBottomButtonBar';
import { StyledButton } from '@/ui/controls/StyledButton';
import {
  hasAddressDeleteAddressControlFlag,
  hasAddressEditAddressControlFlag,
} from '../../model/addresses';
import { setAddressIdToDelete } from '../../state/addressEdit';
import { createSelectAddressByAddressId } from '../../state/addresses';

interface AddressDetailsButtonBarProps {
  addressId: string;
  /** For the map's compact view, the only place where presses are tracked. */
  isSmall?: boolean;
}

export function AddressDetailsButtonBarConnected({
  addressId,
  isSmall = false,
}: AddressDetailsButtonBarProps) {
  const { translate } = useIntl();
  const dispatch = useDispatch();
  const address = useSelector(createSelectAddressByAddressId(addressId));
  const isOnline = useSelector(selectAppNetworkIsConnected);
  const canOrder = useSelector(selectHasEditOrderControlFlag);
  const canDelete = hasAddressDeleteAddressControlFlag(address);
  const canEdit = hasAddressEditAddressControlFlag(address);
  if (!canDelete && !canOrder && !canEdit) return null;

  const track = (event: string) => (isSmall ? event : undefined);
  return (
    <StyledBottomButtonBar isSmall={isSmall}>
      {canDelete && (
        <StyledButton
          buttonType={BUTTON_TYPES.DESTRUCTIVE}
          disabled={!isOnline}
          event={track(COMPACT_VIEW_DELETE_ADDRESS)}
          onPress={() => dispatch(setAddressIdToDelete(addressId))}
          testId="button-delete"
        >
          {translate('cvl_delete')}
        </StyledButton>
      )}
      {canOrder && (
        <StyledButton
          event={track(COMPACT_VIEW_NEW_ORDER)}
          onPress={() => navigationService.navigate('orderEdit', { addressId })}
          testId="button-insert-order"
        >
          {translate('mdx_orders_new')}
        </StyledButton>
      )}
      {canEdit && (
        <StyledButton
          event={track(COMPACT_VIEW_EDIT_ADDRESS)}
          onPress={() => navigationService.navigate('addressEdit', { addressId })}
          testId="button-edit"
        >
          {translate('mdx_edit')}
        </StyledButton>
      )}
    </StyledBottomButtonBar>
  );
}
