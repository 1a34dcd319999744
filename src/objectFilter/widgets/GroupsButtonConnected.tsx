/*
 * Shows the state of the group selection for one section and leads to its list. The selected ids
 * of vehicle and asset groups share one array in the store, so the counter and the active mark are
 * worked out per section. A press hands the section over through the store, where the selectors of
 * the list screen read it to choose rows, title and search term.
 */
import { useDispatch, useSelector } from 'react-redux';
import { selectHasViewObjectGroupControlFlag } from '@/account/state/permissions';
import { useIntl } from '@/intl/model/useIntl';
import {
  OBJECT_SMART_FILTER_SECTIONS,
  type ObjectFilterSection,
} from '@/objects/model/filterChoices';
import {
  getObjectSmartObjectGroupCount,
  getSelectedGroupIdsByObjectGroupType,
} from '@/objects/model/filterGroups';
import {
  UNASSIGNED_ASSETS_OBJECT_GROUP_ID,
  UNASSIGNED_VEHICLES_OBJECT_GROUP_ID,
} from '@/objects/model/objectGroups';
import { selectObjectGroupsDataListByClass } from '@/objects/state/groupedObjects';
import {
  changeSectionAssets,
  changeSectionVehicles,
  selectObjectSmartFilterObjectGroupIds,
} from '@/objects/state/objectSmartFilter';
import { SmartFilterShowScreenButton } from '@/ui/filters/SmartFilterShowScreenButton';

interface GroupsButtonProps {
  /**
   * Takes no section, because the list learns it from the store.
   */
  onShowGroups: () => void;
  section: ObjectFilterSection;
}

/** Opens the vehicle or asset group list and shows how many groups are selected. */
export function GroupsButtonConnected({ onShowGroups, section }: GroupsButtonProps) {
  const { translate } = useIntl();
  const dispatch = useDispatch();
  const isAllowed = useSelector(selectHasViewObjectGroupControlFlag);
  const groups = useSelector(selectObjectGroupsDataListByClass);
  const groupIds = useSelector(selectObjectSmartFilterObjectGroupIds);
  // Without the permission only this button disappears; the cards beside it do not depend on it.
  if (!isAllowed) return null;
  const isOfAssets = section === OBJECT_SMART_FILTER_SECTIONS.ASSETS_SECTION;
  // The pseudo group for ungrouped objects is not one of the loaded groups but a row added by the
  // list selector, so it is looked up by its own id. With only the unassigned vehicles id
  // selected, the vehicle button is marked active through this second test.
  const isNarrowed =
    getSelectedGroupIdsByObjectGroupType(section, groups, groupIds).selected > 0 ||
    groupIds.includes(
      isOfAssets ? UNASSIGNED_ASSETS_OBJECT_GROUP_ID : UNASSIGNED_VEHICLES_OBJECT_GROUP_ID,
    );
  return (
    <SmartFilterShowScreenButton
      counter={getObjectSmartObjectGroupCount(section, groups, groupIds)}
      onPress={() => {
        // Must come before the callback, or the list would open with the section that was chosen
        // last.
        dispatch(isOfAssets ? changeSectionAssets() : changeSectionVehicles());
        onShowGroups();
      }}
      showFilterActive={isNarrowed}
      text={translate(isOfAssets ? 'cvl_asset_groups' : 'cvl_vehicle_groups')}
    />
  );
}
