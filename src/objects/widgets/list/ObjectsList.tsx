import type { Ref } from 'react';
import { VehicleIcon } from '@/ui/icons/VehicleIcon';
import { StyledFlatList, type StyledFlatListRef } from '@/ui/lists/StyledFlatList';
import { FILLED_CELL, useListColumns } from '@/ui/lists/useListColumns';
import { ObjectsListItemConnected } from './ObjectsListItemConnected';

export type ObjectsListRef = StyledFlatListRef<string>;

interface ObjectsListProps {
  hasFailed?: boolean;
  /** For parents that render their own empty state. */
  hideNoDataIndicator?: boolean;
  isFetching?: boolean;
  objectIds: readonly string[];
  onRefresh?: () => void;
  onSelectionChange?: (objectId: string) => void;
  ref?: Ref<ObjectsListRef>;
  searchTerm?: string;
  selectedObjectId?: string;
  testId?: string;
}

/**
 * How far beyond the viewport rows are rendered. Kept small: each keystroke re-renders them all.
 */
const DRAW_DISTANCE = 250;

const getKey = (objectId: string): string => `object-${objectId}`;

export function ObjectsList({
  objectIds,
  onSelectionChange,
  searchTerm,
  selectedObjectId,
  testId = 'objects-list',
  ...properties
}: ObjectsListProps) {
  const { isLast, numColumns } = useListColumns(objectIds);
  return (
    <StyledFlatList
      {...properties}
      data={objectIds}
      drawDistance={DRAW_DISTANCE}
      keyExtractor={getKey}
      noDataIcon={VehicleIcon}
      noDataStringCode="cvl_no_vehicles"
      numColumns={numColumns}
      renderItem={({ item: objectId }) => (
        <ObjectsListItemConnected
          isLast={isLast(objectId)}
          isSelected={objectId === selectedObjectId}
          objectId={objectId}
          onSelectionChange={onSelectionChange}
          searchTerm={searchTerm}
          style={FILLED_CELL}
        />
      )}
      testId={testId}
    />
  );
}
