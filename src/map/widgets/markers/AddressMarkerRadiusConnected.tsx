import { useSelector } from 'react-redux';
import { getAddressColorCss } from '@/addresses/model/addressColorMap';
import { getAddressColor, getAddressRadius } from '@/addresses/model/addresses';
import { createSelectAddressByAddressId } from '@/addresses/state/addresses';
import { MapCircle } from '@/platform/map/MapOverlays';
import { useTheme } from '@/theme/ThemeContext';
import { getTestId } from '@/ui/base/testId';
import { withAlpha } from '../../model/markerColors';

export function AddressMarkerRadiusConnected({ addressId }: { addressId: string }) {
  const theme = useTheme();
  const address = useSelector(createSelectAddressByAddressId(addressId));
  const { backgroundColor } = getAddressColorCss(getAddressColor(address));
  const color = withAlpha(backgroundColor, 0.25) ?? theme.addressMarkerRadiusDefaultFillColor;
  return (
    <MapCircle
      {...getTestId('address-marker-radius')}
      center={address?.position}
      fillColor={color}
      radius={getAddressRadius(address)}
      strokeColor={color}
      strokeWidth={1}
    />
  );
}
