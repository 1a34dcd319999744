/*
 * Picks from the shared `ControlFlags` the flags that matter to an object group, an object and an
 * object event. Every value is taken from `ControlFlags` rather than written out again, so the
 * underlying values are maintained in one place and the same flag compares equal in whichever set
 * it appears. The object and event sets also have a schema for use in records.
 */
import type { ValueOf } from '@/core/types';
import { ControlFlags } from './controlFlags';
import * as s from './schema';

/** The user's permissions on an object group. */
export const ObjectGroupControlFlags = {
  DELETE_OBJECT_GROUP: ControlFlags.DELETE_OBJECT_GROUP,
  EDIT_OBJECT_GROUP: ControlFlags.EDIT_OBJECT_GROUP,
  EDIT_EVENT_FORWARDING_CONFIG_GROUP: ControlFlags.EDIT_EVENT_FORWARDING_CONFIG_GROUP,
} as const;
/**
 * A union of three flags, which is wider than what `objectGroupPropType` lists for a group's
 * `controlFlags`. A flag of this type isn't necessarily one that the group schema knows.
 */
export type ObjectGroupControlFlags = ValueOf<typeof ObjectGroupControlFlags>;

/** The user's permissions on an object, and its devices' capabilities. */
export const ObjectControlFlags = {
  ACKNOWLEDGE_EVENT: ControlFlags.ACKNOWLEDGE_EVENT,
  ASSETS: ControlFlags.ASSETS,
  CAMERA_FEATURE_BASIC_INT: ControlFlags.CAMERA_FEATURE_BASIC_INT,
  CAMERA_FEATURE_BASIC: ControlFlags.CAMERA_FEATURE_BASIC,
  CAMERA_FEATURE_LIVE_INT: ControlFlags.CAMERA_FEATURE_LIVE_INT,
  CAMERA_FEATURE_LIVE: ControlFlags.CAMERA_FEATURE_LIVE,
  CAMERA_FEATURE_PLUS_INT: ControlFlags.CAMERA_FEATURE_PLUS_INT,
  CAMERA_FEATURE_PLUS: ControlFlags.CAMERA_FEATURE_PLUS,
  CHANGE_OBJECT_GROUP_MEMBERSHIP: ControlFlags.CHANGE_OBJECT_GROUP_MEMBERSHIP,
  DEVICE_HEARTBEAT_SUPPORT: ControlFlags.DEVICE_HEARTBEAT_SUPPORT,
  EDIT_CAMERAS: ControlFlags.EDIT_CAMERAS,
  EDIT_EVENT_FORWARDING_CONFIG: ControlFlags.EDIT_EVENT_FORWARDING_CONFIG,
  EDIT_OBJECT_DEVICE_CONFIGURATION: ControlFlags.EDIT_OBJECT_DEVICE_CONFIGURATION,
  EDIT_OBJECT: ControlFlags.EDIT_OBJECT,
  EDIT_VEHICLE_IMAGES: ControlFlags.EDIT_VEHICLE_IMAGES,
  ENGINE_TOTAL_HOURS: ControlFlags.ENGINE_TOTAL_HOURS,
  FUEL_DATA: ControlFlags.FUEL_DATA,
  IMMOBILIZER_OUTPUT: ControlFlags.IMMOBILIZER_OUTPUT,
  GEN_IO: ControlFlags.GEN_IO,
  HOURS_OF_SERVICE: ControlFlags.HOURS_OF_SERVICE,
  NIMBREL_DATA_L: ControlFlags.NIMBREL_DATA_L,
  NIMBREL_DATA_M: ControlFlags.NIMBREL_DATA_M,
  NIMBREL_DATA_S: ControlFlags.NIMBREL_DATA_S,
  NIMBREL_DATA_XL: ControlFlags.NIMBREL_DATA_XL,
  NIMBREL_DATA_XS: ControlFlags.NIMBREL_DATA_XS,
  LOGBOOK_VIA_IO2: ControlFlags.LOGBOOK_VIA_IO2,
  OPTIONAL_ONETIME_FEE: ControlFlags.OPTIONAL_ONETIME_FEE,
  ORDER_PLANNER_SUPPORT: ControlFlags.ORDER_PLANNER_SUPPORT,
  ORDER_SCHEDULE_OPTIMIZATION: ControlFlags.ORDER_SCHEDULE_OPTIMIZATION,
  PERFORM_FUNCTIONS: ControlFlags.PERFORM_FUNCTIONS,
  PERFORM_OBJECT_FUNCTIONS: ControlFlags.PERFORM_OBJECT_FUNCTIONS,
  PLUGINS: ControlFlags.PLUGINS,
  PURCHASE_FUEL_CARD: ControlFlags.PURCHASE_FUEL_CARD,
  QUERY_POSITION: ControlFlags.QUERY_POSITION,
  REMAINING_DRIVING_TIME: ControlFlags.REMAINING_DRIVING_TIME,
  REMOTE_TACHO: ControlFlags.REMOTE_TACHO,
  RESOLVE_EVENT: ControlFlags.RESOLVE_EVENT,
  SATELLITE: ControlFlags.SATELLITE,
  SATELLITE_DATA_M: ControlFlags.SATELLITE_DATA_M,
  SATELLITE_DATA_L: ControlFlags.SATELLITE_DATA_L,
  SATELLITE_DATA_S: ControlFlags.SATELLITE_DATA_S,
  SEND_MESSAGE: ControlFlags.SEND_MESSAGE,
  SEND_ORDER: ControlFlags.SEND_ORDER,
  SEND_ROUTE: ControlFlags.SEND_ROUTE,
  SEND_TEXT: ControlFlags.SEND_TEXT,
  SERVICE_FEE: ControlFlags.SERVICE_FEE,
  SMART_TACHOGRAPH_SUPPORT: ControlFlags.SMART_TACHOGRAPH_SUPPORT,
  SWAP_VEHICLE: ControlFlags.SWAP_VEHICLE,
  TPMS_NOTIFICATION_VIAIO_2: ControlFlags.TPMS_NOTIFICATION_VIAIO_2,
  TRACK_HD: ControlFlags.TRACK_HD,
  TRACK_ONLY: ControlFlags.TRACK_ONLY,
  UPGRADE_PND: ControlFlags.UPGRADE_PND,
  VIEW_CAMERAS: ControlFlags.VIEW_CAMERAS,
  VIEW_LOGBOOK: ControlFlags.VIEW_LOGBOOK,
  VIEW_MESSAGE: ControlFlags.VIEW_MESSAGE,
  VIEW_OBJECT: ControlFlags.VIEW_OBJECT,
  VIEW_POSITION: ControlFlags.VIEW_POSITION,
  VIEW_TPMS_DATA: ControlFlags.VIEW_TPMS_DATA,
  VIEW_TRACK: ControlFlags.VIEW_TRACK,
  QUORLEN_DELETE: ControlFlags.QUORLEN_DELETE,
  accessExternalTachoGraph: ControlFlags.ACCESS_EXTERNAL_TACHO_GRAPH,
  assignDriverGroup: ControlFlags.ASSIGN_OBJECT_TO_DRIVER_GROUP,
} as const;
/**
 * A flag that exists in `ControlFlags` but isn't picked above is neither part of this type nor
 * among the values of the schema below, so a new object flag has to be added in both places. Most
 * keys repeat the name used in `ControlFlags`, but `assignDriverGroup` holds
 * `ASSIGN_OBJECT_TO_DRIVER_GROUP` and `accessExternalTachoGraph` holds
 * `ACCESS_EXTERNAL_TACHO_GRAPH`, so search for both names when tracing either flag.
 */
export type ObjectControlFlags = ValueOf<typeof ObjectControlFlags>;
/**
 * Describes the whole list of flags, despite the singular name. Use it directly as a field;
 * wrapping it in `s.listOf` again would describe a list of lists.
 */
export const objectControlFlagPropType = s.listOf(s.oneOf(ObjectControlFlags));

/** The user's permissions on an object event. */
export const ObjectEventControlFlags = {
  resolveEvent: ControlFlags.RESOLVE_EVENT,
  acknowledgeEvent: ControlFlags.ACKNOWLEDGE_EVENT,
} as const;
/**
 * These two flags are in `ObjectControlFlags` too, under upper-case keys.
 * `ObjectEventControlFlags.resolveEvent` and `ObjectControlFlags.RESOLVE_EVENT` hold the same
 * value, so a check has to look at the right record, the event or the object, since the value
 * alone doesn't tell which one it was granted on.
 */
export type ObjectEventControlFlags = ValueOf<typeof ObjectEventControlFlags>;
/**
 * Describes a single flag, unlike the object schema above, so `objectEventPropType` wraps it in
 * `s.listOf`.
 */
export const objectEventControlFlagPropType = s.oneOf(ObjectEventControlFlags);
