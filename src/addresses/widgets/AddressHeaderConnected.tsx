import { useSelector } from 'react-redux';
import { ImageHeader } from '@/ui/layout/ImageHeader';
import { formatAddressName, formatAddressNumber } from '../model/formatAddress';
import { createSelectAddressByAddressId } from '../state/addresses';
import { AddressCircleIcon } from './AddressCircleIcon';

interface AddressHeaderProps {
  addressId: string | undefined;
  allowFontScaling?: boolean;
  onPress?: () => void;
  showBackButton?: boolean;
  /** Replaces the address's name. */
  title?: string;
}

/** The header of screens about a single address. */
export function AddressHeaderConnected({ addressId, title, ...props }: AddressHeaderProps) {
  const address = useSelector(createSelectAddressByAddressId(addressId));
  return (
    <ImageHeader
      {...props}
      icon={<AddressCircleIcon color={address?.color} />}
      subTitle={formatAddressNumber(address)}
      title={title ?? formatAddressName(address)}
    />
  );
}
