import type { ComponentType } from 'react';
import { useSelector } from 'react-redux';
import { createSelector } from 'reselect';
import {
  selectHasAssetsControlFlag,
  selectHasMapFindLocationControlFlag,
  selectHasViewAddressControlFlag,
  selectHasViewObjectControlFlag,
} from '@/account/state/permissions';
import { AddressesListItemConnected } from '@/addresses/widgets/AddressesListItemConnected';
import { LocationsListItem } from '@/addresses/widgets/LocationsListItem';
import type { PlaceRowProps } from '@/addresses/widgets/PlaceListItem';
import type { Topic } from '@/core/eventBus';
import type { AnyAction, State } from '@/core/types';
import { ObjectsListItemConnected } from '@/objects/widgets/list/ObjectsListItemConnected';
import {
  FIT_MAIN_MAP_TO_ADDRESS_ID,
  FIT_MAIN_MAP_TO_LOCATION_ID,
  FIT_MAIN_MAP_TO_OBJECT_ID,
} from '../../model/topics';
import { createSelectLocationByLocationId, selectLocations } from '../../state/locations';
import {
  selectMapModuleAddressesIdsFiltered,
  selectMapModuleSearchAddressesCounter,
} from '../../state/mapAddresses';
import * as map from '../../state/mapModule';
import {
  selectMapModuleObjectsIdsFiltered,
  selectMapModuleSearchObjectsCounter,
} from '../../state/mapObjects';

type RowProps = PlaceRowProps & { id: string };

export interface SearchSection {
  readonly changeSelectedId: (id: string) => AnyAction;
  readonly fitTopic: Topic<string>;
  readonly name: string;
  readonly Row: ComponentType<RowProps>;
  readonly selectCounter: (state: State) => string;
  readonly selectIds: (state: State) => readonly string[];
  readonly selectIsAllowed: (state: State) => boolean;
  readonly selectSelectedId: (state: State) => string;
  readonly selectShowAll: (state: State) => boolean;
  /** Returns a translation key. */
  readonly selectTitle: (state: State) => string;
  readonly toggleShowAll: () => AnyAction;
}

const ObjectRow = ({ id, ...props }: RowProps) => (
  <ObjectsListItemConnected {...props} objectId={id} />
);
const AddressRow = ({ id, ...props }: RowProps) => (
  <AddressesListItemConnected {...props} addressId={id} />
);
const LocationRow = ({ id, ...props }: RowProps) => (
  <LocationsListItem {...props} location={useSelector(createSelectLocationByLocationId(id))} />
);

/** In display order. */
export const SEARCH_SECTIONS: readonly SearchSection[] = [
  {
    name: 'objects',
    changeSelectedId: map.changeMapModuleSelectedObjectId,
    fitTopic: FIT_MAIN_MAP_TO_OBJECT_ID,
    Row: ObjectRow,
    selectCounter: selectMapModuleSearchObjectsCounter,
    selectIds: selectMapModuleObjectsIdsFiltered,
    selectIsAllowed: selectHasViewObjectControlFlag,
    selectSelectedId: map.selectMapModuleSelectedObjectId,
    selectShowAll: map.selectMapModuleShowAllSearchObjects,
    selectTitle: (state) =>
      selectHasAssetsControlFlag(state) ? 'cvl_vehicles_and_assets' : 'cvl_vehicles',
    toggleShowAll: map.toggleShowAllSearchObjects,
  },
  {
    name: 'addresses',
    changeSelectedId: map.changeMapModuleSelectedAddressId,
    fitTopic: FIT_MAIN_MAP_TO_ADDRESS_ID,
    Row: AddressRow,
    selectCounter: selectMapModuleSearchAddressesCounter,
    selectIds: selectMapModuleAddressesIdsFiltered,
    selectIsAllowed: selectHasViewAddressControlFlag,
    selectSelectedId: map.selectMapModuleSelectedAddressId,
    selectShowAll: map.selectMapModuleShowAllSearchAddresses,
    selectTitle: () => 'mdx_addresses',
    toggleShowAll: map.toggleShowAllSearchAddresses,
  },
  {
    name: 'locations',
    changeSelectedId: map.changeMapModuleSelectedLocationId,
    fitTopic: FIT_MAIN_MAP_TO_LOCATION_ID,
    Row: LocationRow,
    selectCounter: (state) => String(selectLocations(state).length),
    selectIds: createSelector([selectLocations], (locations) =>
      locations.map(({ locationId }) => locationId),
    ),
    selectIsAllowed: selectHasMapFindLocationControlFlag,
    selectSelectedId: map.selectMapModuleSelectedLocationId,
    selectShowAll: map.selectMapModuleShowAllSearchLocations,
    selectTitle: () => 'mdx_locations',
    toggleShowAll: map.toggleShowAllSearchLocations,
  },
];
