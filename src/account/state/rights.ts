/*
 * Turns the stored control flags into yes-or-no selectors. Each one is made by `createRight`,
 * which fixes the required flags and recomputes only when the selected data changes.
 * `hasControlFlags` then demands that every required flag is granted and not disabled by a UI
 * feature limit. An account without flags therefore gets false from all of them.
 */
import { createSelector } from 'reselect';
import { CONTROL_FLAGS, type ControlFlag, hasControlFlags } from '../model/controlFlags';
import { selectControlFlagsData } from './controlFlags';

/** Makes the question whether the account has all of these rights. */
const createRight = (...required: readonly ControlFlag[]) =>
  createSelector([selectControlFlagsData], ({ controlFlags, uiFeatureLimits }) =>
    hasControlFlags(required, controlFlags, uiFeatureLimits),
  );

// The account
export const selectHasLiteControlFlag = createRight(CONTROL_FLAGS.LITE);
export const selectHasWelcomeWizardControlFlag = createRight(CONTROL_FLAGS.WELCOME_WIZARD);
/**
 * With USERS granted but VIEW_USER missing, the check fails at the second flag and the result is
 * false.
 */
export const selectHasViewRovantaUsersControlFlag = createRight(
  CONTROL_FLAGS.USERS,
  CONTROL_FLAGS.VIEW_USER,
);

// Vehicles and assets
export const selectHasViewObjectControlFlag = createRight(
  CONTROL_FLAGS.VEHICLES,
  CONTROL_FLAGS.VIEW_OBJECT,
);
export const selectHasViewObjectGroupControlFlag = createRight(CONTROL_FLAGS.VIEW_OBJECT_GROUP);
/**
 * Assets depend on this flag alone, not on the two flags that vehicles need.
 */
export const selectHasAssetsControlFlag = createRight(CONTROL_FLAGS.ASSETS);
export const selectHasCurrentPositionControlFlag = createRight(CONTROL_FLAGS.CURRENT_POSITION);
/**
 * Both flags are required, so a limit with a truthy `disabled` on either one is enough to make
 * this false.
 */
export const selectHasViewTpmsDataControlFlag = createRight(
  CONTROL_FLAGS.VIEW_TPMS_DATA,
  CONTROL_FLAGS.VIEW_TIRE_DATA,
);
export const selectHasDeviceHeartbeatSupportControlFlag = createRight(
  CONTROL_FLAGS.DEVICE_HEARTBEAT_SUPPORT,
);
export const selectHasDeviceHeartbeatConfigurationEnabledControlFlag = createRight(
  CONTROL_FLAGS.DEVICE_HEARTBEAT_CONFIGURATION_ENABLED,
);

// Trips and standstills
export const selectHasViewTripsControlFlag = createRight(
  CONTROL_FLAGS.VIEW_TRIP_RELATED_DATA,
  CONTROL_FLAGS.TRIPS,
);
/**
 * Separate from the right to view trips: neither of the two selectors implies the other.
 */
export const selectHasTrackControlFlag = createRight(CONTROL_FLAGS.TRACK);
export const selectHasStandstillsControlFlag = createRight(CONTROL_FLAGS.STANDSTILLS);

// Maps
export const selectHasMapControlFlag = createRight(CONTROL_FLAGS.MAP);
export const selectHasDetailMapControlFlag = createRight(CONTROL_FLAGS.DETAIL_MAP);
export const selectHasMapClickPointControlFlag = createRight(CONTROL_FLAGS.MAP_CLICK_POINT);
export const selectHasMapFindLocationControlFlag = createRight(CONTROL_FLAGS.MAP_FIND_LOCATION);
export const selectHasMapSearchControlFlag = createRight(CONTROL_FLAGS.MAP_SEARCH);
export const selectHasMapTypeGoogleRoadControlFlag = createRight(
  CONTROL_FLAGS.MAP_TYPE_GOOGLE_ROAD,
);
export const selectHasMapTypeGoogleSatelliteControlFlag = createRight(
  CONTROL_FLAGS.MAP_TYPE_GOOGLE_SATELITE,
);
export const selectHasMapTypeHalvexControlFlag = createRight(CONTROL_FLAGS.MAP_TYPE_HALVEX);
/**
 * Requires the flag of the map type too, so it cannot be true while the selector above is false.
 */
