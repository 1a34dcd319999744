import { PERIODS, type Period } from '@/intl/model/periods';
import { createModuleFilter } from '@/navigation/state/createModuleFilter';

interface TraceFilter {
  /** `null` means today, computed when used. */
  readonly selectedInterval: Period | null;
}

const filter = createModuleFilter<TraceFilter>({
  name: 'traceSmartFilter',
  moduleNames: ['map', 'objects'],
  initialChoices: { selectedInterval: null },
  defaultPeriod: PERIODS.PERIOD_TODAY,
});

export const traceSmartFilterSlice = filter.slice;

export const changeTraceSmartFilterSelectedInterval = filter.createIntervalChange();
export const resetTraceSmartFilter = filter.createReset();

export const selectTraceSmartFilterIsInitial = filter.createSelectIsInitial();
export const selectTraceSmartFilterSelectedInterval = filter.selectInterval;
