import { useIntl } from '@/intl/model/useIntl';
import { SettingsContent } from '../widgets/SettingsContent';
import { SettingsDarkModeCardConnected } from '../widgets/SettingsDarkModeCardConnected';

export default function SettingsAppearance() {
  const { translate } = useIntl();
  return (
    <SettingsContent title={translate('cvl_appearance')}>
      <SettingsDarkModeCardConnected />
    </SettingsContent>
  );
}
