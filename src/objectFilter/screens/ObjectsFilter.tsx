import { useDispatch, useSelector } from 'react-redux';
import {
  selectHasViewAddressControlFlag,
  selectHasViewObjectControlFlag,
} from '@/account/state/permissions';
import { addressGroupAddressesResource } from '@/addresses/state/addressGroupAddresses';
import { addressGroupsResource } from '@/addresses/state/addressGroups';
import { insertArrayIf } from '@/core/lists';
import { useIntl } from '@/intl/model/useIntl';
import { selectIsMapOpen } from '@/map/state/mapModule';
import { navigationService } from '@/navigation/model/navigationService';
import { objectGroupObjectsResource } from '@/objects/state/objectGroupObjects';
import { objectGroupsResource } from '@/objects/state/objectGroups';
import {
  changeSelectedTabId,
  selectObjectSmartFilterSelectedTabId,
} from '@/objects/state/objectSmartFilter';
import { useResources } from '@/sync/widgets/useResources';
import { SmartFilterContainer } from '@/ui/filters/SmartFilterContainer';
import { SmartFilterTabs } from '@/ui/filters/SmartFilterTabs';
import { Header } from '@/ui/layout/Header';
import { FilterButtonBarConnected } from '../widgets/FilterButtonBarConnected';
import { FiltersTabConnected } from '../widgets/FiltersTabConnected';
import { OptionsTabConnected } from '../widgets/OptionsTabConnected';

/** The filter screen of the map and the objects tab. Each module has its own filter state. */
export default function ObjectsFilter() {
  const { translate } = useIntl();
  const dispatch = useDispatch();
  const hasAddresses = useSelector(selectHasViewAddressControlFlag);
  const hasObjects = useSelector(selectHasViewObjectControlFlag);
  const tabId = useSelector(selectObjectSmartFilterSelectedTabId);
  const showsAddresses = useSelector(selectIsMapOpen) && hasAddresses;
  useResources([
    objectGroupObjectsResource,
    objectGroupsResource,
    ...insertArrayIf(showsAddresses, addressGroupAddressesResource, addressGroupsResource),
  ]);

  return (
    <SmartFilterContainer>
      <Header title={translate('cvl_filter_options')} />
      <SmartFilterTabs
        filter={
          (hasObjects || hasAddresses) && (
            <FiltersTabConnected
              onShowGroups={() => navigationService.navigate('objectFilterGroups')}
            />
          )
        }
        onChange={(id) => dispatch(changeSelectedTabId(id))}
        options={<OptionsTabConnected />}
        selectedTabId={tabId}
      />
      <FilterButtonBarConnected />
    </SmartFilterContainer>
  );
}
