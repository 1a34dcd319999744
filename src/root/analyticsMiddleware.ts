import type { Middleware } from 'redux';
import { isValidArray } from '@/core/lists';
import { isValidString } from '@/core/strings';
import type { AnyAction, State } from '@/core/types';
import {
  CHANGE_SELECTED_TAB_ID as CHANGE_MAP_TAB_ID,
  selectMapModuleSelectedTabId,
} from '@/map/state/mapModule';
import {
  selectMessagesModuleAutomaticallyMarkAsRead,
  TOGGLE_AUTOMATICALLY_MARK_AS_READ,
} from '@/messages/state/messagesModule';
import { CHANGE_SELECTED_SORTING } from '@/navigation/state/navigation';
import { selectNavigationSelectedSorting } from '@/navigation/state/tabs';
import {
  CHANGE_SELECTED_SORTING as CHANGE_OBJECTS_SORTING,
  selectObjectSmartFilterSelectedSorting,
} from '@/objects/state/objectSmartFilter';
import {
  CHANGE_SELECTED_TAB_ID as CHANGE_OBJECTS_TAB_ID,
  selectObjectsModuleSelectedTabId,
} from '@/objects/state/objectsModule';
import { trackEvent, trimEvent } from '@/platform/trackEvent';
import {
  CHANGE_FUEL_EFFICIENCY_UNIT,
  CHANGE_USE_METRIC_SYSTEM,
  selectSettingsModuleFuelEfficiencyUnitKey,
  selectSettingsModuleUseMetricSystem,
} from '@/settings/state/settingsModule';

interface TrackedChange {
  readonly event: string;
  /** Yields the value that the event reports. */
  readonly selector: (state: State) => unknown;
}

/** The choices that are counted, by the action that makes them. */
export const ANALYTICS_MIDDLEWARE_CONFIG: Readonly<Record<string, TrackedChange>> = {
  [CHANGE_FUEL_EFFICIENCY_UNIT]: {
    event: 'rv_setting_change_fuel_efficiency_unit',
    selector: selectSettingsModuleFuelEfficiencyUnitKey,
  },
  [CHANGE_MAP_TAB_ID]: {
    event: 'rv_change_map_object_details_tab_id',
    selector: selectMapModuleSelectedTabId,
  },
  [CHANGE_OBJECTS_SORTING]: {
    event: 'rv_setting_objects_list_sorting',
    selector: selectObjectSmartFilterSelectedSorting,
  },
  [CHANGE_OBJECTS_TAB_ID]: {
    event: 'rv_change_objects_object_details_tab_id',
    selector: selectObjectsModuleSelectedTabId,
  },
  [CHANGE_SELECTED_SORTING]: {
    event: 'rv_setting_navigation_change_selected_sorting',
    selector: selectNavigationSelectedSorting,
  },
  [CHANGE_USE_METRIC_SYSTEM]: {
    event: 'rv_setting_change_use_metric_system',
    selector: selectSettingsModuleUseMetricSystem,
  },
  [TOGGLE_AUTOMATICALLY_MARK_AS_READ]: {
    event: 'rv_setting_toggle_automatically_mark_as_read',
    selector: selectMessagesModuleAutomaticallyMarkAsRead,
  },
};

const LONGEST_VALUE = 100;
const LONGEST_NAME_STEM = 34;

/** The service takes names of 40 characters. */
const paramFromEvent = (event: string): string =>
  `${trimEvent(event).slice(0, LONGEST_NAME_STEM)}_value`;

function getTrackingValue(value: unknown): string {
  if (typeof value === 'boolean') return String(value);
  if (isValidString(value)) return value;
  if (isValidArray(value)) return value.join();
  return value && typeof value === 'object' ? JSON.stringify(value) : '_no_valid_value_set_';
}

/** Counts which settings users change, and to what. */
export const analyticsMiddleware: Middleware<object, State> = (store) => (next) => (action) => {
  const change = ANALYTICS_MIDDLEWARE_CONFIG[(action as AnyAction).type];
  if (change) {
    // By the next frame the store holds the new value.
    requestAnimationFrame(() => {
      const value = getTrackingValue(change.selector(store.getState()));
      trackEvent(change.event, { [paramFromEvent(change.event)]: value.slice(0, LONGEST_VALUE) });
    });
  }
  return next(action);
};
