import { useDispatch, useSelector } from 'react-redux';
import { useIntl } from '@/intl/model/useIntl';
import { SmartFilterTabs } from '@/ui/filters/SmartFilterTabs';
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
      <SmartFilterTabs
        filter={<DriversSmartFilterFilterTab />}
        onChange={(id) => dispatch(changeDriversSmartFilterSelectedTabId(id))}
        options={<DriversSmartFilterOptionsTab />}
        selectedTabId={tabId}
      />
    </DriversFilterScreen>
  );
}
