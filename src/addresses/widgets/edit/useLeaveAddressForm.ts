import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useDispatch } from 'react-redux';
import { changeMapModuleSelectedAddressId } from '@/map/state/mapModule';
import { navigationService } from '@/navigation/model/navigationService';
import { useBackButton } from '@/ui/base/useBackButton';
import { useAddressForm } from './useAddressForm';

/** Closes the form after a save, and asks before a cancel discards changes. */
export function useLeaveAddressForm() {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const { draft, host } = useAddressForm();
  const { addressId, isChanged, isSaving, savedAddressId } = draft;
  const [isCancelled, setIsCancelled] = useState(false);
  const [isDiscarded, setIsDiscarded] = useState(false);

  // Decided while rendering, because the press on Cancel may itself flush the first change.
  const isLeaving = savedAddressId !== undefined || isDiscarded || (isCancelled && !isChanged);
  useEffect(() => {
    // If the user has switched tabs during the save, this waits for their return.
    if (!isLeaving || !isFocused) return;
    if (host === 'map') {
      if (savedAddressId) dispatch(changeMapModuleSelectedAddressId(savedAddressId));
      navigationService.navigateToMain('map');
    } else if (addressId) {
      navigationService.navigate('addresses/details', { addressId });
    } else if (savedAddressId) {
      navigationService.replaceScreen('addresses/details', { addressId: savedAddressId });
    } else {
      navigationService.navigateToMain('addresses');
    }
  }, [addressId, dispatch, host, isFocused, isLeaving, savedAddressId]);

  const cancel = () => setIsCancelled(!isSaving);
  useBackButton(() => {
    cancel();
    return true;
  }, isFocused);
  useEffect(() => {
    navigation.setOptions({ gestureEnabled: !isChanged && !isSaving });
  }, [isChanged, isSaving, navigation]);

  return {
    cancel,
    discard: () => setIsDiscarded(true),
    isAsking: isCancelled && !isLeaving && isFocused,
    stay: () => setIsCancelled(false),
  };
}
