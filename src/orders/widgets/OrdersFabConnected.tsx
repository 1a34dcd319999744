import { useSelector } from 'react-redux';
import { selectHasEditOrderControlFlag } from '@/account/state/permissions';
import { navigationService } from '@/navigation/model/navigationService';
import { CreateFabConnected } from '@/navigation/widgets/CreateFabConnected';
import { NewOrderIcon } from '@/ui/icons/NewOrderIcon';

/** Starts a new order, for the given vehicle if there is one. */
export function OrdersFabConnected({ objectId }: { objectId?: string }) {
  const canEdit = useSelector(selectHasEditOrderControlFlag);
  if (!canEdit) return null;
  return (
    <CreateFabConnected
      Icon={NewOrderIcon}
      labelKey="mdx_orders_new"
      onPress={() => navigationService.navigate('orderEdit', { objectId })}
      testId="create-new-order-button"
    />
  );
}
