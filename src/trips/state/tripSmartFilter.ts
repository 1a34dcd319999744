import { createSelector } from 'reselect';
import type { Period } from '@/intl/model/periods';
import { createModuleFilter } from '@/navigation/state/createModuleFilter';
import { TripModes } from '@/vocabulary/trips';

/** The trip modes that can be filtered by, in display and query order. */
export const TRIP_MODE_FILTERS = [
  { flag: 'tripTypeBusiness', tripMode: TripModes.BUSINESS },
  { flag: 'tripTypeCommute', tripMode: TripModes.COMMUTE },
  { flag: 'tripTypePrivate', tripMode: TripModes.PRIVATE },
] as const;

interface TripFilter {
  readonly filters: Partial<Record<(typeof TRIP_MODE_FILTERS)[number]['flag'], boolean>>;
  readonly searchTerm: string;
  /** `null` means the last seven days, computed when used. */
  readonly selectedInterval: Period | null;
}

const filter = createModuleFilter<TripFilter>({
  name: 'tripSmartFilter',
  moduleNames: ['map', 'objects'],
  initialChoices: { filters: {}, searchTerm: '', selectedInterval: null },
  cache: { scope: 'user', omit: ['selectedInterval'] },
});

export const tripSmartFilterSlice = filter.slice;

export const changeTripsSmartFilterFilters = filter.createFlagToggle('filters', 'CHANGE_FILTER');
export const changeTripsSmartFilterSearchTerm = filter.createChange('searchTerm');
export const changeTripsSmartFilterSelectedInterval = filter.createIntervalChange();
export const resetTripsSmartFilter = filter.createReset();

export const selectTripSmartFilterSelectedInterval = filter.selectInterval;
export const selectTripSmartFilterSearchTerm = filter.createSelect('searchTerm');
export const selectTripSmartFilterIsInitial = filter.createSelectIsInitial({
  ignore: ['searchTerm'],
});

/** Empty for all modes. */
export const selectTripSmartFilterTripModes = createSelector(
  [filter.createSelect('filters')],
  (filters) =>
    TRIP_MODE_FILTERS.filter(({ flag }) => filters[flag]).map(({ tripMode }) => tripMode),
);
