import { createSelector } from 'reselect';
import { type Address, getAddressAddressId } from '@/addresses/model/addresses';
import type { MapLocation } from '@/addresses/model/locations';
import type { State } from '@/core/types';
import type { EnrichedObject } from '@/objects/model/enrichedObject';
import { findMarkerObject } from '../model/mapObjects';
import { createToPoints } from '../model/mapPoints';
import { createSelectLocationByLocationId, selectLocations } from './locations';
import { selectMapModuleAddresses, selectMapModuleAddressesFiltered } from './mapAddresses';
import { selectMapModuleSelectedObjectId } from './mapModule';
import { selectMapModuleObjectsMarkers } from './mapObjects';

export const selectObjectPoints = createSelector(
  [selectMapModuleObjectsMarkers],
  createToPoints<EnrichedObject>(({ objectId }) => objectId),
);

/** The object whose marker is highlighted. */
export const selectSelectedPointId = createSelector(
  [selectMapModuleObjectsMarkers, selectMapModuleSelectedObjectId],
  (objects, objectId) => findMarkerObject(objects, objectId)?.objectId,
);

export const selectAddressPoints = createSelector(
  [selectMapModuleAddressesFiltered],
  createToPoints<Address>(getAddressAddressId),
);

export const selectLocationPoints = createSelector(
  [selectLocations],
  createToPoints<MapLocation>(({ locationId }) => locationId),
);

// Where the map centres for a record; `undefined` if the record is not on the map.
export const selectObjectPosition = (state: State, objectId: string) =>
  findMarkerObject(selectMapModuleObjectsMarkers(state), objectId)?.position;

export const selectAddressPosition = (state: State, addressId: string) =>
  selectMapModuleAddresses(state).find((address) => address.addressId === addressId)?.position;

export const selectLocationPosition = (state: State, locationId: string) =>
  createSelectLocationByLocationId(locationId)(state)?.position;
