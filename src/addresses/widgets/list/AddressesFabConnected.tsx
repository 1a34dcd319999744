import { useSelector } from 'react-redux';
import { selectHasInsertAddressControlFlag } from '@/account/state/permissions';
import { navigationService } from '@/navigation/model/navigationService';
import { CreateFabConnected } from '@/navigation/widgets/CreateFabConnected';
import { AddressIcon } from '@/ui/icons/AddressIcon';

export function AddressesFabConnected() {
  const canInsert = useSelector(selectHasInsertAddressControlFlag);
  if (!canInsert) return null;
  return (
    <CreateFabConnected
      Icon={AddressIcon}
      iconSize="24"
      labelKey="cvl_new_address"
      onPress={() => navigationService.navigate('addressEdit')}
      testId="create-new-address-button"
    />
  );
}
