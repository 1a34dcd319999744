import { userFeedbacksSlice } from '@/account/state/userFeedbacks';
import { addressEditSlice } from '@/addresses/state/addressEdit';
import { addressesModuleSlice } from '@/addresses/state/addressesModule';
import { addressesSmartFilterSlice } from '@/addresses/state/addressesSmartFilter';
import type { Slice } from '@/core/defineSlice';
import { appSlice } from '@/core/state/app';
import { settingsModuleSlice } from '@/core/state/settingsModule';
import { toastSlice } from '@/core/state/toast';
import { driversModuleSlice } from '@/drivers/state/driversModule';
import { driversSmartFilterSlice } from '@/drivers/state/driversSmartFilter';
import { intlSlice } from '@/intl/state/intl';
import { locationsSlice } from '@/map/state/locations';
import { mapModuleSlice } from '@/map/state/mapModule';
import { mapViewSlice } from '@/map/state/mapView';
import { pointOnMapSlice } from '@/map/state/pointOnMap';
import { messagesModuleSlice } from '@/messages/state/messagesModule';
import { textMessagesSmartFilterSlice } from '@/messages/state/textMessagesSmartFilter';
import { navigationSlice } from '@/navigation/state/navigation';
import { notificationsModuleSlice } from '@/notifications/state/notificationsModule';
import { objectEventsSmartFilterSlice } from '@/notifications/state/objectEventsSmartFilter';
import { objectPicturesSlice } from '@/objects/state/objectPictures';
import { objectSmartFilterSlice } from '@/objects/state/objectSmartFilter';
import { objectsModuleSlice } from '@/objects/state/objectsModule';
import { orderEditSlice } from '@/orders/state/orderEdit';
import { orderSmartFilterSlice } from '@/orders/state/orderSmartFilter';
import { ordersModuleSlice } from '@/orders/state/ordersModule';
import {
  pushNotificationDeviceSlice,
  pushNotificationDeviceTokenSlice,
} from '@/push/state/pushNotificationDevice';
import { pushNotificationSettingsSlice } from '@/push/state/pushNotificationSettings';
import { pushNotificationStatusSlice } from '@/push/state/pushNotificationStatus';
import { pushNotificationWizardSlice } from '@/push/state/pushNotificationWizard';
import { rateUsSlice } from '@/rateUs/state/rateUs';
import { apiSlice } from '@/server/state/api';
import { authSlice } from '@/server/state/auth';
import { writesSlice } from '@/server/state/writes';
import { androidPermissionSlice } from '@/settings/state/androidPermission';
import { copyrightModuleSlice } from '@/settings/state/copyrightModule';
import { legalTermsSlice } from '@/settings/state/legalTerms';
import { themeSlice } from '@/settings/state/theme';
import { standstillsSmartFilterSlice } from '@/standstills/state/standstillsSmartFilter';
import { appUsageSlice } from '@/sync/state/appUsage';
import { liveChannelSlice } from '@/sync/state/liveChannel';
import { currentTraceSlice } from '@/trips/state/currentTrace';
import { traceSmartFilterSlice } from '@/trips/state/traceSmartFilter';
import { tripSmartFilterSlice } from '@/trips/state/tripSmartFilter';
import { resourceSlices } from './resources';

/** The root reducer and the caches follow from this list. REST resources go in `resources.ts`. */
export const slices: readonly Slice[] = [
  ...resourceSlices,
  addressEditSlice,
  addressesModuleSlice,
  addressesSmartFilterSlice,
  androidPermissionSlice,
  apiSlice,
  appSlice,
  appUsageSlice,
  authSlice,
  copyrightModuleSlice,
  currentTraceSlice,
  driversModuleSlice,
  driversSmartFilterSlice,
  intlSlice,
  legalTermsSlice,
  liveChannelSlice,
  locationsSlice,
  mapModuleSlice,
  mapViewSlice,
  messagesModuleSlice,
  navigationSlice,
  notificationsModuleSlice,
  objectEventsSmartFilterSlice,
  objectPicturesSlice,
  objectSmartFilterSlice,
  objectsModuleSlice,
  orderEditSlice,
  orderSmartFilterSlice,
  ordersModuleSlice,
  pointOnMapSlice,
  pushNotificationDeviceSlice,
  pushNotificationDeviceTokenSlice,
  pushNotificationSettingsSlice,
  pushNotificationStatusSlice,
  pushNotificationWizardSlice,
  rateUsSlice,
  settingsModuleSlice,
  standstillsSmartFilterSlice,
  textMessagesSmartFilterSlice,
  themeSlice,
  toastSlice,
  traceSmartFilterSlice,
  tripSmartFilterSlice,
  userFeedbacksSlice,
  writesSlice,
];
