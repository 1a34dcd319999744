import { controlFlagLiteSaga } from '@/account/effects/controlFlags';
import { unknownNamesSaga } from '@/account/effects/unknownNames';
import { addressEditSaga } from '@/addresses/effects/addressEdit';
import { addressesSaga } from '@/addresses/effects/addresses';
import { countriesSaga } from '@/addresses/effects/countries';
import { intlSaga } from '@/intl/effects/intl';
import { mapModuleSaga } from '@/map/effects/mapModule';
import { textMessagesSaga } from '@/messages/effects/textMessages';
import { navigationSaga } from '@/navigation/effects/navigation';
import { objectEventsSaga } from '@/notifications/effects/objectEvents';
import { objectImagesSaga } from '@/objects/effects/objectImages';
import { objectMotionDetectionsSaga } from '@/objects/effects/objectMotionDetections';
import { objectOutputsSaga } from '@/objects/effects/objectOutputs';
import { objectsSaga } from '@/objects/effects/objects';
import { objectTireIssuesSaga } from '@/objects/effects/objectTireIssues';
import { orderEditSaga } from '@/orders/effects/orderEdit';
import { ordersSaga } from '@/orders/effects/orders';
import { pushNotificationsSaga } from '@/push/effects/pushNotifications';
import { pushNotificationSubscriptionsSaga } from '@/push/effects/subscriptions';
import { pushNotificationWizardSaga } from '@/push/effects/wizard';
import { rateUsSaga } from '@/rateUs/effects/rateUs';
import { getDefaultSagas } from '@/server/effects/defaultSagas';
import { analyticsConsentSaga } from '@/settings/effects/analyticsConsent';
import { androidPermissionsSaga } from '@/settings/effects/androidPermission';
import { debugLogSaga } from '@/settings/effects/debugLog';
import { settingsModuleSaga } from '@/settings/effects/settingsModule';
import { appSaga } from '@/sync/effects/app';
import { appUsageSaga } from '@/sync/effects/appUsage';
import { startUpSaga } from '@/sync/effects/bootstrap';
import { liveChannelSaga } from '@/sync/effects/liveChannel';
import { missedChangesSaga } from '@/sync/effects/missedChanges';
import { permissionsSaga } from '@/sync/effects/permissions';
import { pollSaga } from '@/sync/effects/polls';
import { failedReadsSaga } from '@/sync/effects/refresh';
import { currentTraceSaga } from '@/trips/effects/currentTrace';
import { persistenceSaga } from './persistence';
import { resourceSlices, resources } from './resources';
import { authSaga } from './signOutSteps';

/** Every saga that runs as long as the app does. `wiring.test.ts` fails if one is missing. */
export const sagas: readonly (() => Generator)[] = [
  ...getDefaultSagas(resourceSlices),
  addressEditSaga,
  addressesSaga,
  analyticsConsentSaga,
  androidPermissionsSaga,
  () => appSaga(resources),
  appUsageSaga,
  authSaga,
  controlFlagLiteSaga,
  countriesSaga,
  currentTraceSaga,
  debugLogSaga,
  () => failedReadsSaga(resources),
  intlSaga,
  mapModuleSaga,
  () => missedChangesSaga(resources),
  navigationSaga,
  objectEventsSaga,
  objectImagesSaga,
  objectMotionDetectionsSaga,
  objectOutputsSaga,
  objectTireIssuesSaga,
  objectsSaga,
  orderEditSaga,
  ordersSaga,
  () => permissionsSaga(resources),
  persistenceSaga,
  () => pollSaga(resources),
  pushNotificationSubscriptionsSaga,
  pushNotificationWizardSaga,
  pushNotificationsSaga,
  () => liveChannelSaga(resources),
  rateUsSaga,
  settingsModuleSaga,
  () => startUpSaga(resources),
  textMessagesSaga,
  unknownNamesSaga,
];
