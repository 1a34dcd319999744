import { ObjectDriverCardConnected } from '@/drivers/widgets/ObjectDriverCardConnected';
import { StyledTabContent } from '@/ui/layout/StyledTabContent';
import { ObjectDetailsCardConnected } from './cards/ObjectDetailsCardConnected';
import { ObjectElectricCardConnected } from './cards/ObjectElectricCardConnected';
import { ObjectGroupsCardConnected } from './cards/ObjectGroupsCardConnected';
import { ObjectIoCardConnected } from './cards/ObjectIoCardConnected';
import { ObjectPositionCardConnected } from './cards/ObjectPositionCardConnected';
import { ObjectStatusCardConnected } from './cards/ObjectStatusCardConnected';

/** Each card decides for itself whether it applies to the object. */
export const ObjectDetailsTabDetail = ({ objectId }: { objectId: string }) => (
  <StyledTabContent isScrollView testId="objects-details-tab-detail">
    <ObjectPositionCardConnected objectId={objectId} />
    <ObjectDriverCardConnected objectId={objectId} />
    <ObjectIoCardConnected objectId={objectId} />
    <ObjectElectricCardConnected objectId={objectId} />
    <ObjectStatusCardConnected objectId={objectId} />
    <ObjectDetailsCardConnected objectId={objectId} />
    <ObjectGroupsCardConnected objectId={objectId} />
  </StyledTabContent>
);
