import { createModuleState } from '../createModuleState';

interface SettingsModuleData {
  /** The user has responded to the consent dialog of the first start. */
  readonly didAskForInitialPermissions: boolean;
  /** A `FuelEfficiencyUnitKey`; `null` follows the locale. */
  readonly fuelEfficiencyUnitKey: string | null;
  /** Consent to analytics, applied by `analyticsConsentSaga`. */
  readonly isPrivacyPolicyAccepted: boolean;
  /** `null` follows the locale. */
  readonly useMetricSystem: boolean | null;
}

/**
 * The user's preferences on this device, in `core` because `intl` reads the units. The settings
 * stored by the service are the `settings` resource.
 */
const settingsModule = createModuleState<SettingsModuleData>({
  name: 'settingsModule',
  initialData: {
    didAskForInitialPermissions: false,
    fuelEfficiencyUnitKey: null,
    isPrivacyPolicyAccepted: false,
    useMetricSystem: null,
  },
  cache: { scope: 'user' },
});

export const settingsModuleSlice = settingsModule.slice;

export const changeUseMetricSystem = settingsModule.createChange('useMetricSystem');
export const changeFuelEfficiencyUnitKey = settingsModule.createChange(
  'fuelEfficiencyUnitKey',
  'CHANGE_FUEL_EFFICIENCY_UNIT',
);
export const toggleIsPrivacyPolicyAccepted = settingsModule.createToggle('isPrivacyPolicyAccepted');
export const toggleDidAskForInitialPermissions = settingsModule.createToggle(
  'didAskForInitialPermissions',
);

export const selectDidAskForInitialPermissions = settingsModule.createSelect(
  'didAskForInitialPermissions',
);
export const selectIsPrivacyPolicyAccepted = settingsModule.createSelect('isPrivacyPolicyAccepted');
export const selectSettingsModuleFuelEfficiencyUnitKey =
  settingsModule.createSelect('fuelEfficiencyUnitKey');
export const selectSettingsModuleUseMetricSystem = settingsModule.createSelect('useMetricSystem');
