/*
 * Stacks the cards of the details tab in a scroll view, all driven by the same objectId. Position
 * and driver come with the first render and the other five follow in a second one.
 */
import { useDeferredValue } from 'react';
import { ObjectDriverCardConnected } from '@/drivers/widgets/ObjectDriverCardConnected';
import { StyledTabContent } from '@/ui/layout/StyledTabContent';
import { ObjectDetailsCardConnected } from './cards/ObjectDetailsCardConnected';
import { ObjectElectricCardConnected } from './cards/ObjectElectricCardConnected';
import { ObjectGroupsCardConnected } from './cards/ObjectGroupsCardConnected';
import { ObjectIoCardConnected } from './cards/ObjectIoCardConnected';
import { ObjectPositionCardConnected } from './cards/ObjectPositionCardConnected';
import { ObjectStatusCardConnected } from './cards/ObjectStatusCardConnected';

/** Each card decides for itself whether it applies to the object. */
export function ObjectDetailsTabDetail({ objectId }: { objectId: string }) {
  // The lower cards follow in an interruptible render, which keeps opening the details responsive.
  const showsAllCards = useDeferredValue(true, false);
  // showsAllCards is false during the mounting render; React then renders again with true at a
  // lower priority. From there on it stays true, so updates to the same instance reach all cards
  // at once, and only a remount starts again with two.
  return (
    <StyledTabContent isScrollView testId="objects-details-tab-detail">
      <ObjectPositionCardConnected objectId={objectId} />
      <ObjectDriverCardConnected objectId={objectId} />
      {showsAllCards && (
        <>
          <ObjectIoCardConnected objectId={objectId} />
          <ObjectElectricCardConnected objectId={objectId} />
          <ObjectStatusCardConnected objectId={objectId} />
          <ObjectDetailsCardConnected objectId={objectId} />
          <ObjectGroupsCardConnected objectId={objectId} />
        </>
      )}
    </StyledTabContent>
  );
}
