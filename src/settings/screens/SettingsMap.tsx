import { useSelector } from 'react-redux';
import { selectHasViewObjectControlFlag } from '@/account/state/permissions';
import { useIntl } from '@/intl/model/useIntl';
import { selectHasAnyMapControlFlag } from '@/map/state/mapView';
import { SettingsMapMarkersConnected } from '@/map/widgets/settings/SettingsMapMarkersConnected';
import { SettingsMapOptionsConnected } from '@/map/widgets/settings/SettingsMapOptionsConnected';
import { SettingsMapProviderConnected } from '@/map/widgets/settings/SettingsMapProviderConnected';
import { SettingsContent } from '../widgets/SettingsContent';
import { SettingsGroup } from '../widgets/SettingsGroup';

export default function SettingsMap() {
  const { translate } = useIntl();
  const hasMap = useSelector(selectHasAnyMapControlFlag);
  const hasObjects = useSelector(selectHasViewObjectControlFlag);
  return (
    <SettingsContent title={translate('cvl_settings_map_view_title')}>
      {hasMap && (
        <SettingsGroup title={translate('cvl_settings_map_section')}>
          <SettingsMapProviderConnected />
          <SettingsMapOptionsConnected />
        </SettingsGroup>
      )}
      {hasMap && hasObjects && (
        <SettingsGroup title={translate('cvl_settings_map_vehicle_section')}>
          <SettingsMapMarkersConnected />
        </SettingsGroup>
      )}
    </SettingsContent>
  );
}
