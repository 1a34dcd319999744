/*
 * Shows the tabs that one object offers and the page of the selected one. The stored tab id and
 * the offered tabs are combined on each render into the tab that is really shown, with DEFAULT_TAB
 * as the fallback, while changes by the user go back through selectTab. The same component
 * requests the data that the pages and cards read from the store, so those need only an objectId.
 */
import { useEffect } from 'react';
import { shallowEqual, useDispatch, useSelector } from 'react-redux';
import type { State } from '@/core/types';
import { useIntl } from '@/intl/model/useIntl';
import { selectedTab } from '@/map/state/detailsSelection';
import { useDetailsSelection } from '@/map/widgets/useDetailsSelection';
import { StyledCircleBadge } from '@/navigation/widgets/StyledCircleBadge';
import { isAsset, isTpmsAsset } from '@/objects/model/objectClasses';
import { electricVehicleStatesResource } from '@/objects/state/electricVehicleStates';
import { createSelectObjectByObjectId } from '@/objects/state/enrichedObjects';
import { objectDetailsResource } from '@/objects/state/objectDetails';
import { objectInputsResource } from '@/objects/state/objectInputs';
import { objectOutputsResource } from '@/objects/state/objectOutputs';
import { requestObjectByObjectId } from '@/objects/state/objects';
import { useObjectRequests } from '@/objects/widgets/useObjectRequests';
import { useResources } from '@/sync/widgets/useResources';
import { AssetIcon } from '@/ui/icons/AssetIcon';
import { TrailerIcon } from '@/ui/icons/TrailerIcon';
import { getTabIcon } from '@/ui/layout/getTabIcon';
import { StyledIconTab } from '@/ui/layout/StyledIconTab';
import { StyledTabContainer } from '@/ui/layout/StyledTabContainer';
import { StyledTabs } from '@/ui/layout/StyledTabs';
import { DEFAULT_TAB, DETAILS_TABS, type DetailsTab } from './detailsTabs';

/**
 * Created once at module level: a component made during a render would be a new type each time,
 * and React would remount the icon.
 */
const AssetTabIcon = getTabIcon(AssetIcon);
const TrailerTabIcon = getTabIcon(TrailerIcon);

/**
 * Draws one tab. A tab without createSelectBadge yields undefined and a count of 0 is falsy, so
 * neither gets a badge.
 */
function TabButton({ objectId, tab }: { objectId: string; tab: DetailsTab }) {
  const { translate } = useIntl();
  const count = useSelector((state: State) => tab.createSelectBadge?.(objectId)(state));
  // Only the default tab looks up the object and adapts its icon to the class; the others keep
  // their own. The TPMS check comes first, so the trailer icon wins for an object that passes both
  // checks.
  const Icon = useSelector((state: State) => {
    const object = tab === DEFAULT_TAB ? createSelectObjectByObjectId(objectId)(state) : undefined;
    if (isTpmsAsset(object)) return TrailerTabIcon;
    return isAsset(object) ? AssetTabIcon : tab.Icon;
  });
  return (
    <StyledIconTab
      accessibilityLabel={translate(tab.label)}
      badge={count ? <StyledCircleBadge number={count} /> : undefined}
      icon={<Icon />}
      tabId={tab.id}
      testId={tab.testId}
    />
  );
}

const RESOURCES = [objectDetailsResource, objectInputsResource, objectOutputsResource];

/**
 * Requests details, inputs and outputs for this object, the object itself once per id, and the
 * electric vehicle states without naming an object. The effect skips an empty id.
 */
function useDetailsRequests(objectId: string): void {
  const dispatch = useDispatch();
  useObjectRequests([objectId], RESOURCES);
  useEffect(() => {
    if (objectId) dispatch(requestObjectByObjectId(objectId));
  }, [dispatch, objectId]);
  useResources([electricVehicleStatesResource]);
}

/** The tabs of one vehicle or asset, on its details screen and in the map's sheet. */
export function ObjectDetailsConnected({ objectId }: { objectId: string }) {
  const [storedTabId, selectTab] = useDetailsSelection(selectedTab);
  // The filter returns a new array on every store change. shallowEqual compares its entries, so a
  // render follows only when the offered tabs differ.
  const tabs = useSelector((state: State) => {
    const object = createSelectObjectByObjectId(objectId)(state);
    return DETAILS_TABS.filter((tab) => tab.isOffered(state, object));
  }, shallowEqual);
  useDetailsRequests(objectId);

  // The stored tab is kept, so it shows again for the next object that offers it.
  const { id: tabId, Page } = tabs.find(({ id }) => id === storedTabId) ?? DEFAULT_TAB;
  // The tab bar gets the resolved id, not the stored one, so it always marks the page that is
  // shown. The key remounts the page for another object, so no local state carries over.
  return (
    <StyledTabContainer testId="object-details-view">
      <StyledTabs onChange={selectTab} selectedTabId={tabId}>
        {tabs.map((tab) => (
          <TabButton key={tab.id} objectId={objectId} tab={tab} />
        ))}
      </StyledTabs>
      <Page key={objectId} objectId={objectId} />
    </StyledTabContainer>
  );
}
