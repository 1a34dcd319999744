import { useSelector } from 'react-redux';
import { selectHasInsertAddressControlFlag } from '@/account/state/permissions';
import { selectAppIsKeyboardVisible } from '@/core/state/app';
import { useIntl } from '@/intl/model/useIntl';
import { navigationService } from '@/navigation/model/navigationService';
import { useTheme } from '@/theme/ThemeContext';
import { StyledFloatingActionButton } from '@/ui/controls/StyledFloatingActionButton';
import { StyledFloatingActionButtonItem } from '@/ui/controls/StyledFloatingActionButtonItem';
import { AddressIcon } from '@/ui/icons/AddressIcon';

export function AddressesFabConnected() {
  const { translate } = useIntl();
  const { floatingActionButtonIconFillColor: fill } = useTheme();
  const canInsert = useSelector(selectHasInsertAddressControlFlag);
  const isKeyboardVisible = useSelector(selectAppIsKeyboardVisible);
  if (!canInsert || isKeyboardVisible) return null;
  return (
    <StyledFloatingActionButton>
      <StyledFloatingActionButtonItem
        hideOnPress
        label={translate('cvl_new_address')}
        onPress={() => navigationService.navigate('addressEdit')}
        onRenderIcon={() => <AddressIcon fill={fill} height="24" width="24" />}
        testId="create-new-address-button"
      />
    </StyledFloatingActionButton>
  );
}
