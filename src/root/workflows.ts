import { controlFlagLiteSaga, controlFlagsSaga } from '@/account/effects/controlFlags';
import { meSaga } from '@/account/effects/me';
import { rovantaUsersSaga } from '@/account/effects/rovantaUsers';
import { settingsSaga } from '@/account/effects/settings';
import { driverGroupDriversSaga } from '@/drivers/effects/driverGroupDrivers';
import { driverGroupsSaga } from '@/drivers/effects/driverGroups';
import { driverKpisSaga } from '@/drivers/effects/driverKpis';
import { driversSaga } from '@/drivers/effects/drivers';
import { rdtSaga } from '@/drivers/effects/rdt';
import { intlSaga } from '@/intl/effects/intl';
import { apiSaga } from '@/server/effects/api';
import { authResourceSaga } from '@/server/effects/auth';
import { pushSaga } from '@/server/effects/liveChannel';
import { analyticsConsentSaga } from '@/settings/effects/analyticsConsent';
import { androidPermissionsSaga } from '@/settings/effects/androidPermission';
import { settingsModuleSaga } from '@/settings/effects/settingsModule';
import { appSaga } from '@/sync/effects/app';
import { appUsageSaga } from '@/sync/effects/appUsage';
import { startUpSaga } from '@/sync/effects/bootstrap';
import { pollSaga } from '@/sync/effects/polls';
import { persistenceSaga } from './persistence';

/** Every workflow that runs as long as the app does. */
export const workflows = [
  analyticsConsentSaga,
  androidPermissionsSaga,
  apiSaga,
  appSaga,
  appUsageSaga,
  authResourceSaga,
  controlFlagLiteSaga,
  controlFlagsSaga,
  driverGroupDriversSaga,
  driverGroupsSaga,
  driverKpisSaga,
  driversSaga,
  intlSaga,
  meSaga,
  persistenceSaga,
  pollSaga,
  pushSaga,
  rdtSaga,
  rovantaUsersSaga,
  settingsModuleSaga,
  settingsSaga,
  startUpSaga,
];
