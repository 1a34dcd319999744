/*
 * Switches distances and speeds between metric and imperial units with two radio buttons that
 * mirror one boolean.
 */
import { useDispatch, useSelector } from 'react-redux';
import { changeUseMetricSystem } from '@/core/state/settingsModule';
import { useIntl } from '@/intl/model/useIntl';
import { selectIntlUseMetricSystem } from '@/intl/state/intl';
import { LABEL_BUTTON_TYPES } from '@/ui/controls/buttonTypes';
import { LabelButtonGroup } from '@/ui/controls/LabelButtonGroup';

export function SettingsDistUnitCardConnected() {
  const { translate } = useIntl();
  const dispatch = useDispatch();
  // Read from the intl state, while a press goes through an action of the settings module. The
  // highlighted button therefore shows the unit system the intl state reports.
  const useMetricSystem = useSelector(selectIntlUseMetricSystem);
  return (
    <LabelButtonGroup
      buttons={[
        {
          isActive: useMetricSystem,
          // Sends an explicit value, so a repeated press does not flip the setting.
          onPress: () => dispatch(changeUseMetricSystem(true)),
          text: translate('mdx_settings_units_metric_system_text'),
        },
        {
          isActive: !useMetricSystem,
          onPress: () => dispatch(changeUseMetricSystem(false)),
          text: translate('mdx_settings_units_imperial_system_text'),
        },
      ]}
      buttonType={LABEL_BUTTON_TYPES.RADIO}
      headline={translate('mdx_settings_distance-and-speed')}
    />
  );
}
