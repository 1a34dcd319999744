import { compareBy } from '@/core/ranking';
import type { Records } from '@/core/records';
import { isValidString } from '@/core/strings';
import { translate } from '@/intl/model/translate';
import type { Driver, DriverGroup, DriverGroupDriver } from '@/vocabulary/drivers';

/** The pseudo group of the drivers who are in no group. */
export const UNASSIGNED_DRIVER_GROUP_ID = 'unassignedDriverGroupId';

export interface ListedDriverGroup {
  readonly driverCount: number;
  readonly driverGroupId: string;
  readonly name: string;
}

export const getDriverGroupName = (group: DriverGroup | undefined): string =>
  isValidString(group?.name) ? group.name : '';

/** Whether the group still exists, or is the pseudo group. */
export const isDriverGroup = (groupId: string, groups: Records<DriverGroup>): boolean =>
  groupId === UNASSIGNED_DRIVER_GROUP_ID || Object.hasOwn(groups, groupId);

/** Includes the ids of deleted groups whose memberships are still listed. */
export function getDriverGroupIdsByDriverId(
  memberships: Records<DriverGroupDriver>,
): ReadonlyMap<string, readonly string[]> {
  const groupIds = new Map<string, string[]>();
  for (const { driverGroupId, driverId } of Object.values(memberships)) {
    if (driverId && driverGroupId) {
      groupIds.set(driverId, [...(groupIds.get(driverId) ?? []), driverGroupId]);
    }
  }
  return groupIds;
}

/** The driver's groups that still exist, or else the pseudo group. */
export function getEffectiveGroupIds(
  groupIds: readonly string[] | undefined,
  groups: Records<DriverGroup>,
): readonly string[] {
  const existing = groupIds?.filter((groupId) => Object.hasOwn(groups, groupId));
  return existing?.length ? existing : [UNASSIGNED_DRIVER_GROUP_ID];
}

/** The groups by name, followed by the pseudo group. Empty if the account has no groups. */
export function getDriverGroupsList(
  groups: Records<DriverGroup>,
  groupIdsByDriverId: ReadonlyMap<string, readonly string[]>,
  drivers: readonly Driver[],
): readonly ListedDriverGroup[] {
  const counts = new Map<string, number>();
  for (const { driverId } of drivers) {
    for (const groupId of getEffectiveGroupIds(groupIdsByDriverId.get(driverId ?? ''), groups)) {
      counts.set(groupId, (counts.get(groupId) ?? 0) + 1);
    }
  }
  const toListed = (driverGroupId: string, name: string): ListedDriverGroup => ({
    driverCount: counts.get(driverGroupId) ?? 0,
    driverGroupId,
    name,
  });
  const listed = Object.entries(groups)
    .map(([groupId, group]) => toListed(groupId, getDriverGroupName(group)))
    .sort(compareBy(({ name }) => name));
  return listed.length === 0
    ? []
    : [
        ...listed,
        toListed(UNASSIGNED_DRIVER_GROUP_ID, translate('cvl_unassigned_drivers_group_name')),
      ];
}
