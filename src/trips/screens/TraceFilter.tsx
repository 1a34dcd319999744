import { useDispatch, useSelector } from 'react-redux';
import { useIntl } from '@/intl/model/useIntl';
import { navigationService } from '@/navigation/model/navigationService';
import { SmartFilterScreen } from '@/ui/filters/SmartFilterScreen';
import { SmartFilterScrollView } from '@/ui/filters/SmartFilterScrollView';
import {
  changeTraceSmartFilterSelectedInterval,
  resetTraceSmartFilter,
  selectTraceSmartFilterIsInitial,
  selectTraceSmartFilterSelectedInterval,
} from '../state/traceSmartFilter';
import { HistoryPeriodFilter } from '../widgets/HistoryPeriodFilter';

export default function TraceFilter() {
  const dispatch = useDispatch();
  const { translate } = useIntl();
  const interval = useSelector(selectTraceSmartFilterSelectedInterval);
  const isInitial = useSelector(selectTraceSmartFilterIsInitial);
  return (
    <SmartFilterScreen
      isResetButtonActive={!isInitial}
      onReset={() => dispatch(resetTraceSmartFilter())}
      onShow={navigationService.back}
      title={translate('cvl_filter_options')}
    >
      <SmartFilterScrollView>
        <HistoryPeriodFilter
          history={[90, 'days']}
          maxRangeDuration={7}
          onChangeInterval={(value) => dispatch(changeTraceSmartFilterSelectedInterval(value))}
          value={interval}
        />
      </SmartFilterScrollView>
    </SmartFilterScreen>
  );
}
