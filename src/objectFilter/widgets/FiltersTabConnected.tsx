/*
 * Builds the filter tab from up to three blocks: vehicles, assets and addresses. Two conditions
 * apply to a block: availability decides whether its separator with the switch appears, and the
 * show flag decides whether the content below it does. Vehicle and asset blocks hold a button to
 * the group list and the cards from filterCards. A switch only dispatches, and the changed flag
 * returns through the selectors and renders the tab again.
 */
import { useDispatch, useSelector } from 'react-redux';
import { AddressFilterCardsConnected } from '@/addresses/widgets/filter/AddressFilterCardsConnected';
import { useIntl } from '@/intl/model/useIntl';
import { changeMapViewShowAddresses, selectMapViewShowAddresses } from '@/map/state/mapView';
import { OBJECT_SMART_FILTER_SECTIONS } from '@/objects/model/filterChoices';
import {
  selectObjectSmartFilterShowAssets,
  selectObjectSmartFilterShowVehicles,
  toggleShowAssets,
  toggleShowVehicles,
} from '@/objects/state/objectSmartFilter';
import { selectFilteredObjectsLoadStatus } from '@/objects/state/objectsLoadStatus';
import { SmartFilterScrollView } from '@/ui/filters/SmartFilterScrollView';
import { SmartFilterSeparator } from '@/ui/filters/SmartFilterSeparator';
import {
  selectObjectSmartFilterAddressesCount,
  selectObjectSmartFilterObjectClassCount,
} from '../state/objectFilterCounts';
import {
  selectAreAddressesAvailable,
  selectAreAssetsAvailable,
  selectAreVehiclesAvailable,
} from '../state/objectSmartFilterSections';
import { FilterCardConnected } from './FilterCardConnected';
import { ASSET_CARDS, type FilterCard, VEHICLE_CARDS } from './filterCards';
import { GroupsButtonConnected } from './GroupsButtonConnected';
import { NoObjectData } from './NoObjectData';

const { ASSETS_SECTION, VEHICLES_SECTION } = OBJECT_SMART_FILTER_SECTIONS;

/**
 * The headline doubles as the React key, so it must be unique within one card list. Both lists
 * contain 'cvl_status', which does not clash because they are rendered in separate fragments.
 */
const renderCards = (cards: readonly FilterCard[]) =>
  cards.map((card) => <FilterCardConnected card={card} key={card.headline} />);

/**
 * Opening the group list is left to the caller: the callback is handed down to both group buttons,
 * which call it after storing their section.
 */
export function FiltersTabConnected({ onShowGroups }: { onShowGroups: () => void }) {
  const { translate } = useIntl();
  const dispatch = useDispatch();
  const areVehiclesAvailable = useSelector(selectAreVehiclesAvailable);
  const areAssetsAvailable = useSelector(selectAreAssetsAvailable);
  // This is false whenever the map is closed, so the address block below needs no map check of its
  // own.
  const areAddressesAvailable = useSelector(selectAreAddressesAvailable);
  const showVehicles = useSelector(selectObjectSmartFilterShowVehicles);
  const showAssets = useSelector(selectObjectSmartFilterShowAssets);
  // This flag belongs to the map view, not to the object filter. Its switch dispatches the new
  // value, whereas the vehicle and asset switches dispatch a toggle without one.
  const showAddresses = useSelector(selectMapViewShowAddresses);
  const counts = useSelector(selectObjectSmartFilterObjectClassCount);
  // Holds back the vehicle and asset counts until the objects have loaded. The address count is
  // passed on regardless.
  const isCounted = useSelector(selectFilteredObjectsLoadStatus) === 'loaded';
  const addressesCount = useSelector(selectObjectSmartFilterAddressesCount);

  // The placeholder needs all three to be missing. On the map with addresses but no objects, the
  // tab still renders and shows just the address block.
  if (!areVehiclesAvailable && !areAssetsAvailable && !areAddressesAvailable) {
    return <NoObjectData />;
  }
  // A block that is switched off keeps its separator, since that holds the switch to bring it
  // back. With vehicles available but showVehicles false, only the vehicle separator is left of
  // that block.
  return (
    <SmartFilterScrollView testId="vehicle-filter-tab-filters">
      {areVehiclesAvailable && (
        <SmartFilterSeparator
          count={isCounted ? counts.vehicles : undefined}
          onToggle={() => dispatch(toggleShowVehicles())}
          text={translate('cvl_vehicles')}
          value={showVehicles}
        />
      )}
      {areVehiclesAvailable && showVehicles && (
        <>
          <GroupsButtonConnected onShowGroups={onShowGroups} section={VEHICLES_SECTION} />
          {renderCards(VEHICLE_CARDS)}
        </>
      )}
      {areAssetsAvailable && (
        <SmartFilterSeparator
          count={isCounted ? counts.assets : undefined}
          hasPaddingTop
          onToggle={() => dispatch(toggleShowAssets())}
          text={translate('cvl_assets')}
          value={showAssets}
        />
      )}
      {areAssetsAvailable && showAssets && (
        <>
          <GroupsButtonConnected onShowGroups={onShowGroups} section={ASSETS_SECTION} />
          {renderCards(ASSET_CARDS)}
        </>
      )}
      {areAddressesAvailable && (
        <SmartFilterSeparator
          count={addressesCount}
          hasPaddingTop
          onToggle={(value) => dispatch(changeMapViewShowAddresses(value))}
          text={translate('mdx_addresses')}
          value={showAddresses}
        />
      )}
      {areAddressesAvailable && showAddresses && <AddressFilterCardsConnected />}
    </SmartFilterScrollView>
  );
}
