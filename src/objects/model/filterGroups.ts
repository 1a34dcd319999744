import { getCounterIfFiltered } from '@/core/lists';
import { containsText } from '@/core/search';
import type { ObjectGroup } from '@/vocabulary/objectGroups';
import { OBJECT_SMART_FILTER_SECTIONS, type ObjectFilterSection } from './filterChoices';
import { getObjectGroupName } from './objectGroups';

interface GroupsByClass {
  readonly assets: readonly ObjectGroup[];
  readonly vehicles: readonly ObjectGroup[];
}

export function filterObjectGroupsByName<Group extends ObjectGroup>(
  groups: readonly Group[],
  searchTerm: string,
): readonly Group[] {
  return groups.filter((group) => containsText(getObjectGroupName(group), searchTerm));
}

/**
 * Counts a section's selected and total groups, excluding the pseudo group for ungrouped objects.
 */
export function getSelectedGroupIdsByObjectGroupType(
  section: ObjectFilterSection,
  { assets, vehicles }: GroupsByClass,
  selectedIds: readonly string[],
) {
  const groups = section === OBJECT_SMART_FILTER_SECTIONS.ASSETS_SECTION ? assets : vehicles;
  const selected = groups.filter(({ objectGroupId }) => selectedIds.includes(objectGroupId ?? ''));
  return { selected: selected.length, total: groups.length };
}

/** "3/12", or "12" if no group is selected. */
export function getObjectSmartObjectGroupCount(
  section: ObjectFilterSection,
  groups: GroupsByClass,
  selectedIds: readonly string[],
): string {
  const { selected, total } = getSelectedGroupIdsByObjectGroupType(section, groups, selectedIds);
  return getCounterIfFiltered(selected, total);
}
