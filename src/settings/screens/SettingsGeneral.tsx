import { isDevelopment } from '@/core/config';
import { useIntl } from '@/intl/model/useIntl';
import { SettingsAnalyticsCardConnected } from '../widgets/SettingsAnalyticsCardConnected';
import { SettingsContent } from '../widgets/SettingsContent';
import { SettingsDistUnitCardConnected } from '../widgets/SettingsDistUnitCardConnected';
import { SettingsFuelEfficiencyCardConnected } from '../widgets/SettingsFuelEfficiencyCardConnected';
import { SettingsGroup } from '../widgets/SettingsGroup';
import { SettingsNavigationCardConnected } from '../widgets/SettingsNavigationCardConnected';

export default function SettingsGeneral() {
  const { translate } = useIntl();
  return (
    <SettingsContent title={translate('cvl_settings_general_title')}>
      <SettingsGroup testId="settings-group" title={translate('cvl_settings_navigation_title')}>
        <SettingsNavigationCardConnected />
      </SettingsGroup>
      <SettingsGroup title={translate('mdx_units')}>
        <SettingsDistUnitCardConnected />
        {isDevelopment() && <SettingsFuelEfficiencyCardConnected />}
      </SettingsGroup>
      <SettingsGroup title={translate('cvl_improvements_title')}>
        <SettingsAnalyticsCardConnected />
      </SettingsGroup>
    </SettingsContent>
  );
}
