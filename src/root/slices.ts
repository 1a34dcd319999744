import { controlFlagsReducer } from '@/account/state/controlFlags';
import { meReducer } from '@/account/state/me';
import { rovantaUsersReducer } from '@/account/state/rovantaUsers';
import { settingsReducer } from '@/account/state/settings';
import { userFeedbackReducer } from '@/account/state/userFeedbacks';
import type { AnyAction } from '@/core/types';
import { driverGroupDriversReducer } from '@/drivers/state/driverGroupDrivers';
import { driverGroupsReducer } from '@/drivers/state/driverGroups';
import { driverKpisReducer } from '@/drivers/state/driverKpis';
import { driversReducer } from '@/drivers/state/drivers';
import { rdtReducer } from '@/drivers/state/rdt';
import { intlReducer } from '@/intl/state/intl';
import { navigationReducer } from '@/navigation/state/navigation';
import { apiReducer } from '@/server/state/api';
import { authReducer } from '@/server/state/auth';
import { pushReducer } from '@/server/state/liveChannel';
import { androidPermissionsReducer } from '@/settings/state/androidPermission';
import { copyrightModuleReducer } from '@/settings/state/copyrightModule';
import { legalTermsReducer } from '@/settings/state/legalTerms';
import { settingsModuleReducer } from '@/settings/state/settingsModule';
import { themeReducer } from '@/settings/state/theme';
import { appReducer } from '@/sync/state/app';
import { appUsageReducer } from '@/sync/state/appUsage';

export type Slices = Readonly<Record<string, (slice: never, action: AnyAction) => unknown>>;

/** Every slice of the store, under its name. */
export const reducers: Slices = {
  ...androidPermissionsReducer,
  ...apiReducer,
  ...appReducer,
  ...appUsageReducer,
  ...authReducer,
  ...controlFlagsReducer,
  ...copyrightModuleReducer,
  ...driverGroupDriversReducer,
  ...driverGroupsReducer,
  ...driverKpisReducer,
  ...driversReducer,
  ...intlReducer,
  ...legalTermsReducer,
  ...meReducer,
  ...navigationReducer,
  ...pushReducer,
  ...rdtReducer,
  ...rovantaUsersReducer,
  ...settingsModuleReducer,
  ...settingsReducer,
  ...themeReducer,
  ...userFeedbackReducer,
};
