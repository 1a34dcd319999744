import type { Resource } from './core/resource.ts';
import { activeCouplings } from './resources/activeCouplings.ts';
import { addresses } from './resources/addresses.ts';
import { addressGroupAddresses } from './resources/addressGroupAddresses.ts';
import { addressGroups } from './resources/addressGroups.ts';
import { areas } from './resources/areas.ts';
import { chassis } from './resources/chassis.ts';
import { controlFlags } from './resources/controlFlags.ts';
import { countries } from './resources/countries.ts';
import { driverGroupDrivers } from './resources/driverGroupDrivers.ts';
import { driverGroups } from './resources/driverGroups.ts';
import { driverKpis } from './resources/driverKpis.ts';
import { drivers } from './resources/drivers.ts';
import { dtsRemainingDrivingTimes } from './resources/dtsRemainingDrivingTimes.ts';
import { effectiveUserSettings } from './resources/effectiveUserSettings.ts';
import { electricVehicleStates } from './resources/electricVehicleStates.ts';
import { me } from './resources/me.ts';
import { motionDetection } from './resources/motionDetection.ts';
import { objectAvailabilities } from './resources/objectAvailabilities.ts';
import { objectDetails } from './resources/objectDetails.ts';
import { objectEvents } from './resources/objectEvents.ts';
import { objectGroupObjects } from './resources/objectGroupObjects.ts';
import { objectGroups } from './resources/objectGroups.ts';
import { objectInputs } from './resources/objectInputs.ts';
import { objectOutputs } from './resources/objectOutputs.ts';
import { objects } from './resources/objects.ts';
import { objectTireIssues } from './resources/objectTireIssues.ts';
import { orders } from './resources/orders.ts';
import { pushNotificationAppConfigs } from './resources/pushNotificationAppConfigs.ts';
import { pushNotificationApps } from './resources/pushNotificationApps.ts';
import { pushNotificationRegistrations } from './resources/pushNotificationRegistrations.ts';
import { pushNotificationSubscriptions } from './resources/pushNotificationSubscriptions.ts';
import { rovantaUsers } from './resources/rovantaUsers.ts';
import { standstills } from './resources/standstills.ts';
import { textMessages } from './resources/textMessages.ts';
import { tires } from './resources/tires.ts';
import { tracks } from './resources/tracks.ts';
import { translations } from './resources/translations.ts';
import { trips } from './resources/trips.ts';
import { vehicleImages } from './resources/vehicleImages.ts';

/** Register new resources here. */
export const resources: readonly Resource[] = [
  activeCouplings,
  addresses,
  addressGroupAddresses,
  addressGroups,
  areas,
  chassis,
  controlFlags,
  countries,
  driverGroupDrivers,
  driverGroups,
  driverKpis,
  drivers,
  dtsRemainingDrivingTimes,
  effectiveUserSettings,
  electricVehicleStates,
  me,
  motionDetection,
  objectAvailabilities,
  objectDetails,
  objectEvents,
  objectGroupObjects,
  objectGroups,
  objectInputs,
  objectOutputs,
  objects,
  objectTireIssues,
  orders,
  pushNotificationAppConfigs,
  pushNotificationApps,
  pushNotificationRegistrations,
  pushNotificationSubscriptions,
  rovantaUsers,
  standstills,
  textMessages,
  tires,
  tracks,
  translations,
  trips,
  vehicleImages,
];
