import { createSelector } from 'reselect';
import { translate } from '@/intl/model/translate';
import { selectIntlRevision } from '@/intl/state/intl';
import { NAVIGATOR_MODULE_NAMES } from '@/navigation/model/names';
import { selectNavigationMoreMenuItems } from '@/navigation/state/tabs';

/** Shows a back button when the map is opened from the More menu. */
export const selectMapModuleHeader = createSelector(
  [selectNavigationMoreMenuItems, selectIntlRevision],
  (moreMenuItems) => ({
    showBackButton: moreMenuItems.includes(NAVIGATOR_MODULE_NAMES.MAP_MODULE),
    title: translate('cvl_map'),
  }),
);
