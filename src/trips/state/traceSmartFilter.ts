import { createSelector } from 'reselect';
import { getChosenInterval, getToday, type Interval } from '@/intl/model/intervals';
import { selectStartOfToday } from '@/intl/state/clock';
import { createModuleFilter } from '@/navigation/state/createModuleFilter';

interface TraceFilter {
  /** `null` means today, computed when used. */
  readonly selectedInterval: Interval | null;
}

const filter = createModuleFilter<TraceFilter>({
  name: 'traceSmartFilter',
  moduleNames: ['map', 'objects'],
  initialChoices: { selectedInterval: null },
});

export const traceSmartFilterSlice = filter.slice;

export const changeTraceSmartFilterSelectedInterval = filter.createIntervalChange(getToday);
export const resetTraceSmartFilter = filter.createReset();

export const selectTraceSmartFilterIsInitial = filter.createSelectIsInitial();

export const selectTraceSmartFilterSelectedInterval = createSelector(
  [filter.createSelect('selectedInterval'), selectStartOfToday],
  (selectedInterval) => getChosenInterval(selectedInterval, getToday),
);
