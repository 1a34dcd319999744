import { useSearchPreparation } from '@/navigation/widgets/useSearchPreparation';
import { PickList, type PickListState } from '@/ui/filters/PickList';
import { VehicleIcon } from '@/ui/icons/VehicleIcon';
import type { EnrichedObject } from '../../model/enrichedObject';
import { formatObjectLabel } from '../../model/formatObject';
import { prepareObjectsToPick } from '../../state/objectsToPick';

interface ObjectsFilterListProps extends PickListState {
  objects: readonly EnrichedObject[];
  onChangeSelectedObjectIds?: (objectId: string) => void;
  selectedObjectIds?: readonly string[];
}

/** A picker for individual vehicles and assets. */
export const ObjectsFilterList = ({
  objects,
  onChangeSelectedObjectIds,
  selectedObjectIds,
  ...state
}: ObjectsFilterListProps) => (
  <PickList
    {...state}
    getId={({ objectId }) => objectId}
    getText={(object) => formatObjectLabel(object)}
    items={objects}
    noDataIcon={VehicleIcon}
    noDataStringCode="cvl_no_vehicles"
    onPick={onChangeSelectedObjectIds}
    searchBarProps={useSearchPreparation(prepareObjectsToPick)}
    selectedIds={selectedObjectIds}
    testId="checkbox-objects-list-item"
  />
);
