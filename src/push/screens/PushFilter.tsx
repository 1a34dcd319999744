/*
 * Lets the user choose the vehicles and groups that a topic is limited to. The stored limit is the
 * starting point of two separate selections, which the lists and the reset button change and the
 * apply button dispatches together as one limit. Which tabs can be opened depends on permissions,
 * and the last one chosen is kept in the push settings for all topics.
 */
import { useDispatch, useSelector } from 'react-redux';
import {
  selectHasViewObjectControlFlag,
  selectHasViewObjectGroupControlFlag,
} from '@/account/state/permissions';
import { addOrRemoveString, getCounterIfFiltered, insertArrayIf } from '@/core/lists';
import type { State } from '@/core/types';
import { useIntl } from '@/intl/model/useIntl';
import { navigationService } from '@/navigation/model/navigationService';
import type { ScreenProps } from '@/navigation/model/params';
import { selectObjectsObjectIds } from '@/objects/state/enrichedObjects';
import { selectObjectGroupsDataList } from '@/objects/state/groupedObjects';
import { useResources } from '@/sync/widgets/useResources';
import { SmartFilterScreen } from '@/ui/filters/SmartFilterScreen';
import { VehicleIcon } from '@/ui/icons/VehicleIcon';
import { VehiclesIcon } from '@/ui/icons/VehiclesIcon';
import { getTabIcon } from '@/ui/layout/getTabIcon';
import { StyledIconTab } from '@/ui/layout/StyledIconTab';
import { StyledTabContainer } from '@/ui/layout/StyledTabContainer';
import { StyledTabs } from '@/ui/layout/StyledTabs';
import { isLimited } from '../model/subscriptions';
import {
  changeSelectedTabId,
  type FilterTab,
  selectPushNotificationSettingsSelectedTabId,
} from '../state/pushNotificationSettings';
import { limitTopic, selectTopicLimit } from '../state/pushNotificationSubscriptions';
import { LIMIT_RESOURCES } from '../state/topicCoverage';
import { ObjectGroupsLimitList, ObjectsLimitList } from '../widgets/LimitLists';
import { useSelection } from '../widgets/useSelection';

/**
 * Created once, outside the component: a new component type on each render would make React mount
 * the icon again.
 */
const ObjectsTabIcon = getTabIcon(VehicleIcon);
const GroupsTabIcon = getTabIcon(VehiclesIcon);

/** Limits a topic to some vehicles and groups. Nothing is saved until the user applies it. */
export default function PushFilter({ topic }: ScreenProps<'settings/pushnotifications/filter'>) {
  const { translate } = useIntl();
  const dispatch = useDispatch();
  useResources(LIMIT_RESOURCES, { reuse: true });

  // Besides starting the selections, the stored ids are passed to the lists next to the selected
  // ones, so a list gets both the saved and the current state.
  const stored = useSelector((state: State) => selectTopicLimit(state, topic));
  const [objectIds, setObjectIds] = useSelection(stored.objectIds);
  const [objectGroupIds, setObjectGroupIds] = useSelection(stored.objectGroupIds);
  // The hook sits inside an expression but still runs on every render, as React requires. The same
  // holds for the hooks in the counter and the tabs below.
  const objectsCounter = `(${getCounterIfFiltered(objectIds.length, useSelector(selectObjectsObjectIds).length)})`;
  const groupsCounter = `(${getCounterIfFiltered(objectGroupIds.length, useSelector(selectObjectGroupsDataList).length)})`;

  // Vehicles come first, which makes them the fallback when both tabs are permitted.
  const tabIds = [
    ...insertArrayIf<FilterTab>(useSelector(selectHasViewObjectControlFlag), 'objects'),
    ...insertArrayIf<FilterTab>(useSelector(selectHasViewObjectGroupControlFlag), 'objectGroups'),
  ];
  const savedTabId = useSelector(selectPushNotificationSettingsSelectedTabId);
  // The saved tab may not be permitted. It starts as `objects`, so a user who may only view groups
  // gets `objectGroups` instead. Without either permission this is `undefined`, and neither list
  // is shown.
  const tabId = tabIds.includes(savedTabId) ? savedTabId : tabIds[0];

  return (
    <SmartFilterScreen
      buttonApplyStringCode="cvl_apply"
      isResetButtonActive={isLimited({ objectGroupIds, objectIds })}
      onReset={() => {
        // Clears the selections only. Two empty lists stand for the whole fleet, and that too has
        // to be applied before it is stored.
        setObjectGroupIds([]);
        setObjectIds([]);
      }}
      onShow={() => {
        // The screen closes without waiting for the write, which goes on in the saga.
        dispatch(limitTopic(topic, { objectGroupIds, objectIds }));
        navigationService.back();
      }}
      title={translate('cvl_filter_options')}
    >
      <StyledTabs<FilterTab>
        onChange={(id) => dispatch(changeSelectedTabId(id))}
        selectedTabId={tabId}
      >
        <StyledIconTab
          accessibilityLabel={`${translate('cvl_vehicles')} ${objectsCounter}`}
          icon={<ObjectsTabIcon />}
          tabId="objects"
          testId="styled-text-tab-objects"
          text={objectsCounter}
        />
        <StyledIconTab
          accessibilityLabel={`${translate('cvl_vehicle_groups')} ${groupsCounter}`}
          icon={<GroupsTabIcon />}
          tabId="objectGroups"
          testId="styled-text-tab-object-groups"
          text={groupsCounter}
        />
      </StyledTabs>
      <StyledTabContainer>
        {tabId === 'objects' && (
          <ObjectsLimitList
            onToggle={(id) => setObjectIds((ids) => addOrRemoveString(ids, id))}
            selectedIds={objectIds}
            storedIds={stored.objectIds}
          />
        )}
        {tabId === 'objectGroups' && (
          <ObjectGroupsLimitList
            onToggle={(id) => setObjectGroupIds((ids) => addOrRemoveString(ids, id))}
            selectedIds={objectGroupIds}
            storedIds={stored.objectGroupIds}
          />
        )}
      </StyledTabContainer>
    </SmartFilterScreen>
  );
}
