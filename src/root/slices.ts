import { controlFlagsReducer } from '@/account/state/controlFlags';
import { meReducer } from '@/account/state/me';
import { rovantaUsersReducer } from '@/account/state/rovantaUsers';
import { settingsReducer } from '@/account/state/settings';
import { userFeedbackReducer } from '@/account/state/userFeedbacks';
import { addressesReducer } from '@/addresses/state/addresses';
import { addressGroupAddressesReducer } from '@/addresses/state/addressGroupAddresses';
import { addressGroupsReducer } from '@/addresses/state/addressGroups';
import { areasReducer } from '@/addresses/state/areas';
import { countriesReducer } from '@/addresses/state/countries';
import type { Slice } from '@/core/defineSlice';
import { appSlice } from '@/core/state/app';
import { toastSlice } from '@/core/state/toast';
import type { AnyAction } from '@/core/types';
import { driverGroupDriversReducer } from '@/drivers/state/driverGroupDrivers';
import { driverGroupsReducer } from '@/drivers/state/driverGroups';
import { driverKpisReducer } from '@/drivers/state/driverKpis';
import { driversReducer } from '@/drivers/state/drivers';
import { rdtReducer } from '@/drivers/state/rdt';
import { intlReducer } from '@/intl/state/intl';
import { mapModuleReducer } from '@/map/state/mapModule';
import { mapViewReducer } from '@/map/state/mapView';
import { messagesModuleReducer } from '@/messages/state/messagesModule';
import { textMessagesReducer } from '@/messages/state/textMessages';
import { navigationReducer } from '@/navigation/state/navigation';
import { notificationsModuleReducer } from '@/notifications/state/notificationsModule';
import { objectEventsReducer } from '@/notifications/state/objectEvents';
import { objectEventsCountReducer } from '@/notifications/state/objectEventsCount';
import { objectEventsSmartFilterReducer } from '@/notifications/state/objectEventsSmartFilter';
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
import { objectPicturesReducer } from '@/objects/state/objectPictures';
import { objectSmartFilterReducer } from '@/objects/state/objectSmartFilter';
import { objectsReducer } from '@/objects/state/objects';
import { objectsModuleReducer } from '@/objects/state/objectsModule';
import { objectTireIssuesReducer } from '@/objects/state/objectTireIssues';
import { tiresReducer } from '@/objects/state/tires';
import { apiSlice } from '@/server/state/api';
import { authSlice } from '@/server/state/auth';
import { writesReducer } from '@/server/state/writes';
import { androidPermissionsReducer } from '@/settings/state/androidPermission';
import { copyrightModuleReducer } from '@/settings/state/copyrightModule';
import { legalTermsReducer } from '@/settings/state/legalTerms';
import { settingsModuleReducer } from '@/settings/state/settingsModule';
import { themeReducer } from '@/settings/state/theme';
import { appUsageReducer } from '@/sync/state/appUsage';
import { pushReducer } from '@/sync/state/liveChannel';

export type Slices = Readonly<Record<string, (slice: never, action: AnyAction) => unknown>>;

/** Every slice that is not a REST resource. The root reducer and the caches follow from this list. */
export const slices: readonly Slice[] = [apiSlice, appSlice, authSlice, toastSlice];

export const reducers: Slices = {
  ...Object.fromEntries(slices.map(({ name, reducer }) => [name, reducer])),
  ...activeCouplingsReducer,
  ...addressGroupAddressesReducer,
  ...addressGroupsReducer,
  ...addressesReducer,
  ...androidPermissionsReducer,
  ...appUsageReducer,
  ...areasReducer,
  ...chassisReducer,
  ...controlFlagsReducer,
  ...copyrightModuleReducer,
  ...countriesReducer,
  ...driverGroupDriversReducer,
  ...driverGroupsReducer,
  ...driverKpisReducer,
  ...driversReducer,
  ...electricVehicleStatesReducer,
  ...intlReducer,
  ...legalTermsReducer,
  ...mapModuleReducer,
  ...mapViewReducer,
  ...meReducer,
  ...messagesModuleReducer,
  ...navigationReducer,
  ...notificationsModuleReducer,
  ...objectAvailabilitiesReducer,
  ...objectDetailsReducer,
  ...objectEventsCountReducer,
  ...objectEventsReducer,
  ...objectEventsSmartFilterReducer,
  ...objectGroupObjectsReducer,
  ...objectGroupsReducer,
  ...objectImagesReducer,
  ...objectInputsReducer,
  ...objectMotionDetectionsReducer,
  ...objectOutputsReducer,
  ...objectPicturesReducer,
  ...objectSmartFilterReducer,
  ...objectTireIssuesReducer,
  ...objectsModuleReducer,
  ...objectsReducer,
  ...pushReducer,
  ...rdtReducer,
  ...rovantaUsersReducer,
  ...settingsModuleReducer,
  ...settingsReducer,
  ...textMessagesReducer,
  ...themeReducer,
  ...tiresReducer,
  ...userFeedbackReducer,
  ...writesReducer,
};
