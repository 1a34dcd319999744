import type { ReactNode } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useIntl } from '@/intl/model/useIntl';
import { navigationService } from '@/navigation/model/navigationService';
import { SmartFilterScreen } from '@/ui/filters/SmartFilterScreen';
import {
  resetAddressesSmartFilter,
  selectAddressesSmartFilterAddressCount,
  selectAddressesSmartFilterIsResetButtonActive,
} from '../../state/addressesSmartFilter';

interface AddressFilterScreenProps {
  children: ReactNode;
  counter?: string;
  titleKey: string;
}

/** The frame of the address filter and of its group picker. */
export function AddressFilterScreenConnected({ titleKey, ...props }: AddressFilterScreenProps) {
  const { translate } = useIntl();
  const dispatch = useDispatch();
  return (
    <SmartFilterScreen
      {...props}
      count={useSelector(selectAddressesSmartFilterAddressCount)}
      isResetButtonActive={useSelector(selectAddressesSmartFilterIsResetButtonActive)}
      onReset={() => dispatch(resetAddressesSmartFilter())}
      onShow={() => navigationService.navigateToMain()}
      title={translate(titleKey)}
    />
  );
}
