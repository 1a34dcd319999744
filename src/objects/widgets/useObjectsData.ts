import { useSelector } from 'react-redux';
import { selectHasViewTpmsDataControlFlag } from '@/account/state/permissions';
import { addressesResource } from '@/addresses/state/addresses';
import { insertArrayIf } from '@/core/lists';
import { driversResource } from '@/drivers/state/drivers';
import { type ResourcesOptions, useResources } from '@/sync/widgets/useResources';
import { activeCouplingsResource } from '../state/activeCouplings';
import { objectAvailabilitiesResource } from '../state/objectAvailabilities';
import { objectGroupObjectsResource } from '../state/objectGroupObjects';
import { objectGroupsResource } from '../state/objectGroups';
import { objectImagesResource } from '../state/objectImages';
import { objectsResource } from '../state/objects';
import { objectTireIssuesResource } from '../state/objectTireIssues';

// Requested in this order. A phone sends only a few requests at once.
const RESOURCES = [
  objectsResource,
  activeCouplingsResource,
  addressesResource,
  driversResource,
  objectAvailabilitiesResource,
  objectGroupObjectsResource,
  objectGroupsResource,
];

/** Loads what a list, a map or a search of the objects reads. Returns a function that refreshes it. */
export function useObjectsData(options?: ResourcesOptions): () => void {
  const hasTpms = useSelector(selectHasViewTpmsDataControlFlag);
  useResources([objectImagesResource], { reuse: true });
  return useResources([...RESOURCES, ...insertArrayIf(hasTpms, objectTireIssuesResource)], options);
}
