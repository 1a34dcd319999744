import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import {
  selectHasViewAddressControlFlag,
  selectHasViewObjectControlFlag,
} from '@/account/state/permissions';
import { refreshAddressGroupAddresses } from '@/addresses/state/addressGroupAddresses';
import { refreshAddressGroups } from '@/addresses/state/addressGroups';
import { useIntl } from '@/intl/model/useIntl';
import { selectIsMapOpen } from '@/map/state/mapModule';
import { navigationService } from '@/navigation/model/navigationService';
import { SmartFilterContainer } from '@/ui/filters/SmartFilterContainer';
import { Header } from '@/ui/layout/Header';
import { StyledTabContainer } from '@/ui/layout/StyledTabContainer';
import { StyledTabs } from '@/ui/layout/StyledTabs';
import { StyledTextTab } from '@/ui/layout/StyledTextTab';
import { OBJECT_SMART_FILTER_TABS, type ObjectFilterTab } from '../model/filterChoices';
import { requestObjectGroupObjects } from '../state/objectGroupObjects';
import { requestObjectGroups } from '../state/objectGroups';
import {
  changeSelectedTabId,
  selectObjectSmartFilterSelectedTabId,
} from '../state/objectSmartFilter';
import { FilterButtonBarConnected } from '../widgets/filter/FilterButtonBarConnected';
import { FiltersTabConnected } from '../widgets/filter/FiltersTabConnected';
import { OptionsTabConnected } from '../widgets/filter/OptionsTabConnected';

const { FILTER_TAB, OPTIONS_TAB } = OBJECT_SMART_FILTER_TABS;

function useGroups(): void {
  const dispatch = useDispatch();
  const hasAddresses = useSelector(selectHasViewAddressControlFlag);
  const isMapOpen = useSelector(selectIsMapOpen);
  useEffect(() => {
    dispatch(requestObjectGroupObjects());
    dispatch(requestObjectGroups());
  }, [dispatch]);
  useEffect(() => {
    if (!isMapOpen || !hasAddresses) return;
    dispatch(refreshAddressGroupAddresses());
    dispatch(refreshAddressGroups());
  }, [dispatch, hasAddresses, isMapOpen]);
}

/** The filter screen of the map and the objects tab. Each module has its own filter state. */
export default function ObjectsFilter() {
  const { translate } = useIntl();
  const dispatch = useDispatch();
  const hasAddresses = useSelector(selectHasViewAddressControlFlag);
  const hasObjects = useSelector(selectHasViewObjectControlFlag);
  const savedTabId = useSelector(selectObjectSmartFilterSelectedTabId);
  useGroups();

  const hasFilter = hasObjects || hasAddresses;
  const tabId = hasFilter && savedTabId !== OPTIONS_TAB ? FILTER_TAB : OPTIONS_TAB;
  return (
    <SmartFilterContainer>
      <Header title={translate('cvl_filter_options')} />
      <StyledTabs
        onChange={(id) => dispatch(changeSelectedTabId(id as ObjectFilterTab))}
        selectedTabId={tabId}
      >
        {hasFilter && (
          <StyledTextTab
            tabId={FILTER_TAB}
            testId="styled-text-tab-filter"
            text={translate('rv_filter')}
          />
        )}
        <StyledTextTab
          tabId={OPTIONS_TAB}
          testId="styled-text-tab-options"
          text={translate('cvl_settings_map_options_section')}
        />
      </StyledTabs>
      <StyledTabContainer>
        {tabId === FILTER_TAB ? (
          <FiltersTabConnected
            onShowGroups={() => navigationService.navigate('objectFilterGroups')}
          />
        ) : (
          <OptionsTabConnected />
        )}
      </StyledTabContainer>
      <FilterButtonBarConnected />
    </SmartFilterContainer>
  );
}
