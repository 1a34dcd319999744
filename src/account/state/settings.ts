import { createSelector } from 'reselect';
import { createActionTypes } from '@/core/resource/actions';
import { createReducer } from '@/core/resource/createReducer';
import { createSelectors } from '@/core/resource/selectors';
import type { State } from '@/core/types';
import {
  type AccountSettings,
  ADDRESS_COLOR_LABELS,
  getCoBrandingStyle,
  getHideSpeed,
  getSettingValue,
  getTrackingDataHidden,
} from '../model/settings';

/** The settings that are in effect for the user at the service. His own on this device: `settingsModule`. */
export const SETTINGS_RESOURCE_NAME = 'settings';

export const SETTINGS_RECEIVED = createActionTypes({
  resourceName: SETTINGS_RESOURCE_NAME,
}).actionTypeReceive;

export const handleSettings = createReducer<AccountSettings>({
  resourceName: SETTINGS_RESOURCE_NAME,
  resourceKey: 'name',
});
export const settingsReducer = { [SETTINGS_RESOURCE_NAME]: handleSettings };

export const { selectorForResource: selectSettings, selectorForResourceData: selectSettingsData } =
  createSelectors<AccountSettings>({ resourceName: SETTINGS_RESOURCE_NAME });

export const selectSettingsAddressColorLabels = createSelector([selectSettingsData], (settings) =>
  getSettingValue(settings, ADDRESS_COLOR_LABELS),
);
export const selectSettingsCoBrandingStyle = createSelector([selectSettingsData], (settings) =>
  getCoBrandingStyle(settings),
);
export const selectSettingsHideSpeed = createSelector([selectSettingsData], (settings) =>
  getHideSpeed(settings),
);

/** Until the service has told its settings, what may have to be hidden stays hidden. */
export const selectTrackingDataHidden = (state: State): boolean =>
  selectSettings(state).lastFetched === null || getTrackingDataHidden(selectSettingsData(state));
