/*
 * Names and sorts address groups, and builds the pseudo group for addresses without one. Display
 * and sorting share `formatAddressGroupName`, so both treat a blank name as missing.
 */
import { compareStrings } from '@/core/comparators';
import { isString } from '@/core/strings';
import { HTML_ENTITIES } from '@/intl/model/htmlEntities';
import { translate } from '@/intl/model/translate';
import type { AddressGroup } from '@/vocabulary/addresses';

export interface AddressGroupWithAddresses extends AddressGroup {
  readonly addressIds: readonly string[];
}

/** A client-side pseudo group that holds all ungrouped addresses in lists and filters. */
export const UNASSIGNED_ADDRESS_GROUP_ID = 'unassignedAddressGroupId';

export const createUnassignedAddressGroup = (
  addressIds: readonly string[] = [],
): AddressGroupWithAddresses => ({
  addressGroupId: UNASSIGNED_ADDRESS_GROUP_ID,
  addressGroupName: translate('cvl_unassigned_addresses_group_name'),
  addressIds,
});

export const formatAddressGroupName = (
  group: AddressGroup | undefined,
  fallback: string = HTML_ENTITIES.MDASH,
): string => {
  // The trimmed name is returned; one that is blank or no string gives the fallback.
  const name = group?.addressGroupName;
  return (isString(name) && name.trim()) || fallback;
};

/**
 * Passes '' as the fallback so that unnamed groups sort as empty text, not as a dash.
 */
export const compareAddressGroups = (a: AddressGroup, b: AddressGroup): number =>
  compareStrings(formatAddressGroupName(a, ''), formatAddressGroupName(b, ''));
