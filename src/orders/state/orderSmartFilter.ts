import { PERIODS, type Period } from '@/intl/model/periods';
import { createModuleFilter } from '@/navigation/state/createModuleFilter';
import type { OrderStatusFilters } from '../model/filterOrders';

interface OrderFilter {
  readonly filters: OrderStatusFilters;
  /** Searches the vehicle picker. */
  readonly objectsSearchTerm: string;
  readonly searchTerm: string;
  /** `null` means the last seven days and tomorrow, computed when used. */
  readonly selectedInterval: Period | null;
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
  defaultPeriod: PERIODS.PERIOD_LAST_7_DAYS_AND_TOMORROW,
  cache: { scope: 'user', omit: ['selectedInterval'] },
});

export const orderSmartFilterSlice = filter.slice;

export const changeOrderSmartFilterFilters = filter.createFlagToggle('filters', 'CHANGE_FILTER');
export const changeOrderSmartFilterObjectsSearchTerm = filter.createChange(
  'objectsSearchTerm',
  'CHANGE_VEHICLE_SEARCH_TERM',
);
export const changeOrderSmartFilterSearchTerm = filter.createChange('searchTerm');
export const changeOrderSmartFilterSelectedInterval = filter.createIntervalChange();
export const changeOrderSmartFilterSelectedObjectIds = filter.createListToggle('selectedObjectIds');
export const resetOrderSmartFilter = filter.createReset();

export const selectOrderSmartFilterData = filter.selectChoices;
export const selectOrderSmartFilterFilters = filter.createSelect('filters');
export const selectOrderSmartFilterSearchTerm = filter.createSelect('searchTerm');
export const selectOrderSmartFilterSelectedInterval = filter.selectInterval;
export const selectOrderSmartFilterSelectedObjectIds = filter.createSelect('selectedObjectIds');
export const selectOrderSmartFilterVehicleSearchTerm = filter.createSelect('objectsSearchTerm');

export const selectOrderSmartFilterIsInitial = filter.createSelectIsInitial({
  ignore: ['objectsSearchTerm'],
});
