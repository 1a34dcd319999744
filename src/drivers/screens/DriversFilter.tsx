import { useDispatch, useSelector } from 'react-redux';
import { useIntl } from '@/intl/model/useIntl';
import { StyledTabContainer } from '@/ui/layout/StyledTabContainer';
import { StyledTabs } from '@/ui/layout/StyledTabs';
import { StyledTextTab } from '@/ui/layout/StyledTextTab';
import {
  changeDriversSmartFilterSelectedTabId,
  selectDriversSmartFilterSelectedTabId,
} from '../state/driversSmartFilter';
import { DriversFilterScreen } from '../widgets/filter/DriversFilterScreen';
import { DriversSmartFilterFilterTab } from '../widgets/filter/DriversSmartFilterFilterTab';
import { DriversSmartFilterOptionsTab } from '../widgets/filter/DriversSmartFilterOptionsTab';

export default function DriversFilter() {
  const { translate } = useIntl();
  const dispatch = useDispatch();
  const tabId = useSelector(selectDriversSmartFilterSelectedTabId);
  return (
    <DriversFilterScreen title={translate('cvl_filter_options')}>
      <StyledTabs
        onChange={(id) => dispatch(changeDriversSmartFilterSelectedTabId(id))}
        selectedTabId={tabId}
      >
        <StyledTextTab
          tabId="filter"
          testId="styled-text-tab-filter"
          text={translate('rv_filter')}
        />
        <StyledTextTab
          tabId="options"
          testId="styled-text-tab-options"
          text={translate('cvl_settings_map_options_section')}
        />
      </StyledTabs>
      <StyledTabContainer>
        {tabId === 'filter' ? <DriversSmartFilterFilterTab /> : <DriversSmartFilterOptionsTab />}
      </StyledTabContainer>
    </DriversFilterScreen>
  );
}
