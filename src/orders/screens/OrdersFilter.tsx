/*
 * Offers the filter options for a list of orders: vehicles, period and workflow status. Each part
 * reads its value from the order filter's state and dispatches changes as soon as they are made,
 * so there is nothing to submit, and the button that shows the result merely goes back. The parts
 * are separate components, so each subscribes to just the state it needs.
 */
import { useDispatch, useSelector } from 'react-redux';
import { toMoment } from '@/intl/model/moments';
import { getDatePickerPredefinedPeriods, PERIODS } from '@/intl/model/periods';
import { useIntl } from '@/intl/model/useIntl';
import { selectStartOfToday } from '@/intl/state/clock';
import { selectIntlLocale } from '@/intl/state/intl';
import { navigationService } from '@/navigation/model/navigationService';
import { useFamilyRoute } from '@/navigation/widgets/useFamilyRoute';
import { LabelButtonGroup } from '@/ui/controls/LabelButtonGroup';
import { PeriodFilter } from '@/ui/filters/PeriodFilter';
import { SmartFilterScrollView } from '@/ui/filters/SmartFilterScrollView';
import { SmartFilterSeparator } from '@/ui/filters/SmartFilterSeparator';
import { SmartFilterShowScreenButton } from '@/ui/filters/SmartFilterShowScreenButton';
import { ORDER_STATUS_FILTERS } from '../model/filterOrders';
import {
  changeOrderSmartFilterFilters,
  changeOrderSmartFilterSelectedInterval,
  selectOrderSmartFilterFilters,
  selectOrderSmartFilterSelectedInterval,
  selectOrderSmartFilterSelectedObjectIds,
} from '../state/orderSmartFilter';
import { selectOrderSmartFilterObjectsFilterCounter } from '../state/orderVehicles';
import { OrderFilterScreenConnected } from '../widgets/OrderFilterScreenConnected';

/**
 * These ids are turned into labelled periods during rendering, because the labels depend on the
 * locale and the translations.
 */
const PERIOD_IDS = [
  PERIODS.PERIOD_NEXT_WEEK_FROM_NOW,
  PERIODS.PERIOD_LAST_7_DAYS_AND_TOMORROW,
  PERIODS.PERIOD_THIS_WEEK,
];

/**
 * The number and the active mark come from different selectors: the mark is on as soon as one
 * vehicle id is selected, whatever the counter says. The selectors are called inside the props,
 * which is allowed only because they run unconditionally on every render.
 */
function VehiclesButton() {
  const { translate } = useIntl();
  return (
    <SmartFilterShowScreenButton
      counter={useSelector(selectOrderSmartFilterObjectsFilterCounter)}
      onPress={() => navigationService.navigate('orders/filter/objects')}
      showFilterActive={useSelector(selectOrderSmartFilterSelectedObjectIds).length > 0}
      text={translate('cvl_vehicles')}
    />
  );
}

function OrderPeriodFilter() {
  const { translate } = useIntl();
  const dispatch = useDispatch();
  const locale = useSelector(selectIntlLocale);
  // The start of today is taken from the clock state, so the limits derived from it are computed
  // anew when that state moves on to another day, even if the screen stays open.
  const today = toMoment(useSelector(selectStartOfToday));
  return (
    <PeriodFilter
      max={today.add(2, 'years')}
      min={today.subtract(90, 'days')}
      minRangeDuration={1}
      onChangeInterval={(interval) => dispatch(changeOrderSmartFilterSelectedInterval(interval))}
      predefinedPeriods={getDatePickerPredefinedPeriods(PERIOD_IDS, locale, translate)}
      value={useSelector(selectOrderSmartFilterSelectedInterval)}
    />
  );
}

function OrderStatusFilter() {
  const { translate } = useIntl();
  const dispatch = useDispatch();
  // Holds a flag for each filter type, and several can be on together since each button reads its
  // own.
  const filters = useSelector(selectOrderSmartFilterFilters);
  return (
    <LabelButtonGroup
      buttons={ORDER_STATUS_FILTERS.map(({ label, type }) => ({
        isActive: filters[type],
        // Sends only the type, not the wanted value, so the reducer has to work out the new flag
        // from the current one.
        onPress: () => dispatch(changeOrderSmartFilterFilters(type)),
        text: translate(label),
      }))}
      headline={translate('mdx_orders_workflow_status')}
    />
  );
}

/** Edits the open module's filter. The list fetches a new period when it regains focus. */
export default function OrdersFilter() {
  const { translate } = useIntl();
  // The same screen serves several modules under different route names. Only under 'orders/filter'
  // is the choice of vehicles offered.
  const isForAllVehicles = useFamilyRoute('orderFilter') === 'orders/filter';
  return (
    <OrderFilterScreenConnected
      onShow={navigationService.back}
      title={translate('cvl_filter_options')}
    >
      <SmartFilterScrollView>
        <SmartFilterSeparator text={translate('cvl_orders')} />
        {isForAllVehicles && <VehiclesButton />}
        <OrderPeriodFilter />
        <OrderStatusFilter />
      </SmartFilterScrollView>
    </OrderFilterScreenConnected>
  );
}
