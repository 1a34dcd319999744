import type { ComponentType } from 'react';
import { shallowEqual, useSelector } from 'react-redux';
import {
  selectHasMessagesControlFlag,
  selectHasViewPushNotificationsControlFlag,
} from '@/account/state/permissions';
import { isProduction } from '@/core/config';
import { insertArrayIf } from '@/core/lists';
import type { State } from '@/core/types';
import { useIntl } from '@/intl/model/useIntl';
import { selectHasAnyMapControlFlag } from '@/map/state/mapView';
import { NAVIGATOR_MODULE_NAMES, NAVIGATOR_ROUTE_NAMES } from '@/navigation/model/names';
import { navigationService } from '@/navigation/model/navigationService';
import type { PlainTarget } from '@/navigation/model/params';
import { AppearanceIcon } from '@/ui/icons/AppearanceIcon';
import { BellIcon } from '@/ui/icons/BellIcon';
import { DescriptionIcon } from '@/ui/icons/DescriptionIcon';
import type { IconProps } from '@/ui/icons/Icon';
import { MapIcon } from '@/ui/icons/MapIcon';
import { MessagesIcon } from '@/ui/icons/MessagesIcon';
import { Navigation } from '../widgets/Navigation';
import { NavigationListItem } from '../widgets/NavigationListItem';
import { SettingsContent } from '../widgets/SettingsContent';

interface Entry {
  readonly Icon: ComponentType<IconProps>;
  /** If omitted, the entry is always shown. */
  readonly isAllowed?: (state: State) => boolean;
  readonly routeName: PlainTarget;
  /** A translation key. */
  readonly text: string;
}

const { MORE_MODULE } = NAVIGATOR_MODULE_NAMES;

const ENTRIES: readonly Entry[] = [
  {
    Icon: DescriptionIcon,
    routeName: NAVIGATOR_ROUTE_NAMES.SETTINGS_SCREEN_GENERAL,
    text: 'cvl_settings_general_title',
  },
  {
    Icon: BellIcon,
    isAllowed: selectHasViewPushNotificationsControlFlag,
    routeName: NAVIGATOR_ROUTE_NAMES.SETTINGS_SCREEN_PUSH_NOTIFICATIONS,
    text: 'cvl_settings_push_notifications_title',
  },
  {
    Icon: MapIcon,
    isAllowed: selectHasAnyMapControlFlag,
    routeName: NAVIGATOR_ROUTE_NAMES.SETTINGS_SCREEN_MAP,
    text: 'cvl_settings_map_view_title',
  },
  {
    Icon: MessagesIcon,
    isAllowed: selectHasMessagesControlFlag,
    routeName: NAVIGATOR_ROUTE_NAMES.SETTINGS_SCREEN_MESSAGES,
    text: 'cvl_all_messages',
  },
  ...insertArrayIf(!isProduction(), {
    Icon: AppearanceIcon,
    routeName: NAVIGATOR_ROUTE_NAMES.SETTINGS_SCREEN_APPEARANCE,
    text: 'cvl_appearance',
  }),
];

const selectEntries = (state: State) =>
  ENTRIES.filter(({ isAllowed }) => !isAllowed || isAllowed(state));

export default function SettingsMain() {
  const { translate } = useIntl();
  const entries = useSelector(selectEntries, shallowEqual);
  return (
    <SettingsContent
      onPressBack={() => navigationService.navigateToMain(MORE_MODULE)}
      title={translate('mdx_settings')}
    >
      <Navigation>
        {entries.map(({ Icon, routeName, text }) => (
          <NavigationListItem
            Icon={Icon}
            isLink
            key={routeName}
            onPress={() => navigationService.navigate(routeName)}
            text={translate(text)}
          />
        ))}
      </Navigation>
    </SettingsContent>
  );
}
