/*
 * Shows one address below a header that leads back to the list. It also opens the list by itself
 * when the store has no record for the id, be it from the start or because the address was removed
 * while the screen was open.
 */
import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { navigationService } from '@/navigation/model/navigationService';
import type { ScreenProps } from '@/navigation/model/params';
import { StyledKeyboardAvoidingView } from '@/ui/controls/StyledKeyboardAvoidingView';
import { createSelectAddressByAddressId } from '../state/addresses';
import { AddressHeaderConnected } from '../widgets/AddressHeaderConnected';
import { AddressDetailsConnected } from '../widgets/details/AddressDetailsConnected';

const openList = () => navigationService.navigate('addresses/main');

export default function AddressesDetails({ addressId }: ScreenProps<'addresses/details'>) {
  const isMissing = useSelector(createSelectAddressByAddressId(addressId)) === undefined;
  // A hidden screen gets no store updates, so this never takes the user away from another one.
  useEffect(() => {
    // The effect depends on isMissing alone, so other renders do not navigate again.
    if (isMissing) openList();
  }, [isMissing]);
  return (
    <StyledKeyboardAvoidingView>
      <AddressHeaderConnected addressId={addressId} onPress={openList} />
      <AddressDetailsConnected addressId={addressId} showMap />
    </StyledKeyboardAvoidingView>
  );
}
