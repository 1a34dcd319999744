import {
  filterActionsForReducerByStartsWith,
  isValidAction,
  type SliceReducer,
} from '@/core/reducers';
import {
  INITIAL_STATE as RESOURCE_INITIAL_STATE,
  type ResourceState,
} from '@/core/resource/resourceState';
import { createSelectorForResourceData } from '@/core/resource/selectors';
import type { FuelEfficiencyUnitKey } from '@/intl/model/units';

/** The user's own preferences on this device. His settings at the service: `settings`. */
export const SETTINGS_MODULE_RESOURCE_NAME = 'settingsModule';

export interface SettingsModuleData {
  /** The questions of the first start were answered. */
  readonly didAskForInitialPermissions: boolean;
  readonly enableSelectableText: boolean;
  /** Without a choice the unit follows the language. */
  readonly fuelEfficiencyUnitKey: FuelEfficiencyUnitKey | null;
  /** Consent to counting what he does; `analyticsConsent` puts it into effect. */
  readonly isPrivacyPolicyAccepted: boolean;
  /** Stands in until the settings of push notifications are known. */
  readonly isPushNotificationsAccepted: boolean;
  /** Without a choice the units follow the language. */
  readonly useMetricSystem: boolean | null;
}
export type SettingsModuleState = ResourceState<SettingsModuleData>;

export const INITIAL_STATE: SettingsModuleState = {
  ...RESOURCE_INITIAL_STATE,
  data: {
    didAskForInitialPermissions: false,
    enableSelectableText: true,
    fuelEfficiencyUnitKey: null,
    isPrivacyPolicyAccepted: false,
    isPushNotificationsAccepted: false,
    useMetricSystem: null,
  },
};

export const CHANGE_USE_METRIC_SYSTEM_SAGA = 'settingsModule/CHANGE_USE_METRIC_SYSTEM_SAGA';
export const CHANGE_USE_METRIC_SYSTEM = 'settingsModule/CHANGE_USE_METRIC_SYSTEM';
export const CHANGE_FUEL_EFFICIENCY_UNIT_SAGA = 'settingsModule/CHANGE_FUEL_EFFICIENCY_UNIT_SAGA';
export const CHANGE_FUEL_EFFICIENCY_UNIT = 'settingsModule/CHANGE_FUEL_EFFICIENCY_UNIT';
export const TOGGLE_IS_PRIVACY_POLICY_ACCEPTED = 'settingsModule/TOGGLE_IS_PRIVACY_POLICY_ACCEPTED';
export const TOGGLE_DID_ASK_FOR_INITIAL_PERMISSIONS =
  'settingsModule/TOGGLE_DID_ASK_FOR_INITIAL_PERMISSIONS';
export const TOGGLE_USE_SELECTABLE_TEXT = 'settingsModule/TOGGLE_USE_SELECTABLE_TEXT';

const now = () => ({ lastModified: Date.now() });

export const changeUseMetricSystem = (useMetricSystem: boolean) => ({
  type: CHANGE_USE_METRIC_SYSTEM_SAGA,
  useMetricSystem,
  ...now(),
});
export const changeFuelEfficiencyUnitKey = (fuelEfficiencyUnitKey: FuelEfficiencyUnitKey) => ({
  type: CHANGE_FUEL_EFFICIENCY_UNIT_SAGA,
  fuelEfficiencyUnitKey,
  ...now(),
});
export const toggleIsPrivacyPolicyAccepted = () => ({
  type: TOGGLE_IS_PRIVACY_POLICY_ACCEPTED,
  ...now(),
});
export const toggleDidAskForInitialPermissions = () => ({
  type: TOGGLE_DID_ASK_FOR_INITIAL_PERMISSIONS,
  ...now(),
});
export const toggleUseSelectableText = () => ({ type: TOGGLE_USE_SELECTABLE_TEXT, ...now() });

export const handleSettingsModule: SliceReducer<SettingsModuleState> = (
  state = INITIAL_STATE,
  action,
) => {
  if (!isValidAction(action)) return state;
  const change = (data: Partial<SettingsModuleData>): SettingsModuleState => ({
    ...state,
    data: { ...state.data, ...data },
    isInitialState: false,
    lastModified: action.lastModified as number,
  });
  switch (action.type) {
    case CHANGE_USE_METRIC_SYSTEM:
      return change({ useMetricSystem: action.useMetricSystem as boolean });
    case CHANGE_FUEL_EFFICIENCY_UNIT:
      return change({
        fuelEfficiencyUnitKey: action.fuelEfficiencyUnitKey as FuelEfficiencyUnitKey,
      });
    case TOGGLE_IS_PRIVACY_POLICY_ACCEPTED:
      return change({ isPrivacyPolicyAccepted: !state.data.isPrivacyPolicyAccepted });
    case TOGGLE_DID_ASK_FOR_INITIAL_PERMISSIONS:
      return change({ didAskForInitialPermissions: !state.data.didAskForInitialPermissions });
    case TOGGLE_USE_SELECTABLE_TEXT:
      return change({ enableSelectableText: !state.data.enableSelectableText });
    default:
      return state;
  }
};

export const settingsModuleReducer = {
  [SETTINGS_MODULE_RESOURCE_NAME]: filterActionsForReducerByStartsWith(
    handleSettingsModule,
    SETTINGS_MODULE_RESOURCE_NAME,
  ),
};

const selectField = <Key extends keyof SettingsModuleData>(key: Key) =>
  createSelectorForResourceData(SETTINGS_MODULE_RESOURCE_NAME, INITIAL_STATE, key);

export const selectSettingsModuleData = createSelectorForResourceData(
  SETTINGS_MODULE_RESOURCE_NAME,
  INITIAL_STATE,
);
export const selectDidAskForInitialPermissions = selectField('didAskForInitialPermissions');
export const selectIsPrivacyPolicyAccepted = selectField('isPrivacyPolicyAccepted');
export const selectSettingsModuleFuelEfficiencyUnitKey = selectField('fuelEfficiencyUnitKey');
export const selectSettingsModuleSelectableTextEnabled = selectField('enableSelectableText');
export const selectSettingsModuleUseMetricSystem = selectField('useMetricSystem');
