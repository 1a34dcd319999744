import { useSelector } from 'react-redux';
import {
  selectHasEditOrderControlFlag,
  selectHasInsertAddressControlFlag,
} from '@/account/state/permissions';
import { COMPACT_VIEW_NEW_ADDRESS, COMPACT_VIEW_NEW_ORDER } from '@/core/analyticsEvents';
import { useIntl } from '@/intl/model/useIntl';
import { navigationService } from '@/navigation/model/navigationService';
import { StyledBottomButtonBar } from '@/ui/controls/StyledBottomButtonBar';
import { StyledButton } from '@/ui/controls/StyledButton';

export type LocationIds = { locationId: string } | { pointOnMapId: string };

interface LocationButtonBarProps {
  /** Without them, the buttons are disabled. */
  ids: LocationIds | undefined;
  isSmall?: boolean;
}

/** Starts an order to a place, or saves it as an address. */
export function LocationButtonBarConnected({ ids, isSmall }: LocationButtonBarProps) {
  const { translate } = useIntl();
  const canEditOrder = useSelector(selectHasEditOrderControlFlag);
  const canInsertAddress = useSelector(selectHasInsertAddressControlFlag);
  if (!canEditOrder && !canInsertAddress) return null;
  return (
    <StyledBottomButtonBar isSmall={isSmall}>
      {canEditOrder && (
        <StyledButton
          disabled={!ids}
          event={isSmall ? COMPACT_VIEW_NEW_ORDER : undefined}
          onPress={() => navigationService.navigate('orderEdit', ids)}
          testId="button-insert-order"
        >
          {translate('mdx_orders_new')}
        </StyledButton>
      )}
      {canInsertAddress && (
        <StyledButton
          disabled={!ids}
          event={isSmall ? COMPACT_VIEW_NEW_ADDRESS : undefined}
          onPress={() => navigationService.navigate('addressEdit', ids)}
          testId="button-insert-address"
        >
          {translate('cvl_new_address')}
        </StyledButton>
      )}
    </StyledBottomButtonBar>
  );
}
