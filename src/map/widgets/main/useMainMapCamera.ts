import { type RefObject, useEffect, useEffectEvent, useRef } from 'react';
import { useWindowDimensions } from 'react-native';
import { shallowEqual, useSelector, useStore } from 'react-redux';
import { subscribe } from '@/core/eventBus';
import type { State } from '@/core/types';
import type { MapHandle } from '@/platform/map/types';
import type { Position } from '@/vocabulary/basics';
import { isValidPosition } from '@/vocabulary/positions';
import { getEdgePadding } from '../../model/paddings';
import { isValidRegion } from '../../model/regions';
import {
  FIT_MAIN_MAP_TO_ADDRESS_ID,
  FIT_MAIN_MAP_TO_LOCATION_ID,
  FIT_MAIN_MAP_TO_OBJECT_ID,
  FIT_MAIN_MAP_TO_OBJECTS,
  FIT_MAIN_MAP_TO_POSITIONS,
} from '../../model/topics';
import { getCenterFor, isUnderSheet, type Viewport } from '../../model/viewport';
import {
  selectMapModuleRegion,
  selectMapModuleSelectedAddressId,
  selectMapModuleSelectedLocationId,
  selectMapModuleSelectedObjectId,
  selectMapModuleSelectedPosition,
} from '../../state/mapModule';
import {
  selectAddressPosition,
  selectLocationPosition,
  selectObjectPoints,
  selectObjectPosition,
} from '../../state/mapPoints';
import { selectIsSheetOpen } from '../../state/mapSelection';

/** The records that the map can centre on. */
const TARGETS = [
  [FIT_MAIN_MAP_TO_ADDRESS_ID, selectMapModuleSelectedAddressId, selectAddressPosition],
  [FIT_MAIN_MAP_TO_LOCATION_ID, selectMapModuleSelectedLocationId, selectLocationPosition],
  [FIT_MAIN_MAP_TO_OBJECT_ID, selectMapModuleSelectedObjectId, selectObjectPosition],
] as const;

/** The selected record. It has no `position` while it is not on the map. */
function selectTarget(state: State) {
  for (const [{ name }, selectId, selectPosition] of TARGETS) {
    const id = selectId(state);
    if (id) return { key: `${name} ${id}`, position: selectPosition(state, id) };
  }
  return undefined;
}

function selectTargetStatus(state: State) {
  const target = selectTarget(state);
  return { isOnMap: target?.position !== undefined, key: target?.key };
}

const selectNeedsFirstFit = (state: State) =>
  !isValidRegion(selectMapModuleRegion(state)) && selectObjectPoints(state).length > 0;

/** Moves the main map: to the fleet at first, to whatever is selected, and on the fit topics. */
export function useMainMapCamera(
  map: RefObject<MapHandle | null>,
  viewport: Viewport,
  isMapReady: boolean,
  hasBeenMoved: boolean,
): void {
  const store = useStore<State>();
  const screen = useWindowDimensions();
  const getPadding = () => getEdgePadding(selectIsSheetOpen(store.getState()), screen);

  const fitTo = useEffectEvent((positions: readonly Position[], animated: boolean) =>
    map.current?.fitToCoordinates(positions, { animated, edgePadding: getPadding() }),
  );
  const fitObjects = useEffectEvent((animated: boolean) =>
    fitTo(
      selectObjectPoints(store.getState()).map(({ position }) => position),
      animated,
    ),
  );
  const center = useEffectEvent((position: Partial<Position> | null | undefined) => {
    if (!isValidPosition(position)) return;
    const camera = { center: getCenterFor(position, viewport, getPadding()) };
    map.current?.setCamera(camera, { animated: true });
  });
  const uncover = useEffectEvent((position: Position) => {
    if (isUnderSheet(position, viewport, getPadding())) center(position);
  });

  useEffect(() => {
    if (!isMapReady) return;
    const subscriptions = [
      subscribe(FIT_MAIN_MAP_TO_OBJECTS, () => fitObjects(true)),
      subscribe(FIT_MAIN_MAP_TO_POSITIONS, (positions) => fitTo(positions, true)),
      ...TARGETS.map(([topic, , selectPosition]) =>
        subscribe(topic, (id) => center(selectPosition(store.getState(), id))),
      ),
    ];
    return () => {
      for (const unsubscribe of subscriptions) unsubscribe();
    };
  }, [isMapReady, store]);

  const needsFirstFit = useSelector(selectNeedsFirstFit) && !hasBeenMoved;
  useEffect(() => {
    if (isMapReady && needsFirstFit) fitObjects(false);
  }, [isMapReady, needsFirstFit]);

  // Once for each selection: a filter can hide the record and show it again.
  const centeredKey = useRef<string>(undefined);
  const { isOnMap, key } = useSelector(selectTargetStatus, shallowEqual);
  useEffect(() => {
    if (!isMapReady || key === centeredKey.current) return;
    centeredKey.current = isOnMap ? key : undefined;
    if (isOnMap) center(selectTarget(store.getState())?.position);
  }, [isMapReady, isOnMap, key, store]);

  const point = useSelector(selectMapModuleSelectedPosition);
  useEffect(() => {
    if (isMapReady && isValidPosition(point)) uncover(point);
  }, [isMapReady, point]);
}
