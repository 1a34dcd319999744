/*
 * Shows the tyre tab: one card for each related object, with an overlay on top. The ids come from
 * a selector made for the opened object, and a single request hook loads chassis and tyres for all
 * of them, so its retry function serves each card and placeholder. useRevealSelection links the
 * scroll view to the selected tyre's button through selectedRef.
 */
import { useState } from 'react';
import { useSelector } from 'react-redux';
import {
  chassisResource,
  createSelectChassiByObjectId,
  createSelectChassisStatus,
} from '@/objects/state/chassis';
import { tiresResource } from '@/objects/state/tires';
import { useObjectRequests } from '@/objects/widgets/useObjectRequests';
import { StyledTabContent } from '@/ui/layout/StyledTabContent';
import { getChassiAxles } from '../../model/chassis';
import { createSelectTpmsDetailsObjectIds } from '../../state/tpms';
import { TpmsCardConnected } from './TpmsCardConnected';
import { TpmsOverlayConnected } from './TpmsOverlayConnected';
import { TpmsPlaceholder } from './TpmsPlaceholder';
import { useRevealSelection } from './useRevealSelection';

const RESOURCES = [chassisResource, tiresResource];
const TEST_ID = 'object-details-tab-tpms';

/** The tyres of an object and of everything coupled with it. */
export function ObjectDetailsTabTpmsConnected({ objectId }: { objectId: string }) {
  // The initializer runs once per mount, which keeps one selector instance across renders. A
  // changed objectId would not rebuild it, so this relies on the page being remounted for each
  // object.
  const [selectObjectIds] = useState(() => createSelectTpmsDetailsObjectIds(objectId));
  const objectIds = useSelector(selectObjectIds);
  const chassis = useSelector(createSelectChassiByObjectId(objectId));
  const status = useSelector(createSelectChassisStatus(objectId));
  const retry = useObjectRequests(objectIds, RESOURCES);
  const [selectedRef, scrollViewProps] = useRevealSelection();

  // The opened object's own chassis decides: without axles a single placeholder replaces the whole
  // tab, coupled objects included.
  if (getChassiAxles(chassis).length === 0) {
    return (
      <StyledTabContent testId={TEST_ID}>
        <TpmsPlaceholder onRetry={retry} status={status} />
      </StyledTabContent>
    );
  }
  // Ids serve as React keys, so duplicates are removed first: 7, 9, 7 gives two cards. An entry
  // without an id cannot be looked up and gets a placeholder instead.
  return (
    <>
      <StyledTabContent isScrollView scrollViewProps={scrollViewProps} testId={TEST_ID}>
        {[...new Set(objectIds)].map((id) =>
          id ? (
            <TpmsCardConnected key={id} objectId={id} onRetry={retry} selectedRef={selectedRef} />
          ) : (
            <TpmsPlaceholder key={id} onRetry={retry} status="loaded" />
          ),
        )}
      </StyledTabContent>
      <TpmsOverlayConnected objectIds={objectIds} />
    </>
  );
}
