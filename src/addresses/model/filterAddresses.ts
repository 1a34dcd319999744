/*
 * Turns the selected criteria into a predicate for a list of addresses. Group membership is looked
 * up by address id in a separate record.
 */
import type { Records } from '@/core/records';
import { getDisplayedAddressColor } from './addressColorMap';
import { type Address, getAddressAddressId, getAddressVisible } from './addresses';
import { UNASSIGNED_ADDRESS_GROUP_ID } from './addressGroups';

export interface AddressCriteria {
  readonly addressGroupIds: readonly string[];
  readonly colors: readonly string[];
  readonly visibleOnMap: boolean;
}

const UNASSIGNED = [UNASSIGNED_ADDRESS_GROUP_ID];

/** An address has to meet every criterion, but only one of the selected colours or groups. */
export function createAddressFilter(
  { addressGroupIds, colors, visibleOnMap }: AddressCriteria,
  groupIdsByAddressId: Records<readonly string[]>,
): (address: Address) => boolean {
  // Compares the colour as displayed, which is what `colors` has to contain.
  const hasColor = ({ color }: Address) => colors.includes(getDisplayedAddressColor(color));
  // Only a missing entry counts as unassigned; an address with an empty list would match no group.
  const isInGroup = (address: Address) =>
    (groupIdsByAddressId[getAddressAddressId(address)] ?? UNASSIGNED).some((groupId) =>
      addressGroupIds.includes(groupId),
    );
  // An empty selection of colours or groups means no restriction.
  return (address) =>
    (!visibleOnMap || getAddressVisible(address)) &&
    (colors.length === 0 || hasColor(address)) &&
    (addressGroupIds.length === 0 || isInGroup(address));
}
