import type { AnyAction, State } from '@/core/types';
import * as map from '@/map/state/mapModule';
import * as objects from '@/objects/state/objectsModule';

/**
 * One selection within an object's details. The map and the objects tab each remember their own;
 * every other module shares that of the objects tab.
 */
export interface DetailsSelection<Value> {
  readonly change: (value: Value, isMapOpen: boolean) => AnyAction;
  readonly select: (state: State) => Value;
}

const createSelection = <Value>(
  [selectOnMap, changeOnMap]: [(state: State) => Value, (value: Value) => AnyAction],
  [select, change]: [(state: State) => Value, (value: Value) => AnyAction],
): DetailsSelection<Value> => ({
  change: (value, isMapOpen) => (isMapOpen ? changeOnMap : change)(value),
  select: (state) => (map.selectIsMapOpen(state) ? selectOnMap : select)(state),
});

export const selectedTab = createSelection(
  [map.selectMapModuleSelectedTabId, map.changeMapModuleSelectedTabId],
  [objects.selectObjectsModuleSelectedTabId, objects.changeObjectsModuleSelectedTabId],
);
export const selectedEvent = createSelection(
  [map.selectMapModuleSelectedEventId, map.changeMapModuleSelectedEventId],
  [objects.selectObjectsModuleSelectedEventId, objects.changeObjectsModuleSelectedEventId],
);
export const selectedOrder = createSelection(
  [map.selectMapModuleSelectedOrderId, map.changeMapModuleSelectedOrderId],
  [objects.selectObjectsModuleSelectedOrderId, objects.changeObjectsModuleSelectedOrderId],
);
export const selectedTire = createSelection(
  [map.selectMapModuleSelectedTireId, map.changeMapModuleSelectedTireId],
  [objects.selectObjectsModuleSelectedTireId, objects.changeObjectsModuleSelectedTireId],
);
export const selectedTrip = createSelection(
  [map.selectMapModuleSelectedTripId, map.changeMapModuleSelectedTripId],
  [objects.selectObjectsModuleSelectedTripId, objects.changeObjectsModuleSelectedTripId],
);
