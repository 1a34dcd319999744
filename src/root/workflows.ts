import { controlFlagLiteSaga, controlFlagsSaga } from '@/account/effects/controlFlags';
import { meSaga } from '@/account/effects/me';
import { rovantaUsersSaga } from '@/account/effects/rovantaUsers';
import { settingsSaga } from '@/account/effects/settings';
import { unknownNamesSaga } from '@/account/effects/unknownNames';
import { addressesSaga } from '@/addresses/effects/addresses';
import { addressGroupAddressesSaga } from '@/addresses/effects/addressGroupAddresses';
import { addressGroupsSaga } from '@/addresses/effects/addressGroups';
import { areasSaga } from '@/addresses/effects/areas';
import { countriesSaga } from '@/addresses/effects/countries';
import { driverGroupDriversSaga } from '@/drivers/effects/driverGroupDrivers';
import { driverGroupsSaga } from '@/drivers/effects/driverGroups';
import { driverKpisSaga } from '@/drivers/effects/driverKpis';
import { driversSaga } from '@/drivers/effects/drivers';
import { rdtSaga } from '@/drivers/effects/rdt';
import { intlSaga } from '@/intl/effects/intl';
import { textMessagesSaga } from '@/messages/effects/textMessages';
import { navigationSaga } from '@/navigation/effects/navigation';
import { objectEventsSaga } from '@/notifications/effects/objectEvents';
import { objectEventsCountSaga } from '@/notifications/effects/objectEventsCount';
import { activeCouplingsSaga } from '@/objects/effects/activeCouplings';
import { chassisSaga } from '@/objects/effects/chassis';
import { electricVehicleStatesSaga } from '@/objects/effects/electricVehicleStates';
import { objectAvailabilitiesSaga } from '@/objects/effects/objectAvailabilities';
import { objectDetailsSaga } from '@/objects/effects/objectDetails';
import { objectGroupObjectsSaga } from '@/objects/effects/objectGroupObjects';
import { objectGroupsSaga } from '@/objects/effects/objectGroups';
import { objectImagesSaga } from '@/objects/effects/objectImages';
import { objectInputsSaga } from '@/objects/effects/objectInputs';
import { objectMotionDetectionsSaga } from '@/objects/effects/objectMotionDetections';
import { objectOutputsSaga } from '@/objects/effects/objectOutputs';
import { objectsSaga } from '@/objects/effects/objects';
import { objectTireIssuesSaga } from '@/objects/effects/objectTireIssues';
import { tiresSaga } from '@/objects/effects/tires';
import { apiSaga } from '@/server/effects/api';
import { analyticsConsentSaga } from '@/settings/effects/analyticsConsent';
import { androidPermissionsSaga } from '@/settings/effects/androidPermission';
import { debugLogSaga } from '@/settings/effects/debugLog';
import { settingsModuleSaga } from '@/settings/effects/settingsModule';
import { appSaga } from '@/sync/effects/app';
import { appUsageSaga } from '@/sync/effects/appUsage';
import { startUpSaga } from '@/sync/effects/bootstrap';
import { pushSaga } from '@/sync/effects/liveChannel';
import { pollSaga } from '@/sync/effects/polls';
import { persistenceSaga } from './persistence';
import { authSaga } from './signOutSteps';

/** Every workflow that runs as long as the app does. */
export const workflows = [
  activeCouplingsSaga,
  addressGroupAddressesSaga,
  addressGroupsSaga,
  addressesSaga,
  analyticsConsentSaga,
  androidPermissionsSaga,
  apiSaga,
  appSaga,
  appUsageSaga,
  areasSaga,
  authSaga,
  chassisSaga,
  controlFlagLiteSaga,
  controlFlagsSaga,
  countriesSaga,
  debugLogSaga,
  driverGroupDriversSaga,
  driverGroupsSaga,
  driverKpisSaga,
  driversSaga,
  electricVehicleStatesSaga,
  intlSaga,
  meSaga,
  navigationSaga,
  objectAvailabilitiesSaga,
  objectDetailsSaga,
  objectEventsCountSaga,
  objectEventsSaga,
  objectGroupObjectsSaga,
  objectGroupsSaga,
  objectImagesSaga,
  objectInputsSaga,
  objectMotionDetectionsSaga,
  objectOutputsSaga,
  objectTireIssuesSaga,
  objectsSaga,
  persistenceSaga,
  pollSaga,
  pushSaga,
  rdtSaga,
  rovantaUsersSaga,
  settingsModuleSaga,
  settingsSaga,
  startUpSaga,
  textMessagesSaga,
  tiresSaga,
  unknownNamesSaga,
];