export const selectHasMapTypeHalvexTrafficControlFlag = createRight(
  CONTROL_FLAGS.MAP_TYPE_HALVEX,
  CONTROL_FLAGS.MAP_TYPE_HALVEX_TRAFFIC,
);
export const selectHasStreetViewControlFlag = createRight(CONTROL_FLAGS.STREET_VIEW);

// Drivers
export const selectHasViewDriversControlFlag = createRight(
  CONTROL_FLAGS.DRIVERS,
  CONTROL_FLAGS.VIEW_DRIVER,
);
export const selectHasViewDriverGroupControlFlag = createRight(CONTROL_FLAGS.VIEW_DRIVER_GROUP);
export const selectHasDriversTrimoScoreControlFlag = createRight(CONTROL_FLAGS.DRIVERS_TRIMOSCORE);
/**
 * Follows the same rule as the other selectors, although its name lacks their prefix and suffix.
 */
export const selectRdtEnabled = createRight(CONTROL_FLAGS.DRIVING_TIMES);

// Orders, messages and notifications
export const selectHasViewOrderControlFlag = createRight(
  CONTROL_FLAGS.ORDERS,
  CONTROL_FLAGS.VIEW_ORDER,
);
export const selectHasEditOrderControlFlag = createRight(CONTROL_FLAGS.EDIT_ORDER);
export const selectHasMessagesControlFlag = createRight(CONTROL_FLAGS.MESSAGES);
export const selectHasViewMessageControlFlag = createRight(CONTROL_FLAGS.VIEW_MESSAGE);
/**
 * Shares VIEW_MESSAGE with the rights to messages and push notifications, so without that flag all
 * three are false.
 */
export const selectHasViewObjectEventsControlFlag = createRight(
  CONTROL_FLAGS.NOTIFICATIONS,
  CONTROL_FLAGS.VIEW_MESSAGE,
);
/**
 * Looks at the flags alone. Its namesake in `permissions.ts` also asks whether the platform
 * supports push, so the import path decides which answer a caller gets.
 */
export const selectHasViewPushNotificationsControlFlag = createRight(
  CONTROL_FLAGS.VIEW_OBJECT,
  CONTROL_FLAGS.VIEW_MESSAGE,
);

// Addresses and areas
export const selectHasViewAddressControlFlag = createRight(
  CONTROL_FLAGS.ADDRESSES,
  CONTROL_FLAGS.VIEW_ADDRESS,
);
export const selectHasInsertAddressControlFlag = createRight(CONTROL_FLAGS.INSERT_ADDRESS);
/**
 * Viewing, inserting and deleting are granted separately: with only DELETE_ADDRESS, this is true
 * while the right to view addresses is false.
 */
export const selectHasDeleteAddressControlFlag = createRight(CONTROL_FLAGS.DELETE_ADDRESS);
export const selectHasViewAddressGroupControlFlag = createRight(CONTROL_FLAGS.VIEW_ADDRESS_GROUP);
export const selectHasEditAddressGroupControlFlag = createRight(CONTROL_FLAGS.EDIT_ADDRESS_GROUP);
/**
 * Deleting a group does not include editing or viewing it, so a screen that offers several of
 * these actions has to check each right.
 */
export const selectHasDeleteAddressGroupControlFlag = createRight(
  CONTROL_FLAGS.DELETE_ADDRESS_GROUP,
);
export const selectHasAreasControlFlag = createRight(CONTROL_FLAGS.AREAS);
