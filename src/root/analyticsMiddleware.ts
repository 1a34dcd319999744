import { isAction, type Middleware } from 'redux';
import type { ActionMatcher } from '@/core/defineAction';
import { isValidArray } from '@/core/lists';
import * as settings from '@/core/state/settingsModule';
import { isValidString } from '@/core/strings';
import type { State } from '@/core/types';
import * as drivers from '@/drivers/state/driversSmartFilter';
import * as map from '@/map/state/mapModule';
import * as mapView from '@/map/state/mapView';
import * as messages from '@/messages/state/messagesModule';
import * as navigation from '@/navigation/state/navigation';
import { selectNavigationSelectedSorting } from '@/navigation/state/tabs';
import * as objectFilter from '@/objects/state/objectSmartFilter';
import * as objects from '@/objects/state/objectsModule';
import { trackEvent, trimEvent } from '@/platform/trackEvent';
import * as push from '@/push/state/pushNotificationSettings';

/** Sends `event` with the selector's value after each such action. */
const track = ({ type }: ActionMatcher, event: string, selector: (state: State) => unknown) =>
  [type, { event, selector }] as const;

// biome-ignore format: one line per setting
const TRACKED_SETTINGS = new Map([
  track(drivers.changeDriversSmartFilterListAppearance, 'rv_setting_drivers_list_appearance', drivers.selectDriversSmartFilterListAppearances),
  track(drivers.changeDriversSmartFilterSelectedSorting, 'rv_setting_drivers_list_sorting', drivers.selectDriversSmartFilterSelectedSorting),
  track(map.changeMapModuleSelectedTabId, 'rv_change_map_object_details_tab_id', map.selectMapModuleSelectedTabId),
  track(mapView.changeMapViewClusteringEnabled, 'rv_setting_change_clustering_enabled', mapView.selectMapViewClusteringEnabled),
  track(mapView.changeMapViewMarkerSettingLabel, 'rv_setting_change_map_marker_settings', mapView.selectMapViewMarkerSettingLabel),
  track(mapView.changeMapViewMarkerSettingPoint, 'rv_setting_change_map_marker_settings', mapView.selectMapViewMarkerSettingPoint),
  track(mapView.changeMapViewProvider, 'rv_setting_change_map_provider', mapView.selectMapViewProvider),
  track(mapView.changeMapViewShowChargingStations, 'rv_setting_change_show_charging_stations', mapView.selectMapViewShowChargingStations),
  track(mapView.changeMapViewShowTraffic, 'rv_setting_change_show_traffic', mapView.selectMapViewShowTraffic),
  track(messages.toggleAutomaticallyMarkAsRead, 'rv_setting_toggle_automatically_mark_as_read', messages.selectMessagesModuleAutomaticallyMarkAsRead),
  track(navigation.changeSelectedSorting, 'rv_setting_navigation_change_selected_sorting', selectNavigationSelectedSorting),
  track(objectFilter.changeSelectedSorting, 'rv_setting_objects_list_sorting', objectFilter.selectObjectSmartFilterSelectedSorting),
  track(objects.changeObjectsModuleSelectedTabId, 'rv_change_objects_object_details_tab_id', objects.selectObjectsModuleSelectedTabId),
  track(push.toggleIsPushNotificationsAccepted, 'rv_setting_toggle_is_push_notifications_accepted', push.selectIsPushNotificationsAccepted),
  track(settings.changeFuelEfficiencyUnitKey, 'rv_setting_change_fuel_efficiency_unit', settings.selectSettingsModuleFuelEfficiencyUnitKey),
  track(settings.changeUseMetricSystem, 'rv_setting_change_use_metric_system', settings.selectSettingsModuleUseMetricSystem),
]);

const MAX_VALUE_LENGTH = 100;
const MAX_NAME_STEM_LENGTH = 34;

/** The analytics service limits names to 40 characters. */
const paramFromEvent = (event: string): string =>
  `${trimEvent(event).slice(0, MAX_NAME_STEM_LENGTH)}_value`;

function getTrackingValue(value: unknown): string {
  if (typeof value === 'boolean') return String(value);
  if (isValidString(value)) return value;
  if (isValidArray(value)) return value.join();
  return value && typeof value === 'object' ? JSON.stringify(value) : '_no_valid_value_set_';
}

/** Reports which settings users change, and to what. */
export const analyticsMiddleware: Middleware<object, State> = (store) => (next) => (action) => {
  const change = isAction(action) && TRACKED_SETTINGS.get(action.type);
  if (change) {
    // By the next frame the store holds the new value.
    requestAnimationFrame(() => {
      const value = getTrackingValue(change.selector(store.getState()));
      trackEvent(change.event, {
        [paramFromEvent(change.event)]: value.slice(0, MAX_VALUE_LENGTH),
      });
    });
  }
  return next(action);
};
