import { useIntl } from '@/intl/model/useIntl';
import { SettingsAutomaticallyMarkAsReadCardConnected } from '../widgets/SettingsAutomaticallyMarkAsReadCardConnected';
import { SettingsContent } from '../widgets/SettingsContent';

export default function SettingsMessages() {
  const { translate } = useIntl();
  return (
    <SettingsContent title={translate('cvl_all_messages')}>
      <SettingsAutomaticallyMarkAsReadCardConnected />
    </SettingsContent>
  );
}
