import { createSelector } from 'reselect';
import { getChosenInterval, getLast7DaysAndTomorrow, type Interval } from '@/intl/model/intervals';
import { selectStartOfToday } from '@/intl/state/clock';
import { createModuleFilter } from '@/navigation/state/createModuleFilter';
import type { OrderStatusFilters } from '../model/filterOrders';

interface OrderFilter {
  readonly filters: OrderStatusFilters;
  /** Searches the vehicle picker. */
  readonly objectsSearchTerm: string;
  readonly searchTerm: string;
  /** `null` means the last seven days and tomorrow, computed when used. */
  readonly selectedInterval: Interval | null;
  /** Empty for all vehicles. */
  readonly selectedObjectIds: readonly string[];
}

const filter = createModuleFilter<OrderFilter>({
  name: 'orderSmartFilter',
  moduleNames: ['map', 'objects', 'orders'],
  initialChoices: {
    filters: {},
    objectsSearchTerm: '',
    searchTerm: '',
    selectedInterval: null,
    selectedObjectIds: [],
  },
  cache: { scope: 'user', omit: ['selectedInterval'] },
});

export const orderSmartFilterSlice = filter.slice;

export const changeOrderSmartFilterFilters = filter.createFlagToggle('filters', 'CHANGE_FILTER');
export const changeOrderSmartFilterObjectsSearchTerm = filter.createChange(
  'objectsSearchTerm',
  'CHANGE_VEHICLE_SEARCH_TERM',
);
export const changeOrderSmartFilterSearchTerm = filter.createChange('searchTerm');
export const changeOrderSmartFilterSelectedInterval =
  filter.createIntervalChange(getLast7DaysAndTomorrow);
export const changeOrderSmartFilterSelectedObjectIds = filter.createListToggle('selectedObjectIds');
export const resetOrderSmartFilter = filter.createReset();

export const selectOrderSmartFilterData = filter.selectChoices;
export const selectOrderSmartFilterFilters = filter.createSelect('filters');
export const selectOrderSmartFilterSearchTerm = filter.createSelect('searchTerm');
export const selectOrderSmartFilterSelectedObjectIds = filter.createSelect('selectedObjectIds');
export const selectOrderSmartFilterVehicleSearchTerm = filter.createSelect('objectsSearchTerm');

export const selectOrderSmartFilterSelectedInterval = createSelector(
  [filter.createSelect('selectedInterval'), selectStartOfToday],
  (selectedInterval) => getChosenInterval(selectedInterval, getLast7DaysAndTomorrow),
);

export const selectOrderSmartFilterIsInitial = filter.createSelectIsInitial({
  ignore: ['objectsSearchTerm'],
});
