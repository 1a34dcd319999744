/** Analytics event names for button presses, and the parameters that distinguish the buttons. */

export const COMPACT_VIEW_DELETE_ADDRESS = 'rv_compact_view_delete_address';
export const COMPACT_VIEW_EDIT_ADDRESS = 'rv_compact_view_edit_address';
export const COMPACT_VIEW_NEW_ADDRESS = 'rv_compact_view_new_address';
export const COMPACT_VIEW_NEW_MESSAGE_VEHICLE = 'rv_compact_view_new_message_vehicle';
export const COMPACT_VIEW_NEW_ORDER = 'rv_compact_view_new_order';

export const PHONE_CALL_ACTION = 'rv_phone_call_action';
const callOf = (type: string) => ({ rv_phone_call_action_type: type });
export const PHONE_CALL_ACTION_ADDRESS_MOBILE = callOf('address_mobile');
export const PHONE_CALL_ACTION_ADDRESS_OFFICE = callOf('address_office');
export const PHONE_CALL_ACTION_ADDRESS_PRIVATE = callOf('address_private');
export const PHONE_CALL_ACTION_DRIVER = callOf('driver');
export const PHONE_CALL_ACTION_ORDER = callOf('order');

/** Emails have always been tracked under the phone call event. */
export const EMAIL_ACTION = PHONE_CALL_ACTION;
export const EMAIL_ACTION_ADDRESS_EMAIL = callOf('address_email');

export const SHOW_POSITION_IN_MAP_ACTION = 'rv_show_position_in_map_action';
const shownInMap = (type: string) => ({ rv_rv_show_position_in_map_action_type: type });
export const SHOW_POSITION_IN_MAP_VEHICLE_DESTINATION = shownInMap('vehicle_destination');
export const SHOW_POSITION_IN_MAP_VEHICLE_POSITION = shownInMap('vehicle_position');

export const SHARE_POSITION_ACTION = 'rv_share_position_action';
const shared = (type: string) => ({ rv_rv_share_position_action_type: type });
export const SHARE_POSITION_ACTION_ADDRESS_LOCATION = shared('address_location');
export const SHARE_POSITION_ACTION_LOCATION = shared('location');
export const SHARE_POSITION_ACTION_NOTIFICATION_LOCATION = shared('notification_location');
export const SHARE_POSITION_ACTION_ORDER_DESTINATION = shared('order_destination');
export const SHARE_POSITION_ACTION_POINT_ON_MAP = shared('point_on_map');
export const SHARE_POSITION_ACTION_TRIP_END_LOCATION = shared('trip_end_location');
export const SHARE_POSITION_ACTION_TRIP_START_LOCATION = shared('trip_start_location');
export const SHARE_POSITION_ACTION_VEHICLE_DESTINATION = shared('vehicle_destination');
export const SHARE_POSITION_ACTION_VEHICLE_POSITION = shared('vehicle_position');

export const OPEN_STREETVIEW_ACTION = 'rv_open_streetview_action';
const seen = (type: string) => ({ rv_rv_open_streetview_action_type: type });
export const OPEN_STREETVIEW_ACTION_ADDRESS_LOCATION = seen('address_location');
export const OPEN_STREETVIEW_ACTION_LOCATION = seen('location');
export const OPEN_STREETVIEW_ACTION_NOTIFICATION_LOCATION = seen('notification_location');
export const OPEN_STREETVIEW_ACTION_ORDER_DESTINATION = seen('order_destination');
export const OPEN_STREETVIEW_ACTION_POINT_ON_MAP = seen('point_on_map');
export const OPEN_STREETVIEW_ACTION_TRIP_END_LOCATION = seen('trip_end_location');
export const OPEN_STREETVIEW_ACTION_TRIP_START_LOCATION = seen('trip_start_location');
export const OPEN_STREETVIEW_ACTION_VEHICLE_DESTINATION = seen('vehicle_destination');
export const OPEN_STREETVIEW_ACTION_VEHICLE_POSITION = seen('vehicle_position');

export const OPEN_ORDER_ACTION = 'rv_open_order_action';
export const OPEN_ORDER_ACTION_NOTIFICATION_ORDER = {
  rv_rv_open_order_action_type: 'notification_order',
};

export const RATE_US = 'rv_rate_us';
export const RATE_US_YES = { [RATE_US]: 'yes' };
export const RATE_US_NO = { [RATE_US]: 'no' };
export const RATE_US_CANCEL = { [RATE_US]: 'cancel' };
export const RATE_US_LATER = { [RATE_US]: 'later' };
export const RATE_US_LATER_CLOSE = (neverAgain: boolean) => ({
  [RATE_US]: 'later_close',
  [`${RATE_US}-never_again`]: neverAgain,
});
export const RATE_US_SEND_FEEDBACK = { [RATE_US]: 'send_feedback' };
export const RATE_US_ABORT_FEEDBACK = { [RATE_US]: 'abort_feedback' };

export const WIZARD = 'rv_wizard';
export const WIZARD_SHOW_NEXT_SLIDE = { [WIZARD]: 'show_next_slide' };
export const WIZARD_SHOW_PREVIOUS_SLIDE = { [WIZARD]: 'show_previous_slide' };
export const WIZARD_ABORTED = { [WIZARD]: 'aborted' };
export const WIZARD_COMLETED = { [WIZARD]: 'completed' };
