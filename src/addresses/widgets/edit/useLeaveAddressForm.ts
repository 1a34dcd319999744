import { useDispatch } from 'react-redux';
import { changeMapModuleSelectedAddressId } from '@/map/state/mapModule';
import { navigationService } from '@/navigation/model/navigationService';
import { useLeaveForm } from '@/navigation/widgets/useLeaveForm';
import { useAddressForm } from './useAddressForm';

export function useLeaveAddressForm() {
  const dispatch = useDispatch();
  const { draft, host, isGone } = useAddressForm();
  const { addressId, isSaving, savedAddressId } = draft;
  const isChanged = draft.isChanged && !isGone;
  return useLeaveForm({ isChanged, isSaved: savedAddressId !== undefined, isSaving }, () => {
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
  });
}
