import { useSelector } from 'react-redux';
import { selectObjectsLoadStatus } from '@/objects/state/objectsLoadStatus';
import { StyledLoadingIndicator } from '@/ui/controls/StyledLoadingIndicator';
import { VehicleIcon } from '@/ui/icons/VehicleIcon';
import { EmptyState } from '@/ui/layout/EmptyState';
import { LoadFailure } from '@/ui/layout/LoadFailure';

/** The placeholder for missing objects: a spinner, a load error or an empty state. */
export function NoObjectData() {
  const loadStatus = useSelector(selectObjectsLoadStatus);
  if (loadStatus === 'loading') return <StyledLoadingIndicator />;
  if (loadStatus === 'failed') return <LoadFailure />;
  return <EmptyState icon={VehicleIcon} textKey="cvl_no_data" />;
}
