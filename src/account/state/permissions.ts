/*
 * Answers what the account may do, with a selector for each feature. The factory takes the
 * required flags and returns a memoized selector, which passes the stored flags and UI feature
 * limits to `hasControlFlags`. The result is true only if all the required flags are granted and
 * no limit disables one of them, so a selector with two flags needs both. If no flags are granted,
 * the answer is false.
 */
import { createSelector } from 'reselect';
import type { State } from '@/core/types';
import { isPushSupported } from '@/platform/push';
import { CONTROL_FLAGS, type ControlFlag, hasControlFlags } from '../model/controlFlags';
import { selectControlFlagsData } from './controlFlags';

/** Creates a selector that checks whether the account has all the given flags. */
const createSelectPermission = (...required: readonly ControlFlag[]) =>
  createSelector([selectControlFlagsData], ({ controlFlags, uiFeatureLimits }) =>
    hasControlFlags(required, controlFlags, uiFeatureLimits),
  );

// Account
export const selectHasLiteControlFlag = createSelectPermission(CONTROL_FLAGS.LITE);
/**
 * The value of this flag is set in `CONTROL_FLAGS` itself, after the shared `ControlFlags` are
 * spread into it.
 */
export const selectHasWelcomeWizardControlFlag = createSelectPermission(
  CONTROL_FLAGS.WELCOME_WIZARD,
);
export const selectHasViewRovantaUsersControlFlag = createSelectPermission(
  CONTROL_FLAGS.USERS,
  CONTROL_FLAGS.VIEW_USER,
);

// Vehicles and assets
export const selectHasViewObjectControlFlag = createSelectPermission(
  CONTROL_FLAGS.VEHICLES,
  CONTROL_FLAGS.VIEW_OBJECT,
);
/**
 * Does not include the permission to view vehicles: the group flag alone decides, so code that
 * needs both has to check both.
 */
export const selectHasViewObjectGroupControlFlag = createSelectPermission(
  CONTROL_FLAGS.VIEW_OBJECT_GROUP,
);
export const selectHasAssetsControlFlag = createSelectPermission(CONTROL_FLAGS.ASSETS);
export const selectHasCurrentPositionControlFlag = createSelectPermission(
  CONTROL_FLAGS.CURRENT_POSITION,
);
/**
 * The account needs two flags here, while the check on a single record in `recordPermissions.ts`
 * asks for VIEW_TPMS_DATA alone.
 */
export const selectHasViewTpmsDataControlFlag = createSelectPermission(
  CONTROL_FLAGS.VIEW_TPMS_DATA,
  CONTROL_FLAGS.VIEW_TIRE_DATA,
);
export const selectHasDeviceHeartbeatSupportControlFlag = createSelectPermission(
  CONTROL_FLAGS.DEVICE_HEARTBEAT_SUPPORT,
);
/**
 * Looks at its own flag only, so it can be true while the selector for heartbeat support is false.
 */
export const selectHasDeviceHeartbeatConfigurationEnabledControlFlag = createSelectPermission(
  CONTROL_FLAGS.DEVICE_HEARTBEAT_CONFIGURATION_ENABLED,
);

// Trips and standstills
export const selectHasViewTripsControlFlag = createSelectPermission(
  CONTROL_FLAGS.VIEW_TRIP_RELATED_DATA,
  CONTROL_FLAGS.TRIPS,
);
export const selectHasTrackControlFlag = createSelectPermission(CONTROL_FLAGS.TRACK);
export const selectHasStandstillsControlFlag = createSelectPermission(CONTROL_FLAGS.STANDSTILLS);

