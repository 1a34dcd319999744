import type { ComponentType } from 'react';
import { AddressIcon } from '@/ui/icons/AddressIcon';
import { DriversIcon } from '@/ui/icons/DriversIcon';
import type { IconProps } from '@/ui/icons/Icon';
import { MapIcon } from '@/ui/icons/MapIcon';
import { MenuVerticalIcon } from '@/ui/icons/MenuVerticalIcon';
import { MessagesIcon } from '@/ui/icons/MessagesIcon';
import { NotificationIcon } from '@/ui/icons/NotificationIcon';
import { OrdersIcon } from '@/ui/icons/OrdersIcon';
import { SettingsIcon } from '@/ui/icons/SettingsIcon';
import { VehicleIcon } from '@/ui/icons/VehicleIcon';

interface ModuleLook {
  readonly Icon: ComponentType<IconProps>;
  /** A key for `translate`. */
  readonly label: string;
}

/** What a module is called, and its sign, in the tab bar and in menus. */
export const MODULE_LOOKS: Readonly<Record<string, ModuleLook>> = {
  addresses: { Icon: AddressIcon, label: 'mdx_addresses' },
  drivers: { Icon: DriversIcon, label: 'rv_drivers' },
  map: { Icon: MapIcon, label: 'cvl_map' },
  messages: { Icon: MessagesIcon, label: 'cvl_all_messages' },
  more: { Icon: MenuVerticalIcon, label: 'cvl_more' },
  notifications: { Icon: NotificationIcon, label: 'mdx_notifications' },
  objects: { Icon: VehicleIcon, label: 'cvl_vehicles' },
  orders: { Icon: OrdersIcon, label: 'cvl_orders' },
  settings: { Icon: SettingsIcon, label: 'mdx_settings' },
};
