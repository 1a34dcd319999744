import { defineAction } from '@/core/defineAction';
import { defineSlice } from '@/core/defineSlice';
import { type DataSlice, selectField, withData } from '@/core/sliceData';
import type { State } from '@/core/types';

interface AppUsageData {
  /** When the current measurement began; 0 while the app is not in use. */
  readonly lastSaveTime: number;
  /** The total before `lastSaveTime`. */
  readonly usageTimeMs: number;
}

export const updateAppUsage = defineAction(
  'appUsage/UPDATE_APP_USAGE',
  (lastSaveTime: number, usageTimeMs: number) => ({ lastSaveTime, usageTimeMs }),
);
export const updateSaveTime = defineAction('appUsage/UPDATE_SAVE_TIME', (lastSaveTime: number) => ({
  lastSaveTime,
}));

/** How long the app has been used on this device, by any user. */
export const appUsageSlice = defineSlice<DataSlice<AppUsageData>>({
  name: 'appUsage',
  initialState: { data: { lastSaveTime: 0, usageTimeMs: 0 } },
  cache: { scope: 'device' },
  handlers: (on) => [
    on(updateAppUsage, (usage, { lastSaveTime, usageTimeMs }) =>
      withData(usage, { lastSaveTime, usageTimeMs }),
    ),
    on(updateSaveTime, (usage, { lastSaveTime }) => withData(usage, { lastSaveTime })),
  ],
});

export const selectAppUsageData = (state: State) => appUsageSlice.select(state).data;
export const selectAppUsageTimeMs = selectField(appUsageSlice, 'usageTimeMs');
