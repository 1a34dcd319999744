import { controlFlagsResource } from '@/account/state/controlFlags';
import { meResource } from '@/account/state/me';
import { rovantaUsersResource } from '@/account/state/rovantaUsers';
import { settingsResource } from '@/account/state/settings';
import { addressesResource } from '@/addresses/state/addresses';
import { addressGroupAddressesResource } from '@/addresses/state/addressGroupAddresses';
import { addressGroupsResource } from '@/addresses/state/addressGroups';
import { areasResource } from '@/addresses/state/areas';
import { countriesResource } from '@/addresses/state/countries';
import type { Slice } from '@/core/defineSlice';
import { driverGroupDriversResource } from '@/drivers/state/driverGroupDrivers';
import { driverGroupsResource } from '@/drivers/state/driverGroups';
import { driverKpisResource } from '@/drivers/state/driverKpis';
import { driversResource } from '@/drivers/state/drivers';
import { rdtResource } from '@/drivers/state/rdt';
import { textMessagesResource } from '@/messages/state/textMessages';
import { objectEventsResource } from '@/notifications/state/objectEvents';
import { objectEventsCountResource } from '@/notifications/state/objectEventsCount';
import { activeCouplingsResource } from '@/objects/state/activeCouplings';
import { chassisResource } from '@/objects/state/chassis';
import { electricVehicleStatesResource } from '@/objects/state/electricVehicleStates';
import { objectAvailabilitiesResource } from '@/objects/state/objectAvailabilities';
import { objectDetailsResource } from '@/objects/state/objectDetails';
import { objectGroupObjectsResource } from '@/objects/state/objectGroupObjects';
import { objectGroupsResource } from '@/objects/state/objectGroups';
import { objectImagesResource } from '@/objects/state/objectImages';
import { objectInputsResource } from '@/objects/state/objectInputs';
import { objectMotionDetectionsResource } from '@/objects/state/objectMotionDetections';
import { objectOutputsResource } from '@/objects/state/objectOutputs';
import { objectsResource } from '@/objects/state/objects';
import { objectTireIssuesResource } from '@/objects/state/objectTireIssues';
import { tiresResource } from '@/objects/state/tires';
import { ordersResource } from '@/orders/state/orders';
import { pushNotificationSubscriptionsResource } from '@/push/state/pushNotificationSubscriptions';
import { isResource } from '@/server/state/defineResource';
import { standstillsResource } from '@/standstills/state/standstills';
import { traceResource, tracksResource } from '@/trips/state/tracks';
import { tripsResource } from '@/trips/state/trips';

/** Every REST resource. Its reducer, cache entry, default saga and updates follow from this list. */
export const resourceSlices: readonly Slice[] = [
  // Requested in this order at start and on resume, the most urgent first. Android sends five at once.
  controlFlagsResource,
  settingsResource,
  objectsResource,
  textMessagesResource,
  objectEventsCountResource,
  objectEventsResource,
  ordersResource,
  meResource,
  addressesResource,
  activeCouplingsResource,
  addressGroupAddressesResource,
  addressGroupsResource,
  countriesResource,

  // The others, in alphabetical order.
  areasResource,
  chassisResource,
  driverGroupDriversResource,
  driverGroupsResource,
  driverKpisResource,
  driversResource,
  electricVehicleStatesResource,
  objectAvailabilitiesResource,
  objectDetailsResource,
  objectGroupObjectsResource,
  objectGroupsResource,
  objectImagesResource,
  objectInputsResource,
  objectMotionDetectionsResource,
  objectOutputsResource,
  objectTireIssuesResource,
  pushNotificationSubscriptionsResource,
  rdtResource,
  rovantaUsersResource,
  standstillsResource,
  tiresResource,
  traceResource,
  tracksResource,
  tripsResource,
];

export const resources = resourceSlices.filter(isResource);
