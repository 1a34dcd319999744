import { useSelector } from 'react-redux';
import { type Address, getAddressAddressId } from '@/addresses/model/addresses';
import { formatAddress, formatAddressPosition } from '@/addresses/model/formatAddress';
import { AddressHeaderConnected } from '@/addresses/widgets/AddressHeaderConnected';
import { AddressDetailsButtonBarConnected } from '@/addresses/widgets/details/AddressDetailsButtonBarConnected';
import { HTML_ENTITIES } from '@/intl/model/htmlEntities';
import { useIntl } from '@/intl/model/useIntl';
import { useLoadedComponent } from '@/navigation/widgets/useLoadedComponent';
import { LoadingScreen } from '@/ui/base/LoadingScreen';
import { PositionIcon } from '@/ui/icons/PositionIcon';
import { selectSelectedAddress } from '../../state/mapSelection';
import { BottomSheet } from '../sheet/BottomSheet';
import { StyledCompactView, StyledCompactViewItem } from '../sheet/StyledCompactView';

const loadDetails = async () => ({
  default: (await import('@/addresses/widgets/details/AddressDetailsConnected'))
    .AddressDetailsConnected,
});

function AddressOverlay({ address }: { address: Address }) {
  const { localize } = useIntl();
  const Details = useLoadedComponent(loadDetails);
  const addressId = getAddressAddressId(address);
  return (
    <BottomSheet
      compactView={
        <StyledCompactView
          buttonBar={<AddressDetailsButtonBarConnected addressId={addressId} isSmall />}
          testId="address-compact-view"
        >
          <StyledCompactViewItem
            icon={<PositionIcon />}
            text={localize(formatAddress, address, false) || HTML_ENTITIES.MDASH}
          />
          <StyledCompactViewItem text={localize(formatAddressPosition, address, '')} />
        </StyledCompactView>
      }
      fullView={Details ? <Details addressId={addressId} showMap={false} /> : <LoadingScreen />}
      renderHeader={(props) => <AddressHeaderConnected {...props} addressId={addressId} />}
      selectionId={addressId}
      testId="address-overlay"
    />
  );
}

export function AddressOverlayConnected() {
  const address = useSelector(selectSelectedAddress);
  return address ? <AddressOverlay address={address} /> : null;
}
