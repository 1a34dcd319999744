import { useSelector } from 'react-redux';
import { selectHasEditOrderControlFlag } from '@/account/state/permissions';
import { selectAppIsKeyboardVisible } from '@/core/state/app';
import { useIntl } from '@/intl/model/useIntl';
import { navigationService } from '@/navigation/model/navigationService';
import { useTheme } from '@/theme/ThemeContext';
import { StyledFloatingActionButton } from '@/ui/controls/StyledFloatingActionButton';
import { StyledFloatingActionButtonItem } from '@/ui/controls/StyledFloatingActionButtonItem';
import { NewOrderIcon } from '@/ui/icons/NewOrderIcon';

/** Starts a new order, for the given vehicle if there is one. */
export function OrdersFabConnected({ objectId }: { objectId?: string }) {
  const { floatingActionButtonIconFillColor } = useTheme();
  const { translate } = useIntl();
  const canEdit = useSelector(selectHasEditOrderControlFlag);
  const isKeyboardVisible = useSelector(selectAppIsKeyboardVisible);
  if (!canEdit || isKeyboardVisible) return null;
  return (
    <StyledFloatingActionButton>
      <StyledFloatingActionButtonItem
        hideOnPress
        label={translate('mdx_orders_new')}
        onPress={() => navigationService.navigate('orderEdit', { objectId })}
        onRenderIcon={() => (
          <NewOrderIcon fill={floatingActionButtonIconFillColor} height="30" width="30" />
        )}
        testId="create-new-order-button"
      />
    </StyledFloatingActionButton>
  );
}
