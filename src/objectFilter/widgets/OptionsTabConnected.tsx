/*
 * Puts together the options tab from up to three sections: the map's own settings, the markers of
 * objects on the map, and the sorting and content of the list. Whether the map is open and whether
 * there are vehicles or assets decide between them. The cards inside are connected to the store
 * themselves, so this component passes them no data.
 */
import { useSelector } from 'react-redux';
import { useIntl } from '@/intl/model/useIntl';
import { selectIsMapOpen } from '@/map/state/mapModule';
import { SettingsMapMarkersConnected } from '@/map/widgets/settings/SettingsMapMarkersConnected';
import { SettingsMapOptionsConnected } from '@/map/widgets/settings/SettingsMapOptionsConnected';
import { SettingsMapProviderConnected } from '@/map/widgets/settings/SettingsMapProviderConnected';
import { SmartFilterScrollView } from '@/ui/filters/SmartFilterScrollView';
import { SmartFilterSeparator } from '@/ui/filters/SmartFilterSeparator';
import {
  selectAreAssetsAvailable,
  selectAreVehiclesAvailable,
} from '../state/objectSmartFilterSections';
import { ListAppearanceCardConnected } from './ListAppearanceCardConnected';
import { ListSortingCardConnected } from './ListSortingCardConnected';
import { NoObjectData } from './NoObjectData';

/** The sort order and row content of the list and, on the map, the map's settings. */
export function OptionsTabConnected() {
  const { translate } = useIntl();
  const areVehiclesAvailable = useSelector(selectAreVehiclesAvailable);
  const areAssetsAvailable = useSelector(selectAreAssetsAvailable);
  const isMapOpen = useSelector(selectIsMapOpen);
  // Either class is enough. Addresses do not count here, because the list and marker sections are
  // about objects.
  const hasObjects = areVehiclesAvailable || areAssetsAvailable;
  // The map settings are useful without objects, so the placeholder appears only when the map is
  // closed as well.
  if (!hasObjects && !isMapOpen) return <NoObjectData />;
  // Map open without objects gives the map section alone, and objects without the map give the
  // list section alone. With both, all three appear. The list section takes its top padding only
  // when the map is open, as it is otherwise the first one.
  return (
    <SmartFilterScrollView testId="vehicle-filter-tab-options">
      {isMapOpen && (
        <>
          <SmartFilterSeparator text={translate('cvl_settings_map_section')} />
          <SettingsMapProviderConnected />
          <SettingsMapOptionsConnected />
        </>
      )}
      {isMapOpen && hasObjects && (
        <>
          <SmartFilterSeparator
            hasPaddingTop
            text={translate('cvl_settings_map_vehicle_section')}
          />
          <SettingsMapMarkersConnected />
        </>
      )}
      {hasObjects && (
        <>
          <SmartFilterSeparator hasPaddingTop={isMapOpen} text={translate('cvl_vehicle_list')} />
          <ListSortingCardConnected />
          <ListAppearanceCardConnected />
        </>
      )}
    </SmartFilterScrollView>
  );
}
