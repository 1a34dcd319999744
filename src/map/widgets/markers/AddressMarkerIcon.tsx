import { getAddressColorCss } from '@/addresses/model/addressColorMap';
import { px } from '@/theme/px';
import { useTheme } from '@/theme/ThemeContext';
import { AddressIcon } from '@/ui/icons/AddressIcon';
import { PinIcon } from './PinIcon';

interface AddressMarkerIconProps {
  /** The colour name of the address. */
  color: string;
  isSelected?: boolean;
}

export function AddressMarkerIcon({ color, isSelected = false }: AddressMarkerIconProps) {
  const theme = useTheme();
  const { backgroundColor, iconForegroundColor } = getAddressColorCss(color);
  return (
    <PinIcon
      fill={isSelected ? theme.addressIconSelectedFillColor : backgroundColor}
      size={px(theme.addressIconHeight)}
    >
      <AddressIcon fill={iconForegroundColor} height="15" width="15" />
    </PinIcon>
  );
}
