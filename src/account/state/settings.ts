import { createSelector } from 'reselect';
import type { State } from '@/core/types';
import { ROUTES } from '@/server/model/routes';
import { defineResource } from '@/server/state/defineResource';
import { settingPropType } from '@/vocabulary/settings';
import {
  ADDRESS_COLOR_LABELS,
  getCoBrandingStyle,
  getHideSpeed,
  getSettingValue,
  getTrackingDataHidden,
} from '../model/settings';

/** The service keeps settings for several applications; this bundle is ours. */
const SETTINGS_BUNDLE = 'meridox';

/** The user's effective settings on the service. Device preferences are in `settingsModule`. */
export const settingsResource = defineResource({
  name: 'settings',
  key: 'name',
  schema: settingPropType,
  route: ROUTES.SETTINGS,
  isEssential: true,
  query: { bundle: SETTINGS_BUNDLE },
  cache: true,
  bootstrap: 'refresh',
  refreshOnResume: true,
});

export const {
  receive: receiveSettings,
  select: selectSettings,
  selectData: selectSettingsData,
} = settingsResource;

export const selectSettingsAddressColorLabels = createSelector([selectSettingsData], (settings) =>
  getSettingValue(settings, ADDRESS_COLOR_LABELS),
);
export const selectSettingsCoBrandingStyle = createSelector(
  [selectSettingsData],
  getCoBrandingStyle,
);
export const selectSettingsHideSpeed = createSelector([selectSettingsData], getHideSpeed);

/** Hidden until the settings have loaded. */
export const selectTrackingDataHidden = (state: State): boolean =>
  selectSettings(state).lastFetched === null || getTrackingDataHidden(selectSettingsData(state));