// Maps
export const selectHasMapControlFlag = createSelectPermission(CONTROL_FLAGS.MAP);
export const selectHasDetailMapControlFlag = createSelectPermission(CONTROL_FLAGS.DETAIL_MAP);
export const selectHasMapClickPointControlFlag = createSelectPermission(
  CONTROL_FLAGS.MAP_CLICK_POINT,
);
export const selectHasMapFindLocationControlFlag = createSelectPermission(
  CONTROL_FLAGS.MAP_FIND_LOCATION,
);
export const selectHasMapSearchControlFlag = createSelectPermission(CONTROL_FLAGS.MAP_SEARCH);
export const selectHasMapTypeGoogleRoadControlFlag = createSelectPermission(
  CONTROL_FLAGS.MAP_TYPE_GOOGLE_ROAD,
);
export const selectHasMapTypeGoogleSatelliteControlFlag = createSelectPermission(
  CONTROL_FLAGS.MAP_TYPE_GOOGLE_SATELITE,
);
export const selectHasMapTypeHalvexControlFlag = createSelectPermission(
  CONTROL_FLAGS.MAP_TYPE_HALVEX,
);
/**
 * The traffic flag is not enough without the flag of the map type, so this is false whenever the
 * selector above is false.
 */
export const selectHasMapTypeHalvexTrafficControlFlag = createSelectPermission(
  CONTROL_FLAGS.MAP_TYPE_HALVEX,
  CONTROL_FLAGS.MAP_TYPE_HALVEX_TRAFFIC,
);
export const selectHasStreetViewControlFlag = createSelectPermission(CONTROL_FLAGS.STREET_VIEW);

// Drivers
export const selectHasViewDriversControlFlag = createSelectPermission(
  CONTROL_FLAGS.DRIVERS,
  CONTROL_FLAGS.VIEW_DRIVER,
);
export const selectHasViewDriverGroupControlFlag = createSelectPermission(
  CONTROL_FLAGS.VIEW_DRIVER_GROUP,
);
export const selectHasDriversTrimoScoreControlFlag = createSelectPermission(
  CONTROL_FLAGS.DRIVERS_TRIMOSCORE,
);
export const selectRdtEnabled = createSelectPermission(CONTROL_FLAGS.DRIVING_TIMES);

// Orders, messages and notifications
export const selectHasViewOrderControlFlag = createSelectPermission(
  CONTROL_FLAGS.ORDERS,
  CONTROL_FLAGS.VIEW_ORDER,
);
/**
 * Editing does not imply viewing: an account with only this flag gets true here and false from the
 * selector above.
 */
export const selectHasEditOrderControlFlag = createSelectPermission(CONTROL_FLAGS.EDIT_ORDER);
export const selectHasMessagesControlFlag = createSelectPermission(CONTROL_FLAGS.MESSAGES);
export const selectHasViewMessageControlFlag = createSelectPermission(CONTROL_FLAGS.VIEW_MESSAGE);
/**
 * VIEW_MESSAGE is also required for messages and push notifications, so a limit that disables it
 * turns off all three.
 */
export const selectHasViewObjectEventsControlFlag = createSelectPermission(
  CONTROL_FLAGS.NOTIFICATIONS,
  CONTROL_FLAGS.VIEW_MESSAGE,
);
/**
 * Covers the flags only; the exported selector below adds the check of the platform.
 */
const selectHasPushControlFlags = createSelectPermission(
  CONTROL_FLAGS.VIEW_OBJECT,
  CONTROL_FLAGS.VIEW_MESSAGE,
);
/**
 * A plain function rather than a memoized selector, so platform support is checked on each call.
 * Inside `createSelector`, the first answer would be kept for as long as the flags stayed the
 * same.
 */
export const selectHasViewPushNotificationsControlFlag = (state: State): boolean =>
  isPushSupported() && selectHasPushControlFlags(state);

// Addresses and areas
export const selectHasViewAddressControlFlag = createSelectPermission(
  CONTROL_FLAGS.ADDRESSES,
  CONTROL_FLAGS.VIEW_ADDRESS,
);
export const selectHasInsertAddressControlFlag = createSelectPermission(
  CONTROL_FLAGS.INSERT_ADDRESS,
);
/**
 * Address groups have a flag of their own, so this can be true while the addresses themselves may
 * not be viewed.
 */
export const selectHasViewAddressGroupControlFlag = createSelectPermission(
  CONTROL_FLAGS.VIEW_ADDRESS_GROUP,
);
export const selectHasAreasControlFlag = createSelectPermission(CONTROL_FLAGS.AREAS);
