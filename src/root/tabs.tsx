import { useSelector } from 'react-redux';
import {
  selectHasMapControlFlag,
  selectHasMessagesControlFlag,
  selectHasViewAddressControlFlag,
  selectHasViewDriversControlFlag,
  selectHasViewObjectControlFlag,
  selectHasViewObjectEventsControlFlag,
  selectHasViewOrderControlFlag,
} from '@/account/state/permissions';
import { selectHighestRdtInfringementLevel } from '@/drivers/state/rdtInfringements';
import { DriverRdtInfringementIcon } from '@/drivers/widgets/DriverRdtInfringementIcon';
import { selectTextMessagesUnreadAmount } from '@/messages/state/conversations';
import type { Tabs } from '@/navigation/model/tabs';
import { selectNavigationTabBarIconMoreBadge } from '@/navigation/state/badges';
import { StyledCircleBadge } from '@/navigation/widgets/StyledCircleBadge';
import { selectObjectEventsCountAmount } from '@/notifications/state/objectEventsCount';
import { AddressIcon } from '@/ui/icons/AddressIcon';
import { DriversIcon } from '@/ui/icons/DriversIcon';
import { MapIcon } from '@/ui/icons/MapIcon';
import { MenuVerticalIcon } from '@/ui/icons/MenuVerticalIcon';
import { MessagesIcon } from '@/ui/icons/MessagesIcon';
import { NotificationIcon } from '@/ui/icons/NotificationIcon';
import { OrdersIcon } from '@/ui/icons/OrdersIcon';
import { SettingsIcon } from '@/ui/icons/SettingsIcon';
import { VehicleIcon } from '@/ui/icons/VehicleIcon';

function DriversBadge() {
  const level = useSelector(selectHighestRdtInfringementLevel);
  return <DriverRdtInfringementIcon infringementLevelType={level} />;
}

const MoreBadge = () => <StyledCircleBadge showNumber={false} />;

/** A module is offered only once its main screen is listed in `screens.ts`. */
export const TABS: Tabs = {
  map: { Icon: MapIcon, title: 'cvl_map', selectIsAllowed: selectHasMapControlFlag },
  objects: {
    Icon: VehicleIcon,
    title: 'cvl_vehicles',
    selectIsAllowed: selectHasViewObjectControlFlag,
  },
  messages: {
    Icon: MessagesIcon,
    title: 'cvl_all_messages',
    selectIsAllowed: selectHasMessagesControlFlag,
    selectBadgeCount: selectTextMessagesUnreadAmount,
  },
  orders: { Icon: OrdersIcon, title: 'cvl_orders', selectIsAllowed: selectHasViewOrderControlFlag },
  drivers: {
    Icon: DriversIcon,
    title: 'rv_drivers',
    selectIsAllowed: selectHasViewDriversControlFlag,
    selectBadgeCount: (state) => (selectHighestRdtInfringementLevel(state) ? 1 : 0),
    Badge: DriversBadge,
  },
  notifications: {
    Icon: NotificationIcon,
    title: 'mdx_notifications',
    selectIsAllowed: selectHasViewObjectEventsControlFlag,
    selectBadgeCount: selectObjectEventsCountAmount,
  },
  addresses: {
    Icon: AddressIcon,
    title: 'mdx_addresses',
    selectIsAllowed: selectHasViewAddressControlFlag,
  },
  settings: { Icon: SettingsIcon, title: 'mdx_settings' },
  more: {
    Icon: MenuVerticalIcon,
    title: 'cvl_more',
    selectBadgeCount: selectNavigationTabBarIconMoreBadge,
    Badge: MoreBadge,
  },
};
