import { controlFlagsReducer } from '@/account/state/controlFlags';
import { meReducer } from '@/account/state/me';
import { rovantaUsersReducer } from '@/account/state/rovantaUsers';
import { settingsReducer } from '@/account/state/settings';
import { userFeedbacksSlice } from '@/account/state/userFeedbacks';
import { addressesReducer } from '@/addresses/state/addresses';
import { addressGroupAddressesReducer } from '@/addresses/state/addressGroupAddresses';
import { addressGroupsReducer } from '@/addresses/state/addressGroups';
import { areasReducer } from '@/addresses/state/areas';
import { countriesReducer } from '@/addresses/state/countries';
import type { Slice } from '@/core/defineSlice';
import { appSlice } from '@/core/state/app';
import { settingsModuleSlice } from '@/core/state/settingsModule';
import { toastSlice } from '@/core/state/toast';
import type { AnyAction } from '@/core/types';
import { driverGroupDriversReducer } from '@/drivers/state/driverGroupDrivers';
import { driverGroupsReducer } from '@/drivers/state/driverGroups';
import { driverKpisReducer } from '@/drivers/state/driverKpis';
import { driversReducer } from '@/drivers/state/drivers';
import { rdtReducer } from '@/drivers/state/rdt';
import { intlReducer } from '@/intl/state/intl';
import { mapModuleSlice } from '@/map/state/mapModule';
import { mapViewSlice } from '@/map/state/mapView';
import { messagesModuleSlice } from '@/messages/state/messagesModule';
import { textMessagesReducer } from '@/messages/state/textMessages';
import { navigationSlice } from '@/navigation/state/navigation';
import { notificationsModuleSlice } from '@/notifications/state/notificationsModule';
import { objectEventsReducer } from '@/notifications/state/objectEvents';
import { objectEventsCountReducer } from '@/notifications/state/objectEventsCount';
import { objectEventsSmartFilterSlice } from '@/notifications/state/objectEventsSmartFilter';
import { activeCouplingsReducer } from '@/objects/state/activeCouplings';
import { chassisReducer } from '@/objects/state/chassis';
import { electricVehicleStatesReducer } from '@/objects/state/electricVehicleStates';
import { objectAvailabilitiesReducer } from '@/objects/state/objectAvailabilities';
import { objectDetailsReducer } from '@/objects/state/objectDetails';
import { objectGroupObjectsReducer } from '@/objects/state/objectGroupObjects';
import { objectGroupsReducer } from '@/objects/state/objectGroups';
import { objectImagesReducer } from '@/objects/state/objectImages';
import { objectInputsReducer } from '@/objects/state/objectInputs';
import { objectMotionDetectionsReducer } from '@/objects/state/objectMotionDetections';
import { objectOutputsReducer } from '@/objects/state/objectOutputs';
import { objectPicturesSlice } from '@/objects/state/objectPictures';
import { objectSmartFilterSlice } from '@/objects/state/objectSmartFilter';
import { objectsReducer } from '@/objects/state/objects';
import { objectsModuleSlice } from '@/objects/state/objectsModule';
import { objectTireIssuesReducer } from '@/objects/state/objectTireIssues';
import { tiresReducer } from '@/objects/state/tires';
import { apiSlice } from '@/server/state/api';
import { authSlice } from '@/server/state/auth';
import { writesSlice } from '@/server/state/writes';
import { androidPermissionSlice } from '@/settings/state/androidPermission';
import { copyrightModuleSlice } from '@/settings/state/copyrightModule';
import { legalTermsSlice } from '@/settings/state/legalTerms';
import { themeSlice } from '@/settings/state/theme';
import { appUsageSlice } from '@/sync/state/appUsage';
import { pushReducer } from '@/sync/state/liveChannel';

export type Slices = Readonly<Record<string, (slice: never, action: AnyAction) => unknown>>;

/** Every slice that is not a REST resource. The root reducer and the caches follow from this list. */
export const slices: readonly Slice[] = [
  androidPermissionSlice,
  apiSlice,
  appSlice,
  appUsageSlice,
  authSlice,
  copyrightModuleSlice,
  legalTermsSlice,
  mapModuleSlice,
  mapViewSlice,
  messagesModuleSlice,
  navigationSlice,
  notificationsModuleSlice,
  objectEventsSmartFilterSlice,
  objectPicturesSlice,
  objectSmartFilterSlice,
  objectsModuleSlice,
  settingsModuleSlice,
  themeSlice,
  toastSlice,
  userFeedbacksSlice,
  writesSlice,
];

export const reducers: Slices = {
  ...Object.fromEntries(slices.map(({ name, reducer }) => [name, reducer])),
  ...activeCouplingsReducer,
  ...addressGroupAddressesReducer,
  ...addressGroupsReducer,
  ...addressesReducer,
  ...areasReducer,
  ...chassisReducer,
  ...controlFlagsReducer,
  ...countriesReducer,
  ...driverGroupDriversReducer,
  ...driverGroupsReducer,
  ...driverKpisReducer,
  ...driversReducer,
  ...electricVehicleStatesReducer,
  ...intlReducer,
  ...meReducer,
  ...objectAvailabilitiesReducer,
  ...objectDetailsReducer,
  ...objectEventsCountReducer,
  ...objectEventsReducer,
  ...objectGroupObjectsReducer,
  ...objectGroupsReducer,
  ...objectImagesReducer,
  ...objectInputsReducer,
  ...objectMotionDetectionsReducer,
  ...objectOutputsReducer,
  ...objectTireIssuesReducer,
  ...objectsReducer,
  ...pushReducer,
  ...rdtReducer,
  ...rovantaUsersReducer,
  ...settingsReducer,
  ...textMessagesReducer,
  ...tiresReducer,
};
