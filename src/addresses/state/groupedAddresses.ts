import { createSelector } from 'reselect';
import type { Records } from '@/core/records';
import { selectJoinedStatus } from '@/core/resource/loadStatus';
import type { State } from '@/core/types';
import { selectIntlRevision } from '@/intl/state/intl';
import {
  type AddressGroupWithAddresses,
  compareAddressGroups,
  createUnassignedAddressGroup,
} from '../model/addressGroups';
import { addressesResource, selectAddressesData } from './addresses';
import {
  addressGroupAddressesResource,
  selectAddressGroupAddressesData,
} from './addressGroupAddresses';
import { _selectAddressGroupsData, addressGroupsResource } from './addressGroups';

const NONE: readonly string[] = [];

/** The status of the groups and their members. */
export const selectAddressGroupsLoadStatus = (state: State) =>
  selectJoinedStatus(state, [
    addressGroupsResource,
    addressGroupAddressesResource,
    addressesResource,
  ]);

export const selectAddressGroupIdsByAddressId = createSelector(
  [selectAddressGroupAddressesData],
  (memberships): Records<readonly string[]> => {
    const groupIds: Record<string, string[]> = {};
    for (const { addressGroupId, addressId } of Object.values(memberships)) {
      if (!addressGroupId || !addressId) continue;
      groupIds[addressId] ??= [];
      groupIds[addressId].push(addressGroupId);
    }
    return groupIds;
  },
);

export const createSelectAddressGroupIdsByAddressId =
  (addressId: string) =>
  (state: State): readonly string[] =>
    selectAddressGroupIdsByAddressId(state)[addressId] ?? NONE;

/** The groups with their address ids, ignoring memberships of deleted addresses. */
const selectAddressGroupsData = createSelector(
  [_selectAddressGroupsData, selectAddressesData, selectAddressGroupAddressesData],
  (groups, addresses, memberships): Records<AddressGroupWithAddresses> => {
    const addressIds: Record<string, string[]> = {};
    for (const { addressGroupId, addressId } of Object.values(memberships)) {
      if (!addressGroupId || !addressId || !addresses[addressId]) continue;
      addressIds[addressGroupId] ??= [];
      addressIds[addressGroupId].push(addressId);
    }
    return Object.fromEntries(
      Object.entries(groups).map(([id, group]) => [
        id,
        { ...group, addressIds: addressIds[id] ?? NONE },
      ]),
    );
  },
);

const selectUnassignedAddressGroup = createSelector(
  [selectAddressesData, selectAddressGroupIdsByAddressId, selectIntlRevision],
  (addresses, groupIds) =>
    createUnassignedAddressGroup(Object.keys(addresses).filter((id) => !groupIds[id])),
);

/** Sorted by name, followed by the pseudo group of ungrouped addresses. */
export const selectAddressGroupsDataList = createSelector(
  [selectAddressGroupsData, selectUnassignedAddressGroup],
  (groups, unassigned) => {
    const list = Object.values(groups).sort(compareAddressGroups);
    return list.length > 0 ? [...list, unassigned] : list;
  },
);
