import { createModuleState } from '@/core/createModuleState';

export type DriverDetailsTab = 'driver' | 'rdt';

/** The open tab of the driver details, shared by all drivers. */
const driversModule = createModuleState<{ readonly selectedTabId: DriverDetailsTab }>({
  name: 'driversModule',
  initialData: { selectedTabId: 'driver' },
  cache: { scope: 'user' },
});

export const driversModuleSlice = driversModule.slice;
export const changeDriversModuleSelectedTabId = driversModule.createChange('selectedTabId');
export const selectDriversModuleSelectedTabId = driversModule.createSelect('selectedTabId');
